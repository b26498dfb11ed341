import { createHash } from 'node:crypto'
import { existsSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { build, preview } from 'vite'
import type { TestProject } from 'vitest/node'

declare module 'vitest' {
  interface ProvidedContext {
    address: string
    /** The folder of the build that is served there. */
    build: string
  }
}

const builds = '.cache/walks'

/** Serves the app as it is shipped, with the demo platform, for all walks. */
export default async function serve({ provide }: TestProject) {
  const outDir = `${builds}/${sources()}`
  const isComplete = `${outDir}/.complete`
  if (!existsSync(isComplete)) {
    removeOldBuilds()
    await buildAsShipped(outDir)
    writeFileSync(isComplete, '')
  }
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } })
  provide('address', server.resolvedUrls!.local[0])
  provide('build', outDir)
  return () => server.close()
}

/** Changes with everything that the build is made of. */
function sources(): string {
  const folders = ['src', 'public', 'scripts'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => `${folder}/${path}`),
  )
  const files = ['index.html', 'vite.config.ts', 'package-lock.json']
  const hash = createHash('sha1')
  for (const path of [...folders, ...files].filter(
    (path) => existsSync(path) && !path.endsWith('.test.ts'),
  )) {
    const { mtimeMs, size } = statSync(path)
    hash.update(`${path} ${mtimeMs} ${size}\n`)
  }
  return hash.digest('hex').slice(0, 12)
}

async function buildAsShipped(outDir: string) {
  // The test runner's own mode would build the libraries with all their checks.
  const { NODE_ENV } = process.env
  process.env.NODE_ENV = 'production'
  await build({
    logLevel: 'warn',
    envPrefix: 'DEMO_',
    build: { outDir, emptyOutDir: true, reportCompressedSize: false },
  })
  process.env.NODE_ENV = NODE_ENV
}

/** One that another run may still use stays. */
function removeOldBuilds() {
  const hourAgo = Date.now() - 3_600_000
  for (const name of existsSync(builds) ? readdirSync(builds) : [])
    if (statSync(`${builds}/${name}`).mtimeMs < hourAgo) rmSync(`${builds}/${name}`, { recursive: true })
}
