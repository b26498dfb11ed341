// Types, style, rules and walks, with one line at the end that counts them all.
// Arguments go to the test runner: `npm test -- cart` runs only the files named so.
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { check } from './check.mjs'
import { run } from './run.mjs'

const only = process.argv.slice(2)
const report = '.cache/tests.json'

rmSync(report, { force: true })
const checked = only.length ? [] : await check()
const ran = await run(
  'vitest',
  'run',
  '--reporter=default',
  '--reporter=json',
  `--outputFile.json=${report}`,
  ...only,
)
const tests = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : {}

const passed = checked.filter(Boolean).length + (tests.numPassedTests ?? 0)
// A file that can't even load has no tests to fail.
const broken = Math.max(tests.numFailedTests ?? 0, ran ? 0 : 1)
const failed = checked.filter((ok) => !ok).length + broken
console.log(`${passed} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
