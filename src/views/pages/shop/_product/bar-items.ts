import { isOn, same, toList, toNumber } from '@/app'
import { withQuery } from '@/app/links'
import type { DetailMenuItem, ProductAnswer } from '@/records/product-page'

/** A way out at the left of the bar. */
export interface BarItem {
  icon?: string
  text: string
  count?: number
  /** Such as a favourite. */
  on?: boolean
  /** Nothing: it is the favourite mark. */
  link?: string
}

/** What the page knows beside its answer. */
interface Situation {
  kfurl: string
  cartnum: number
  isfavorite: boolean
}

const pictures = {
  service: 'static/img/kefu.png',
  cart: 'static/img/gwc.png',
  mark: 'static/img/shoucang.png',
}
const cartPage = '/pages/shop/cart'

/** The operator's own menu, or customer service, cart and favourite. */
export function barItems(answer: ProductAnswer, { kfurl, cartnum, isfavorite }: Situation): BarItem[] {
  const { shopdetail_menudata: own, custom, shopset, product } = answer
  const marked = isfavorite ? '已收藏' : '收藏'
  if (own)
    return toList(own.list)
      .filter(({ isShow }) => isOn(isShow))
      .map(ownItem)
      .filter(leadsSomewhere)

  const renamed = isOn(custom?.shop_gwc_name)
  const items: BarItem[] = [{ icon: pictures.service, text: '客服', link: kfurl }]
  if (!renamed || isOn(shopset?.gwc_showst)) {
    const text = (renamed && shopset?.gwc_name) || '购物车'
    items.push({ icon: pictures.cart, text, count: cartnum, link: cartPage })
  }
  return [...items, { icon: pictures.mark, text: marked, on: isfavorite }].filter(leadsSomewhere)

  function ownItem(item: DetailMenuItem): BarItem {
    const { menuType, useSystem, iconPath, selectedIconPath, text = '', selectedtext } = item
    const link = menuLink(item, product.bid)
    if (same(menuType, 1)) {
      return {
        icon: iconPath || pictures.service,
        text: text || '客服',
        link: isOn(useSystem) ? kfurl : link,
      }
    }
    if (same(menuType, 2)) {
      return { icon: iconPath || pictures.cart, text: text || '购物车', count: cartnum, link }
    }
    if (!same(menuType, 3)) return { icon: iconPath, text, link }
    const icon = (isfavorite ? selectedIconPath : iconPath) || pictures.mark
    return {
      icon,
      text: text && selectedtext ? (isfavorite ? selectedtext : text) : marked,
      on: isfavorite,
      link,
    }
  }
}

/** The phone has no contact button of a platform's own. */
function leadsSomewhere({ link }: BarItem): boolean {
  return link !== 'contact::'
}

const shared = [
  cartPage,
  '/pages/my/usercenter',
  '/pages/shop/classify',
  '/pages/shop/prolist',
  '/pages/index/index',
]

/** The link of a menu item; pages other than the operator's own learn whose product it was. */
export function menuLink({ menuType, pagePath }: DetailMenuItem, bid: unknown): string | undefined {
  if (pagePath === 'addfavorite::' || (!pagePath && same(menuType, 3))) return undefined
  const usual: Record<number, string> = { 1: 'pages/kefu/index', 2: cartPage }
  const link = pagePath || usual[toNumber(menuType)] || ''
  const isWhole = !link || shared.includes(link) || link.includes('?bid=') || /^(tel:|contact::)/.test(link)
  return isWhole ? link : withQuery(link, `bid=${bid}`)
}
