// Makes the project that Android Studio or Xcode packs: `npm run phone -- android` or `ios`. Everything that the app
// needs of the system is in it. With `links` it prints what the server and WeChat have to know of the app.
//   --built   takes the build that lies in dist/ as it is
//   --anew    gives up without a question what was changed in the project by hand
import { spawnSync } from 'node:child_process'
import { existsSync, renameSync, rmSync } from 'node:fs'
import { createInterface } from 'node:readline/promises'
import { parseArgs } from 'node:util'
import { MobileProject } from '@trapezedev/project'
import { finishAndroid } from './android.mjs'
import { doneByHand, keep, remember } from './by-hand.mjs'
import { drawIcons } from './icons.mjs'
import { finishIos } from './ios.mjs'
import { tellLinks } from './links.mjs'
import { faultsOf, readSettings } from './settings.mjs'

/** Tells what keeps the command from going on; anything else that fails is a fault in it. */
class Stop extends Error {}

const systems = { android: finishAndroid, ios: finishIos }
const usage = 'npm run phone -- android   or   ios   or   links'
const oldOf = (system) => `${system}.old`

try {
  await run()
} catch (failure) {
  if (!(failure instanceof Stop)) throw failure
  console.log(failure.message)
  process.exitCode = 1
}

async function run() {
  const options = { built: { type: 'boolean' }, anew: { type: 'boolean' } }
  const { values, positionals } = parseArgs({ options, allowPositionals: true, strict: false })
  const wanted = positionals.filter((word) => systems[word])
  if (!positionals.length || positionals.some((word) => !systems[word] && word !== 'links'))
    throw new Stop(usage)

  const settings = settingsOrStop()
  for (const system of wanted) await askForChanges(system, values.anew)
  const { siteroot, uniacid, wechat = '', googleOnIphones = '' } = settings.shop
  if (wanted.length && !values.built) {
    const env = {
      VITE_SITEROOT: siteroot,
      VITE_UNIACID: uniacid,
      VITE_WECHAT: wechat,
      VITE_GOOGLE_ON_IPHONES: googleOnIphones,
    }
    start(['node_modules/.bin/vite', 'build', '--logLevel', 'warn'], env)
  }
  for (const system of wanted) await renew(system, settings)
  if (positionals.includes('links')) await tellLinks(settings)
}

function settingsOrStop() {
  let settings
  try {
    settings = readSettings()
  } catch (failure) {
    throw new Stop(`capacitor.config.json can't be read: ${failure.message}`)
  }
  const faults = faultsOf(settings)
  if (faults.length)
    throw new Stop(`In capacitor.config.json:\n${faults.map((fault) => `  ${fault}`).join('\n')}`)
  return settings
}

/** What was added goes into the new project by itself; what was changed in its own files can't. */
async function askForChanges(system, isAnew) {
  restore(system)
  const { changed } = existsSync(system) ? doneByHand(system) : { changed: [] }
  if (!changed.length || isAnew) return
  const some = changed.slice(0, 10).map((name) => `  ${system}/${name}`)
  if (changed.length > some.length) some.push(`  and ${changed.length - some.length} more`)
  console.log(`${system}/ is made anew. Changed in it by hand, and lost then:\n${some.join('\n')}`)
  if (!process.stdin.isTTY) throw new Stop('Nothing was done. To go on all the same, add --anew.')
  const terminal = createInterface({ input: process.stdin, output: process.stdout })
  const answer = await terminal.question('Go on? (y/n) ')
  terminal.close()
  if (!/^y/i.test(answer.trim())) throw new Stop('Nothing was done.')
}

/** A run that was broken off has left the old project aside. */
function restore(system) {
  if (!existsSync(oldOf(system))) return
  rmSync(system, { recursive: true, force: true })
  renameSync(oldOf(system), system)
}

/** The old project stays until the new one is ready. */
async function renew(system, settings) {
  const added = existsSync(system) ? doneByHand(system).added : []
  if (existsSync(system)) renameSync(system, oldOf(system))
  try {
    await make(system, settings)
  } catch (failure) {
    restore(system)
    throw failure
  }
  remember(system)
  keep(added, oldOf(system), system)
  rmSync(oldOf(system), { recursive: true, force: true })
  for (const name of added) console.log(`Kept: ${system}/${name}`)
  const place = system === 'ios' ? 'open ios/App/App.xcodeproj in Xcode' : 'open it in Android Studio'
  console.log(`${system}/ is ready: ${place} and press "run".`)
}

async function make(system, settings) {
  // The shell's tool asks for a newer Node.js than the app.
  const isNew = Number(process.versions.node.split('.')[0]) >= 22
  const node = isNew ? [process.execPath] : ['npx', '--yes', 'node@22']
  start([...node, 'node_modules/@capacitor/cli/bin/capacitor', 'add', system])
  // The editor of the projects tells every step otherwise.
  process.env.VERBOSE = 'false'
  const project = new MobileProject('.', { [system]: { path: system === 'ios' ? 'ios/App' : 'android' } })
  await project.load()
  await systems[system](project, settings)
  await drawIcons(system, settings.shop)
}

function start([command, ...args], env = {}) {
  const { status } = spawnSync(command, args, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, ...env },
  })
  if (status !== 0) throw new Stop(`${command} ${args.join(' ')} failed`)
}
