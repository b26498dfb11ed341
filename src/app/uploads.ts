import { platform } from '@/phone/device'
import { chooseFiles } from '@/phone/files'
import { sendFile } from '@/phone/http'
import { parseJSON } from './checks'
import { requestPermissions } from './android-privacy'
import { alert, error, chooseItem, showLoading } from './dialogs'
import { globalData } from './global-data'
import { isRefused } from './refusal'
import type { ApiAnswer } from './request'

type UploadKind = 'headimg' | 'video'

const endings = { headimg: '/isheadimg/1', video: '/type/1' }

interface StoredFile {
  url: string
  /** The cover of a video. */
  ffmpeg_img?: string
}

/**
 * Stores files on the server, one after the other, and shows how far they are. A refused or lost one is told and left
 * out.
 */
export async function upload(files: File[], kind?: UploadKind): Promise<StoredFile[]> {
  const { baseurl, aid, platform, session_id } = globalData
  const owner = `aid/${aid}/platform/${platform}/session_id/${session_id}`
  const address = `${baseurl}ApiImageupload/uploadImg/${owner}${kind ? endings[kind] : ''}`
  const stored: StoredFile[] = []
  let failure = ''
  const storeAll = async (says: (words: string) => void) => {
    for (const [done, file] of files.entries()) {
      const moved = (part: number) => says(`上传中 ${Math.floor(((done + part) / files.length) * 100)}%`)
      const body = new FormData()
      body.append('file', file)
      const answer = parseJSON<ApiAnswer & StoredFile>(await sendFile(address, body, moved).catch(() => ''))
      if (answer?.url && !isRefused(answer, '1')) stored.push(answer)
      else failure = answer?.msg || '上传失败，请检查网络后重试'
    }
  }
  if (files.length) await showLoading(storeAll, '上传中')
  if (failure) await alert(failure)
  return stored
}

/** Pictures or films of the member's. Other systems than Android offer camera and album by themselves. */
async function shotOrChosen(accept: 'image/*' | 'video/*', count?: number): Promise<File[]> {
  if (platform() !== 'android') return chooseFiles(accept, count)
  const way = await chooseItem([accept === 'image/*' ? '拍照' : '拍摄', '从相册选择'])
  if (way === undefined) return []
  if (way === 0 && (await requestPermissions('CAMERA')) !== 1) return []
  return chooseFiles(accept, count, way === 0)
}

/** Lets the member choose pictures and answers their addresses on the server, at most `count`. */
export async function chooseImage(count = 1, kind?: 'headimg'): Promise<string[]> {
  const chosen = await shotOrChosen('image/*', count)
  const stored = await upload(chosen.slice(0, count), kind)
  if (chosen.length > count) error(`最多选择${count}张，其余的没有上传`)
  return stored.map(({ url }) => url)
}

/** One film, stored on the server; one of more than `kilobytes` isn't sent. */
export async function chooseFilm(kilobytes = Infinity): Promise<StoredFile | undefined> {
  const films = await shotOrChosen('video/*')
  if (films[0]?.size > kilobytes * 1024) return void alert('短视频文件过大')
  return (await upload(films, 'video'))[0]
}

/** The address of one file of a kind, or of any, stored on the server as it is. */
export async function chooseFile(accept = ''): Promise<string | undefined> {
  const files = accept === 'video/*' ? shotOrChosen(accept) : chooseFiles(accept)
  return (await upload(await files))[0]?.url
}
