import type { CSSProperties } from 'vue'
import type { CardProps } from '@/components/goods/product-card/card-props'

/** What a waterfall says about its cards. */
export interface WaterfallSettings extends Omit<CardProps, 'data'> {
  /** The field that holds the picture. */
  imageSrcKey?: string
  imageStyle?: CSSProperties
  showcoupon?: number | string
}
