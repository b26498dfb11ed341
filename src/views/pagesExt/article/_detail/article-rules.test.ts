/*
 * Checks which files get a link, a refusal or neither. The first row lacks both rights and shows
 * that the right to look is tested first; "jpeg" becomes the type png, "MP3" is matched in lower
 * case, and "zip" gives an empty answer.
 */
import { expect, it } from 'vitest'
import { wayTo } from './files'

const mine = { id: 1, name: '', is_look_resource: 1, is_have: 1, is_download_resource: '1' }

it.each([
  [{ ...mine, is_look_resource: '0', is_have: 0 }, 'pdf', { refusal: '请升级会员后查看' }],
  [{ ...mine, is_have: 0 }, 'png', { refusal: '请先获取资源' }],
  [
    mine,
    'jpeg',
    { link: '/pagesExt/article/show?type=png&url=https%3A%2F%2Fa.test%2Fb%3Fc%3D1&auth=1&name=%E5%9B%BE' },
  ],
  [{ ...mine, is_download_resource: 0 }, 'MP3', { link: expect.stringMatching(/type=mp3.*auth=0&/) }],
  [mine, 'zip', {}],
])('%j, a %s file', (article, type, way) =>
  expect(wayTo({ url: 'https://a.test/b?c=1', name: '图', type }, article)).toEqual(way),
)
