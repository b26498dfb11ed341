import { build, preview } from 'vite'
import type { TestProject } from 'vitest/node'

declare module 'vitest' {
  interface ProvidedContext {
    address: string
  }
}

/** Builds the app as it is shipped and serves it with the demo platform for all walks. */
export default async function serve({ provide }: TestProject) {
  const outDir = '.cache/walks'
  // The test runner's own mode would build the libraries with all their checks.
  const { NODE_ENV } = process.env
  process.env.NODE_ENV = 'production'
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true, reportCompressedSize: false } })
  process.env.NODE_ENV = NODE_ENV
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } })
  provide('address', server.resolvedUrls!.local[0])
  return () => server.close()
}
