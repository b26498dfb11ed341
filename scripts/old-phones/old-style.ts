import postcss, { type Declaration, type Rule } from 'postcss'

/** Values that have come since 2018: how they are found, what stands in their place, and what only newer systems know. */
const newer: [RegExp, string, string][] = [
  [/env\([^,()]+(?:, *([^()]+))?\)/g, '0px', 'top: env(safe-area-inset-top)'],
  // Of several lengths the first is the usual one.
  [/\b(?:min|max)\(((?:[^,()]|\([^()]*\))+),(?:[^()]|\([^()]*\))+\)/g, '$1', 'top: max(0px, 1px)'],
  [/100cqh/g, 'var(--page-height)', 'top: 1cqh'],
  [/(\d)dvh/g, '$1vh', 'top: 1dvh'],
  [/^clip$/g, 'hidden', 'overflow: clip'],
  [/^anywhere$/g, 'break-word', 'overflow-wrap: anywhere'],
]

/** The height that a page has between title bar and menu. */
const pageHeights = `
.page { --page-height: calc(100vh - .88rem) }
.page.above-menu { --page-height: calc(100vh - 1.98rem) }`

/** A style sheet that looks the same on older systems; what they know of it stays as it is. */
export function oldStyle(css: string): string {
  const sheet = postcss.parse(css)
  sheet.walkRules((rule) => {
    rule.selectors = rule.selectors.flatMap(plainSelectors)
    const margins = marginsFor(rule)
    if (margins) rule.after(`@supports not (color: revert){${margins}}`)
    rule.each((node) => {
      if (node.type !== 'decl') return
      // Grids take these for the same.
      if (/^(align|justify|place)-/.test(node.prop))
        node.value = node.value.replace(/(?<![\w-])(start|end)\b/g, 'flex-$1')
      const found = newer.filter(([pattern]) => node.value.search(pattern) >= 0)
      if (!found.length) return
      const value = found.reduce((text, [pattern, put]) => text.replace(pattern, put), node.value)
      const unknown = found.map(([, , sample]) => `(not (${sample}))`).join(' or ')
      rule.after(`@supports ${unknown}{${rule.selector}{${node.prop}:${value}}}`)
    })
  })
  return sheet + (css.includes('container-type') ? pageHeights : '')
}

/** One selector for each choice, so that none weighs more than it says. */
function plainSelectors(selector: string): string[] {
  const known = selector.replace(/,:has\((?:[^()]|\([^()]*\))*\)/g, '')
  const found = known.match(/(^|[\s>+~]):(?:is|where)\(((?:[^()]|\([^()]*\))*)\)/)
  if (!found) return [known.replace(/:(?:is|where)\(/g, ':-webkit-any(')]
  const [choice, before, choices] = found
  return postcss.list
    .comma(choices)
    .flatMap((one) => plainSelectors(known.replace(choice, () => before + one)))
}

/** Gaps between flexible items as margins. Where another rule makes the row, this one only says how wide they are. */
function marginsFor(rule: Rule): string | undefined {
  const valueOf = (name: string) =>
    rule.nodes.find((node): node is Declaration => node.type === 'decl' && node.prop === name)?.value
  const gap = valueOf('gap') ?? valueOf('column-gap')
  const display = valueOf('display')
  if (!gap || !(display ?? 'flex').endsWith('flex')) return
  const [row, column = row] = postcss.list.space(gap)
  const items = (which: string) => rule.selectors.map((selector) => selector + which).join()
  if (valueOf('flex-wrap')) return `${items('>*')}{margin:0 ${column} ${row} 0}`
  const direction = valueOf('flex-direction')
  if (direction === 'column') return `${items('>*+*')}{margin-top:${row}}`
  // It may have been a column before.
  const reset = !display && direction === 'row' ? 'margin-top:0;' : ''
  // Words behind an icon are no element.
  return `${items('>*+*')}{${reset}margin-left:${column}}${items('>:-webkit-any(img,i):only-child')}{margin-right:${column}}`
}
