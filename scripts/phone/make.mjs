// Makes the project that Android Studio or Xcode packs: `npm run phone -- android` or `ios`. Everything that the app
// needs of the system is in it; what was changed in it by hand is lost with the next run. With `--built` the build
// that lies in dist/ is taken as it is.
import { spawnSync } from 'node:child_process'
import { rmSync } from 'node:fs'
import { MobileProject } from '@trapezedev/project'
import { change, finishAndroid } from './android.mjs'
import { drawIcons } from './icons.mjs'
import { finishIos } from './ios.mjs'
import { faultsOf, readSettings } from './settings.mjs'

const isBuilt = process.argv.includes('--built')
const systems = process.argv.slice(2).filter((word) => word !== '--built')
const known = ['android', 'ios']
if (!systems.length || systems.some((system) => !known.includes(system))) {
  stop('npm run phone -- android   or   npm run phone -- ios')
}
// The editor of the projects tells every step otherwise.
process.env.VERBOSE = 'false'
const settings = readSettings()
const faults = faultsOf(settings)
if (faults.length) stop(`In capacitor.config.json:\n${faults.map((fault) => `  ${fault}`).join('\n')}`)

const { siteroot, uniacid, ground } = settings.shop
if (!isBuilt)
  run(['node_modules/.bin/vite', 'build', '--logLevel', 'warn'], {
    VITE_SITEROOT: siteroot,
    VITE_UNIACID: uniacid,
  })

for (const system of systems) {
  rmSync(system, { recursive: true, force: true })
  // The shell's tool asks for a newer Node.js than the app.
  const isNew = Number(process.versions.node.split('.')[0]) >= 22
  run([
    ...(isNew ? [process.execPath] : ['npx', '--yes', 'node@22']),
    'node_modules/@capacitor/cli/bin/capacitor',
    'add',
    system,
  ])

  const project = new MobileProject('.', { [system]: { path: system === 'ios' ? 'ios/App' : 'android' } })
  await project.load()
  await (system === 'ios' ? finishIos : finishAndroid)(project, settings)
  await project.commit()
  await drawIcons(system, settings.shop)
  if (system === 'android') {
    change('android/app/src/main/res/values/ic_launcher_background.xml', /#\w{6}/, ground)
  }
  console.log(
    `${system}/ is ready: ${system === 'ios' ? 'open ios/App/App.xcodeproj in Xcode' : 'open it in Android Studio'} and press "run".`,
  )
}

function run([command, ...args], env = {}) {
  const { status } = spawnSync(command, args, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, ...env },
  })
  if (status) stop(`${command} ${args.join(' ')} failed`)
}

function stop(words) {
  console.log(words)
  process.exit(1)
}
