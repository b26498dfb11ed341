import { spawn } from 'node:child_process'

/** Runs an installed tool; true when it ends well. What it has to say appears, or is given to `hear`. */
export function run([command, ...args], hear) {
  return new Promise((resolve) => {
    const env = hear ? { FORCE_COLOR: '1', ...process.env } : process.env
    const program = command === 'node' ? process.execPath : `node_modules/.bin/${command}`
    const child = spawn(program, args, { env, stdio: hear ? 'pipe' : 'inherit' })
    for (const stream of hear ? [child.stdout, child.stderr] : []) stream.on('data', hear)
    child.on('close', (code) => resolve(code === 0))
  })
}
