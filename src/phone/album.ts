import type { MediaPlugin } from '@capacitor-community/media'
import { platform } from './device'

/**
 * Puts a picture or a film of the platform into the phone's album. False when the phone doesn't take it, as where the
 * member keeps the album closed. A browser has none.
 */
export async function putIntoAlbum(path: string, isFilm = false): Promise<boolean> {
  const { Media } = await import('@capacitor-community/media')
  try {
    const albumIdentifier = platform() === 'android' ? await ownAlbum(Media) : undefined
    await Media[isFilm ? 'saveVideo' : 'savePhoto']({ path, albumIdentifier })
    return true
  } catch {
    return false
  }
}

/** Android keeps what an app saves in an album of its own. */
async function ownAlbum(media: MediaPlugin): Promise<string> {
  const { App } = await import('@capacitor/app')
  const { name } = await App.getInfo()
  // It fails where the album is there already.
  await media.createAlbum({ name }).catch(() => {})
  return `${(await media.getAlbumsPath()).path}/${name}`
}
