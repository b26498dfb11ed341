import { platform } from '@/phone/device'
import * as files from '@/phone/files'
import { confirm } from './dialogs'

/** Keeps a file of the platform where the member wants it. On a phone its browser does that, which is said before. */
export async function saveFile(address: string) {
  const words = '将在手机的浏览器中打开，可以在那里保存'
  if (platform() !== 'web' && !(await confirm(words, { title: '打开文件', ok: '打开' }))) return
  files.saveFile(address)
}
