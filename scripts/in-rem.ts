import type { AcceptedPlugin } from 'postcss'

/** Vant's controls are drawn for a screen 375 pixels wide; in rem they grow with the screen like everything else. */
export const vantInRem: AcceptedPlugin = {
  postcssPlugin: 'vant-in-rem',
  Declaration(declaration) {
    if (!declaration.source?.input.file?.includes('/vant/') || declaration.value.includes('url(')) return
    // Lines stay thin.
    declaration.value = declaration.value.replace(/(\d*\.?\d+)px/g, (length, pixels) =>
      Number(pixels) > 1 ? `${Number(pixels) / 50}rem` : length,
    )
  },
}
