import { spawn } from 'node:child_process'

/** Runs an installed tool; true when it ends well. */
export function run(command, ...args) {
  return new Promise((resolve) => {
    const child = spawn('npx', ['--no-install', command, ...args], { stdio: 'inherit' })
    child.on('close', (code) => resolve(code === 0))
  })
}
