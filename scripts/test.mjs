// Types, style, rules and walks, with one line at the end that counts them all.
// Arguments go to the test runner: `npm test -- cart` runs only the files named so.
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { check } from './check.mjs'
import { run } from './run.mjs'

const only = process.argv.slice(2)
const report = '.cache/tests.json'
const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`]

rmSync(report, { force: true })
const [checked, ran] = await Promise.all([
  only.length ? [] : check(),
  run(['vitest', 'run', ...reporters, ...only]),
])
const faults = checked.filter(Boolean)
faults.forEach((fault) => console.log(fault))
const tests = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : {}

const passed = checked.length - faults.length + (tests.numPassedTests ?? 0)
// A file that can't even load has no tests to fail.
const failed = faults.length + Math.max(tests.numFailedTests ?? 0, ran ? 0 : 1)
console.log(`${passed} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
