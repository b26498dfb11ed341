import type { Plugin } from 'vite'

/**
 * The controls bring their icons as a font that is written into the styles, with a rule for each icon. No page waits for
 * the font, which becomes a file, nor for icons that nobody names.
 */
export function iconFont(): Plugin {
  return {
    name: 'icon-font',
    apply: 'build',
    generateBundle(_options, bundle) {
      const files = Object.values(bundle)
      const code = files.map((file) => (file.type === 'chunk' ? file.code : '')).join()
      const isNamed = (icon: string) => ['"', "'", '`'].some((quote) => code.includes(quote + icon + quote))
      for (const asset of files) {
        if (asset.type !== 'asset' || !asset.fileName.endsWith('.css')) continue
        asset.source = String(asset.source)
          .replace(/\.van-icon-([\w-]+):before\{[^}]*\}/g, (rule, icon: string) =>
            isNamed(icon) ? rule : '',
          )
          .replace(/url\(data:font\/woff2;[^,]*,([^)]*)\)/g, (_, font: string) => {
            const file = this.emitFile({
              type: 'asset',
              name: 'icons.woff2',
              source: Buffer.from(font, 'base64'),
            })
            return `url(${this.getFileName(file).split('/').at(-1)})`
          })
      }
    },
  }
}
