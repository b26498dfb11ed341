import { chooseFiles } from '@/phone/files'
import { exchange } from '@/phone/http'
import { parseJSON } from './checks'
import { alert, showLoading } from './dialogs'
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

/** Stores files on the server, one after the other. A refused or lost one is told and left out. */
export async function upload(files: File[], kind?: UploadKind): Promise<StoredFile[]> {
  const { baseurl, aid, platform, session_id } = globalData
  const owner = `aid/${aid}/platform/${platform}/session_id/${session_id}`
  const address = `${baseurl}ApiImageupload/uploadImg/${owner}${kind ? endings[kind] : ''}`
  const stored: StoredFile[] = []
  let failure = ''
  const storeAll = async () => {
    for (const file of files) {
      const body = new FormData()
      body.append('file', file)
      const answer = parseJSON<ApiAnswer & StoredFile>(await exchange('POST', address, body).catch(() => ''))
      if (answer?.url && !isRefused(answer, '1')) stored.push(answer)
      else failure = answer?.msg || '上传失败，请检查网络后重试'
    }
  }
  if (files.length) await showLoading(storeAll, '上传中')
  if (failure) await alert(failure)
  return stored
}

/** Lets the member choose pictures and answers their addresses on the server, at most `count`. */
export async function chooseImage(count = 1, kind?: 'headimg'): Promise<string[]> {
  return (await upload(await chooseFiles('image/*', count), kind)).map(({ url }) => url)
}

/** The address of one film, stored on the server. */
export async function chooseVideo(): Promise<string | undefined> {
  return (await upload(await chooseFiles('video/*'), 'video'))[0]?.url
}

/** The address of one file of a kind, or of any, stored on the server as it is. */
export async function chooseFile(accept = ''): Promise<string | undefined> {
  return (await upload(await chooseFiles(accept)))[0]?.url
}
