/*
 * Saves two pictures in a row through a fake Android media plugin that refuses to create an album
 * twice or to save into an unknown one.
 */
import { expect, it, vi } from 'vitest'
import { putIntoAlbum } from './album'

/**
 * `vi.mock` is lifted above ordinary declarations, so what its factories use has to be hoisted as
 * well.
 */
const albums = vi.hoisted(() => new Set<string>())
vi.mock('./device', () => ({ platform: () => 'android' }))
vi.mock('@capacitor/app', () => ({ App: { getInfo: async () => ({ name: '茶铺' }) } }))
vi.mock('@capacitor-community/media', () => ({
  Media: {
    getAlbumsPath: async () => ({ path: '/media' }),
    async createAlbum({ name }: { name: string }) {
      if (albums.has(`/media/${name}`)) throw new Error('Album already exists')
      albums.add(`/media/${name}`)
    },
    async savePhoto({ albumIdentifier }: { albumIdentifier: string }) {
      if (!albums.has(albumIdentifier)) throw new Error('Album identifier does not exist')
    },
  },
}))

it('keeps pictures in an album of the app, which the first of them opens', async () => {
  expect(await putIntoAlbum('https://shop.test/1.png')).toBe(true)
  // `createAlbum` throws this time; the picture is saved only because that failure is swallowed.
  expect(await putIntoAlbum('https://shop.test/2.png')).toBe(true)
})
