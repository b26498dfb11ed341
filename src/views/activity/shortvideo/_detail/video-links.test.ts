/*
 * Checks which page the products of a video lead to, and when there is no direct link.
 */
import { expect, it } from 'vitest'
import { featuredLink, onlyLink, productLink } from './video-links'

const video = { id: 1, pronum: '1', proid: 7, protype: 'shop' as const }

// The links are worked out while this table is built, before a test runs. A bag's proid becomes
// gbid, and a missing bid becomes 0; where onlyLink gives undefined, the products are shown as a
// list instead.
it.each([
  ['the product that stands out', featuredLink(video), '/pages/shop/product?id=7'],
  [
    'a bag that stands out',
    featuredLink({ ...video, protype: 'gift_bag', probid: 2 }),
    '/pagesA/giftbag/list?gbid=7&bid=2',
  ],
  ['a gift', productLink({ id: 5, type: 'gift_bag', gbid: 7 }), '/pagesA/giftbag/detail?id=5&gbid=7&bid=0'],
  ['the only product', onlyLink(video), '/pages/shop/product?id=7'],
  ['one of two products', onlyLink({ ...video, pronum: 2 }), undefined],
  ['a bag with one gift', onlyLink({ ...video, protype: 'gift_bag' }), undefined],
])('%s leads to its own page', (_what, link, page) => expect(link).toBe(page))
