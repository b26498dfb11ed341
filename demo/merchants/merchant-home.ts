/*
 * Puts together a merchant's home from its record, services, coupons and videos, and then lays the
 * merchant's own arrangement over it. `homeOf` looks that arrangement up by id in `arranged`:
 * shops give pictures and tabs, while restaurants give a whole page of blocks.
 */
import type { Fields } from '../ask'
import { serviceCategories, isUnderCategory, services } from '../booking/services'
import { allCoupons } from '../coupons/coupons'
import { block, menuItems, pageOfBlocks } from '../pages/blocks'
import { videoRow, videos } from '../videos/videos'
import type { Merchant } from './merchants'

/** What the merchants have arranged on their homes, by id. */
const arranged: Record<number, (merchant: Merchant) => Fields> = {
  // These are functions because `tabs` is declared further down: it is read only when `homeOf`
  // calls them. Plain objects here would fail while the module loads.
  1: () => ({
    pics: ['/upload/banner-tea.svg', '/upload/store-tea.svg'],
    shortvideo_type: 1,
    bset: { ...tabs, show_producttext: '当季茶食', show_mianndan: 1 },
  }),
  2: () => ({ pics: ['/upload/banner-camp.svg'], bset: tabs }),
  3: () => ({ pics: '', bset: { ...tabs, show_linktext: '问问店员' } }),
  4: restaurantPage,
  5: restaurantPage,
}
const tabs = { show_link: 1, show_product: 1, show_comment: 1, show_detail: 1, show_linktext: '' }

/** A page of the designer with the ways to eat there. */
function restaurantPage({ desc, id }: Merchant): Fields {
  // Merchant 4 gets the soup picture, any other the noodles. The links carry the id as `bid`, so
  // that the pages know the restaurant.
  return {
    isdiy: 1,
    pageinfo: { bgcolor: '#fbf6ef' },
    pagecontent: pageOfBlocks(
      block('picture', { margin_x: 12, margin_y: 8, borderradius: 8 }, [
        { imgurl: `/scene/wide/${id === 4 ? 'soup' : 'noodles'}.svg` },
      ]),
      block('text', { margin_x: 12, padding_y: 8, content: desc, align: 'center' }),
      block(
        'menu',
        { margin_x: 12, padding_y: 10, bgcolor: '#ffffff', borderradius: 8, num: 4 },
        menuItems([
          ['menu-takeaway', '点外卖', `/restaurant/takeaway/index?bid=${id}`],
          ['menu-dishes', '订餐桌', `/restaurant/booking/add?bid=${id}`],
          ['clock', '排队取号', `/restaurant/queue/index?bid=${id}`],
          ['bottle', '寄存', `/restaurant/deposit/orderdetail?bid=${id}`],
        ]),
      ),
    ),
  }
}

/** The home of a merchant but for its stores. */
export function homeOf(merchant: Merchant): Fields {
  const { id, desc } = merchant
  // Decides both `showfw` and which categories are listed: a category appears if at least one of
  // these services falls under it.
  const own = services.filter(({ bid }) => bid === id)
  // Videos with a `mid` are left out. `show_shortvideo` goes by all that remain, though at most
  // four are sent.
  const films = videos.rows.filter(({ bid, status, mid }) => bid === id && status === 1 && !mid)
  return {
    business: {
      ...merchant,
      content: `<h3>关于我们</h3><p>${desc}</p><p>下单后有任何问题，都可以直接打电话给我们。</p>`,
      show_shortvideo: films.length ? 1 : 0,
    },
    showShare: 1,
    showfw: own.length ? 1 : 0,
    yuyue_clist: serviceCategories
      .filter((category) => own.some(({ cid }) => isUnderCategory(cid, category.id)))
      .map(({ id, name }) => ({ id, name })),
    couponcount: allCoupons(id).length,
    shortvideos: films.slice(0, 4).map((film) => ({
      ...videoRow(film),
      binfo: { logo: merchant.logo, name: merchant.name },
    })),
    ...arranged[id]?.(merchant),
  }
}
