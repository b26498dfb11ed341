// Types and style. What hasn't changed since the last time isn't looked at again.
import { mkdirSync } from 'node:fs'
import { pathToFileURL } from 'node:url'
import { run } from './run.mjs'

const types = (project) => [
  ...['vue-tsc', '--noEmit', '-p', project],
  ...['--incremental', '--tsBuildInfoFile', `.cache/${project}.tsbuildinfo`],
]

/** Which of the checks end well. */
export function check() {
  mkdirSync('.cache', { recursive: true })
  return Promise.all([
    run(...types('tsconfig.json')),
    run(...types('tsconfig.tools.json')),
    run(
      'eslint',
      '--max-warnings=0',
      '--cache',
      '--cache-location=.cache/eslint',
      '--cache-strategy=content',
      '.',
    ),
    run('prettier', '--check', '--log-level=warn', '--cache', '--cache-location=.cache/prettier', '.'),
  ])
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  process.exit((await check()).every(Boolean) ? 0 : 1)
}
