/** Pictures full-screen, beginning with `url`; `urls` is a list or a text with commas. */
export async function previewImage(url: string, urls?: string | string[]) {
  const others = typeof urls === 'string' ? urls.split(',').filter(Boolean) : urls
  const images = others?.length ? others : [url]
  if (!images[0]) return
  const { showPictures } = await import('./image-preview-control')
  await showPictures(images, Math.max(images.indexOf(url), 0))
}
