import { createHash } from 'node:crypto'
import { cpSync, existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'

/** Where a made project remembers what it was made of. */
const memory = (system) => `${system}/.made.json`

/** What Android Studio, Xcode and the app's own build write anew by themselves. */
const written =
  /(^|\/)(build|\.gradle|\.idea|\.kotlin|\.cxx|xcuserdata|DerivedData|public|\.DS_Store|local\.properties|Package\.resolved|[^/]*\.iml)(\/|$)|^\.made\.json$/

function filesIn(system) {
  return readdirSync(system, { recursive: true, encoding: 'utf8' })
    .map((name) => name.replaceAll('\\', '/'))
    .filter((name) => !written.test(name) && statSync(`${system}/${name}`).isFile())
}

const markOf = (file) => createHash('sha1').update(readFileSync(file)).digest('hex')

/** To be called once a project is ready. */
export function remember(system) {
  const marks = Object.fromEntries(filesIn(system).map((name) => [name, markOf(`${system}/${name}`)]))
  writeFileSync(memory(system), JSON.stringify(marks, null, 1))
}

/** The files of a project that somebody has added to it, and those that were made and have been changed since. */
export function doneByHand(system) {
  if (!existsSync(memory(system))) return { added: [], changed: filesIn(system) }
  const marks = JSON.parse(readFileSync(memory(system), 'utf8'))
  const files = filesIn(system)
  return {
    added: files.filter((name) => !marks[name]),
    changed: files.filter((name) => marks[name] && marks[name] !== markOf(`${system}/${name}`)),
  }
}

/** Puts files of the old project into the same place of the new one. */
export function keep(names, from, to) {
  for (const name of names) cpSync(`${from}/${name}`, `${to}/${name}`)
}
