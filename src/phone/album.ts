/**
 * Puts a picture or a film of the platform into the phone's album. False when the phone doesn't take it, as where the
 * member keeps the album closed. A browser has none.
 */
export async function putIntoAlbum(path: string, isFilm = false): Promise<boolean> {
  const [{ Media }, { App }] = await Promise.all([
    import('@capacitor-community/media'),
    import('@capacitor/app'),
  ])
  try {
    // Android keeps what an app saves in an album of its own. Other phones don't know these paths.
    const albums = await Media.getAlbumsPath().catch(() => undefined)
    const albumIdentifier = albums && `${albums.path}/${(await App.getInfo()).name}`
    await Media[isFilm ? 'saveVideo' : 'savePhoto']({ path, albumIdentifier })
    return true
  } catch {
    return false
  }
}
