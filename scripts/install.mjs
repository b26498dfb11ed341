// Installs what is missing, so that every command works right after cloning.
// With the argument "browser" also a Chromium and a Chinese font for tests and pictures.
import { execSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'

const run = (command) => execSync(command, { stdio: ['ignore', 'ignore', 'inherit'] })
const packagesIn = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {})

const installed = packagesIn('node_modules/.package-lock.json')
/** What is optional is made for other systems. */
const isMissing = ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version

if (Object.entries(packagesIn('package-lock.json')).some(isMissing)) {
  console.log('Installing packages ...')
  run('npm ci --no-audit --no-fund --loglevel=error')
}

if (process.argv[2] === 'browser') {
  const { findChromium, findProgram, headlessShell } = await import('./chromium.mjs')
  const { chromium } = await import('playwright-core')
  const debianRoot = existsSync('/etc/debian_version') && process.getuid?.() === 0
  const release = debianRoot ? readFileSync('/etc/os-release', 'utf8') : ''

  if (/^ID=debian$/m.test(release) && !process.env.CHROMIUM && !findProgram(headlessShell)) {
    console.log('Installing Chromium ...')
    tryToInstall(headlessShell)
  }
  if (!findChromium() && !existsSync(chromium.executablePath())) {
    console.log('Installing the test library’s own Chromium ...')
    run('npx playwright-core install --with-deps chromium')
  }
  if (debianRoot && !execSync('fc-list :lang=zh || true').length) {
    console.log('Installing a Chinese font ...')
    tryToInstall('fontconfig', 'fonts-noto-cjk')
  }
}

/** What can't be had has a substitute: another Chromium, other fonts. */
function tryToInstall(...packages) {
  try {
    run(`apt-get update -qq && apt-get install -y -qq ${packages.join(' ')}`)
  } catch {
    console.log(`Not to be had here: ${packages.join(', ')}`)
  }
}
