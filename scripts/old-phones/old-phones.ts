import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import type { Plugin } from 'vite'
import { oldStyle } from './old-style.ts'

/** The oldest systems that read the build; others are told what to update. */
export const oldest = ['chrome67', 'safari15']

const read = (name: string) => readFileSync(fileURLToPath(import.meta.resolve(name)), 'utf8')

/**
 * Adds to the build what older phones lack, for them alone: `old-phones.js`, which `index.html` asks for there, has the
 * newer functions of the language, and takes the `.old.css` that lies beside each style sheet in its place.
 */
export function oldPhones(): Plugin {
  return {
    name: 'old-phones',
    apply: 'build',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        const functions = read('core-js-bundle/minified.js').replace(/\n\/\/# sourceMappingURL.*/, '')
        const source = `${functions}\n${read('./begin.js')}`
        this.emitFile({ type: 'asset', fileName: 'old-phones.js', source })
        for (const asset of Object.values(bundle)) {
          if (asset.type !== 'asset' || !asset.fileName.endsWith('.css')) continue
          const fileName = asset.fileName.replace(/css$/, 'old.css')
          this.emitFile({ type: 'asset', fileName, source: oldStyle(String(asset.source)) })
        }
      },
    },
  }
}
