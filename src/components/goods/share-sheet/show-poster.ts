/*
 * Makes one `page.act` call whose `then` first tells the caller through `drawn`, then opens the
 * answer's `poster` in the picture dialog.
 */
import type { OpenPage } from '@/app'
import { openPicture } from '@/components/basics/picture-dialog/open-picture'

/** Has the server draw a poster, and shows it. */
export function showPoster(page: OpenPage, endpoint: string, keys: object, drawn?: () => void) {
  return page.act<{ poster: string }>(endpoint, keys, {
    waiting: '生成海报中',
    refusal: 'alert',
    quiet: true,
    lost: 'again',
    then({ poster }) {
      drawn?.()
      openPicture(page, poster, { title: '分享图片' })
    },
  })
}
