// Draws pages of the demo with parts of their answers missing, and tells what breaks.
import { spawnSync } from 'node:child_process'

const links = process.argv.slice(2)
if (!links.length || links.some((link) => !link.startsWith('/'))) {
  console.log(`npm run trial -- "/pages/shop/product?id=1" [more pages]
  Nothing but links: they are drawn for a member who is also logged in as staff.`)
  process.exit(1)
}
const options = ['run', '--project', 'rules', '--dangerouslyIgnoreUnhandledErrors']
const env = { ...process.env, TRIAL: JSON.stringify(links) }
process.exit(spawnSync('npx', ['--no-install', 'vitest', ...options], { stdio: 'inherit', env }).status ?? 1)
