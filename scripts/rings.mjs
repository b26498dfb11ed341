// Files that import each other in a ring can't be read, tested or changed one at a time. Types don't count: they are gone
// when the app runs.
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

const imported = /^(?:import|export)(?! type)[^']*? from '([.@][^']+)'|\bimport\('([.@][^']+)'\)/gm

/** Every ring of files below `root`, told by its way around. */
export function findRings(root = 'src') {
  const files = new Set(
    readdirSync(root, { recursive: true, encoding: 'utf8' })
      .filter((name) => /(?<!\.test)\.(ts|vue)$/.test(name))
      .map((name) => join(root, name)),
  )
  const done = new Set()
  const rings = []

  function follow(file, way) {
    if (way.includes(file)) {
      const ring = [...way.slice(way.indexOf(file)), file].join(' → ')
      return rings.push(`These files import each other: ${ring}`)
    }
    if (done.has(file)) return
    for (const [, plain, later] of readFileSync(file, 'utf8').matchAll(imported)) {
      const named = plain ?? later
      const place = named.startsWith('@/') ? join(root, named.slice(2)) : join(dirname(file), named)
      const next = [place, `${place}.ts`, join(place, 'index.ts')].find((name) => files.has(name))
      if (next) follow(next, [...way, file])
    }
    done.add(file)
  }
  files.forEach((file) => follow(file, []))
  return rings
}
