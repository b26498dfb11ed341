/*
 * Hands a picture with optional title and text to the page's dialog.
 */
import type { OpenPage } from '@/app'
import PictureDialog from './picture-dialog.vue'

export function openPicture(page: OpenPage, picture: string, words: { title?: string; text?: string } = {}) {
  return page.openDialog(PictureDialog, { picture, ...words })
}
