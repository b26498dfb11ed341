import { toNumber, type OpenPage } from '@/app'

/** Opens the products of a category; a merchant has categories of its own. */
export function openProducts(page: OpenPage, id: number | string) {
  const { bid } = page.opt
  page.goto(toNumber(bid) > 0 ? `/pages/shop/prolist?bid=${bid}&cid2=${id}` : `/pages/shop/prolist?cid=${id}`)
}
