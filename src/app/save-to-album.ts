import { putIntoAlbum } from '@/phone/album'
import { platform } from '@/phone/device'
import { saveFile } from '@/phone/files'
import { error, showLoading, success } from './dialogs'
import { previewImage } from './preview-image'

/** Keeps pictures, or films, in the phone's album and says so. */
export async function saveToAlbum(addresses: string[], isFilm = false) {
  if (!addresses.length) return
  if (platform() === 'web') return keepFromBrowser(addresses)
  const isSaved = await showLoading(async () => {
    for (const address of addresses) if (!(await putIntoAlbum(address, isFilm))) return false
    return true
  }, '保存中')
  if (isSaved) success('已保存到相册')
  else error('没有保存成功，请检查网络和相册权限')
}

/** It stores one file; several it would open in windows of their own. */
function keepFromBrowser(addresses: string[]) {
  if (addresses.length === 1) return saveFile(addresses[0])
  error('长按图片可以保存')
  return previewImage(addresses[0], addresses)
}
