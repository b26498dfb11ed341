// Types, style, rules and walks, with one line at the end that counts them all.
// Arguments go to the test runner: `npm test -- cart` runs only the files named so.
import { spawn } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'

const only = process.argv.slice(2)
const report = '.cache/tests.json'

function run(command, ...args) {
  return new Promise((resolve) => {
    const child = spawn('npx', ['--no-install', command, ...args], { stdio: 'inherit' })
    child.on('close', (code) => resolve(code === 0))
  })
}

const checks = only.length
  ? []
  : [
      ['vue-tsc', '--noEmit'],
      ['vue-tsc', '--noEmit', '-p', 'tsconfig.tools.json'],
      ['eslint', '--max-warnings=0', '.'],
      ['prettier', '--check', '--log-level=warn', '.'],
    ]

rmSync(report, { force: true })
const checked = await Promise.all(checks.map((check) => run(...check)))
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
