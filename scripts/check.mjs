// Types and style. What hasn't changed since the last time isn't looked at again.
import { mkdirSync } from 'node:fs'
import { pathToFileURL } from 'node:url'
import { findUnknownEndpoints } from './endpoints.mjs'
import { findRings } from './rings.mjs'
import { run } from './run.mjs'

/**
 * Each project has a build info file of its own, since both type checks are under way at the same
 * time.
 */
const types = (project) => [
  ...['node', 'scripts/types.mjs', '--noEmit', '-p', project],
  ...['--incremental', '--tsBuildInfoFile', `.cache/types-${project}.tsbuildinfo`],
]
const memory = (name) => ['--cache', '--cache-strategy=content', `--cache-location=.cache/${name}`]

const checks = [
  types('tsconfig.json'),
  types('tsconfig.tools.json'),
  ['eslint', '--max-warnings=0', ...memory('eslint'), '.'],
  ['prettier', '--check', '--log-level=warn', ...memory('prettier'), '.'],
]

/** What each of the checks finds; nothing when it ends well. */
export function check() {
  mkdirSync('.cache', { recursive: true })
  // All four tools are called before the two searches, which are synchronous. The results keep
  // this order, whichever tool ends first.
  return Promise.all([
    ...checks.map(async (check) => {
      const words = []
      const isWell = await run(check, (part) => words.push(part))
      // A tool that fails without a word must still count: eslint then gives "eslint failed", a
      // type check "node failed", after its first word.
      return isWell ? undefined : Buffer.concat(words).toString() || `${check[0]} failed`
    }),
    findRings().join('\n') || undefined,
    findUnknownEndpoints().join('\n') || undefined,
  ])
}

// Holds when started as a script; an import gets check() without running it or ending the process.
if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const faults = (await check()).filter(Boolean)
  faults.forEach((fault) => console.log(fault))
  if (!faults.length) console.log('Types and style are fine')
  process.exit(faults.length ? 1 : 0)
}
