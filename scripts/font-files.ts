import type { Plugin } from 'vite'

/** Fonts that a style sheet brings written into it become files: no page waits for its icons. */
export function fontFiles(): Plugin {
  return {
    name: 'font-files',
    apply: 'build',
    generateBundle(_options, bundle) {
      for (const asset of Object.values(bundle)) {
        if (asset.type !== 'asset' || !asset.fileName.endsWith('.css')) continue
        asset.source = String(asset.source).replace(
          /url\(data:font\/woff2;[^,]*,([^)]*)\)/g,
          (_, font: string) => {
            const file = this.emitFile({
              type: 'asset',
              name: 'icons.woff2',
              source: Buffer.from(font, 'base64'),
            })
            return `url(${this.getFileName(file).split('/').at(-1)})`
          },
        )
      }
    },
  }
}
