import type { CSSProperties } from 'vue'
import { toNumber } from '@/app'
import type { BlockParams } from '@/records/page-block'

/** A length of the designer on the screen: 2.2 times as many of its 750 units. */
export function blockLength(length: unknown): string {
  return `${+(toNumber(length) * 0.022).toFixed(4)}rem`
}

/** A font size of the designer on the screen. */
export function blockFont(size: unknown): string {
  return `${+(toNumber(size) * 0.02).toFixed(4)}rem`
}

/** The spacing, colours and sizes that all blocks have in common. Corners are in screen pixels. */
export function blockLook(params: BlockParams): CSSProperties {
  const { bgcolor, color, margin_x, margin_y, padding_x, padding_y, fontsize, borderradius } = params
  return {
    margin: `${blockLength(margin_y)} ${blockLength(margin_x)}`,
    padding: `${blockLength(padding_y)} ${blockLength(padding_x)}`,
    background: bgcolor || undefined,
    color: color || undefined,
    fontSize: toNumber(fontsize) ? blockFont(fontsize) : undefined,
    borderRadius: toNumber(borderradius) ? `${toNumber(borderradius)}px` : undefined,
  }
}
