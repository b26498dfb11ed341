/*
 * Shows pictures in vant's viewer through `choose`, opened at a position counted from 0.
 */
import { ImagePreview } from 'vant/es/image-preview'
import 'vant/es/image-preview/style/index'
import { choose } from './overlay'

export function showPictures(images: string[], startPosition: number) {
  return choose(ImagePreview, () => ({ images, startPosition, closeable: true }))
}
