import known, { type CompatStatement, type Identifier } from '@mdn/browser-compat-data'
import { parse } from 'acorn'
import { readdirSync, readFileSync } from 'node:fs'
import postcss, { type AtRule, type Declaration, type Rule } from 'postcss'
import { expect, inject, it } from 'vitest'
import { oldest } from '../scripts/old-phones/old-phones'
import { oldStyle } from '../scripts/old-phones/old-style'

const oldestChrome = Number(oldest[0].replace('chrome', ''))

/** What each of the build's files of one kind says that the oldest phones can't read. */
function faultsIn(ending: string, faultsOf: (text: string) => string[]): string[] {
  const folder = inject('build')
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) =>
    name.endsWith(ending),
  )
  expect(files).not.toEqual([])
  return files.flatMap((name) =>
    faultsOf(readFileSync(`${folder}/${name}`, 'utf8')).map((fault) => `${name}: ${fault}`),
  )
}

it('the oldest phones can read the code', () => {
  const faults = faultsIn('.js', (text) => {
    // The two words of later years that they know.
    const code = text.replace(/\bimport(?=\()/g, 'imported').replace(/\bimport\.meta\b/g, 'imported')
    const faults = /\(\?<[=!]/.test(text)
      ? ['an expression that looks behind, which iPhones learnt in 2023']
      : []
    try {
      parse(code, { ecmaVersion: 2019, sourceType: 'module' })
    } catch (fault) {
      faults.push(`${fault}: ${code.slice((fault as { pos: number }).pos).slice(0, 60)}`)
    }
    return faults
  })
  expect(faults).toEqual([])
})

it.each([
  // A choice weighs no more than what it names, or it would win over the styles of a page.
  [':where(a,b).line{color:red}', 'a.line,b.line{color:red}'],
  ['.a:not(:is(.b,.c)){color:red}', '.a:not(:-webkit-any(.b,.c)){color:red}'],
  ['.a{display:flex;gap:1px}', '@supports not (color: revert){.a>*+*{margin-left:1px}'],
  ['.a{display:flex;gap:1px}', '.a>:-webkit-any(img,i):only-child{margin-right:1px}'],
  ['.wide .a{gap:1px}', '{.wide .a>*+*{margin-left:1px}'],
  ['.a{height:var(--b,100dvh)}', '@supports (not (top: 1dvh)){.a{height:var(--b,100vh)}}'],
])('older phones hear %s in their own words', (style, words) => {
  expect(oldStyle(style)).toContain(words)
})

/** Styles that older phones do without: the page is as good to use. */
const spared = [
  'aspect-ratio, backdrop-filter, color-mix(), conic-gradient(), contain-intrinsic-height',
  'contain-intrinsic-size, container-type, content-visibility, cursor, :has, lh, line-break: anywhere',
  'mix-blend-mode, overscroll-behavior, overscroll-behavior-x, print-color-adjust, scroll-padding',
  'scroll-snap-align, scroll-snap-stop, scroll-snap-type, scrollbar-width, text-wrap, width: stretch',
].flatMap((line) => line.split(', '))

it('the oldest phones miss nothing in the styles', () => {
  const faults = faultsIn('.old.css', (text) => {
    const missing = new Set<string>()
    const need = (name: string, feature?: Identifier) => {
      if (sinceOf(feature?.__compat) > oldestChrome && !spared.includes(name)) missing.add(name)
    }
    postcss.parse(text).walk((node) => {
      if (node.type === 'rule')
        for (const [, name] of node.selector.matchAll(/:([a-z-]+)/g))
          need(`:${name}`, known.css.selectors[name])
      if (node.type !== 'decl' || isCared(node)) return
      const { prop } = node
      const value = node.value.replace(/url\([^)]*\)/g, '')
      const property = known.css.properties[prop]
      need(prop, property)
      if (spared.includes(prop)) return
      for (const [word] of value.matchAll(/(?<![\w-])[a-z][a-z-]+(?![\w(-])/g))
        need(`${prop}: ${word}`, property?.[word])
      for (const [, unit] of value.matchAll(/\d([a-z]+)/g)) need(unit, known.css.types.length[unit])
      for (const [, name] of value.matchAll(/([a-z-]+)\(/g)) need(`${name}()`, functions[name])
    })
    return [...missing]
  })
  expect(faults, 'care for it in scripts/old-phones/old-style.ts, or spare it above').toEqual([])
})

const functions: Record<string, Identifier> = Object.assign(
  {},
  ...Object.values(known.css.types),
  known.css.types,
)

/** The version of Android's web view that knows a feature, at least the most of it. */
function sinceOf(feature?: CompatStatement): number {
  if (!feature) return 0
  const versions = [feature.support.webview_android ?? []]
    .flat()
    .filter(({ prefix, flags }) => !prefix && !flags)
  return Math.min(
    ...versions.map(({ version_added }) => parseInt(String(version_added).replace('≤', '')) || Infinity),
  )
}

/** Says it in an older way too: with the maker's prefix in the same rule, or in a rule after it. */
function isCared({ parent, prop }: Declaration): boolean {
  const rule = parent as Rule
  if (rule.parent?.type === 'atrule' && (rule.parent as AtRule).name === 'supports') return true
  if (rule.some((line) => line.type === 'decl' && line.prop === `-webkit-${prop}`)) return true
  let next = rule.next()
  while (next?.type === 'atrule' && next.name === 'supports') {
    if (next.toString().includes(`{${prop}:`)) return true
    next = next.next()
  }
  return false
}
