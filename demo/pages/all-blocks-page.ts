/*
 * Assembles one long page of sample blocks, which `index` in ApiIndex.ts returns for id 2. Rows
 * come from the demo's own goods, merchants, courses, rooms, videos and forms, turned into block
 * data by the row functions of those modules; only articles, pictures and a few texts are written
 * out here. Everything passes through `block`, which turns numeric settings into texts, and then
 * `pageOfBlocks`, which numbers the blocks. The page is built anew on each call, so sign-ups and
 * offers are read at that moment.
 */
import type { PageBlock } from '@/records/page-block'
import type { Fields } from '../ask'
import { offerRows } from '../activities/offers'
import { block, pageOfBlocks } from './blocks'
import { formRecords, forms } from '../forms/forms'
import { goods } from '../goods/goods'
import { courseRow, courses } from '../courses/courses'
import { nightsOf, roomCard, rooms } from '../hotels/hotels'
import { merchants } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { merchantRow } from '../merchants/merchant-rows'
import { productRow } from '../goods/product'
import { feedFrom, videoRow } from '../videos/videos'

/**
 * The UTC date: the first ten characters of an ISO time, as 2025-04-02 from
 * 2025-04-02T09:30:00.000Z. It is evaluated once, when the module loads, and serves as the first
 * night of the room cards.
 */
const today = new Date().toISOString().slice(0, 10)
/**
 * Look shared by many blocks. Where a block needs something else it must spread `card` first and
 * name its own value after it, as the picture block does to bring both paddings to 0.
 */
const card = { margin_x: 12, margin_y: 4, padding_x: 10, padding_y: 8, bgcolor: '#ffffff', borderradius: 8 }

/** The second page of the designer: the blocks that the front page has no use for. */
export function allBlocksPage(): PageBlock[] {
  // Filters the catalogue instead of looking ids up one by one, so the rows keep the order of
  // `goods`, not that of `ids`, and an id without a good is dropped silently.
  const rows = (ids: number[]) => goods.filter(({ id }) => ids.includes(id)).map(productRow)
  // The rows are uneven: 2 has no `createtime`, 3 has neither `createtime` nor `readcount`. The
  // article blocks still set `showtime` and `showreadcount` to 1, so whatever draws them meets
  // missing values too.
  const articles = [
    { id: 1, name: '新铁锅怎么开锅', pic: '/upload/pan.svg', createtime: '2025-04-02', readcount: 1820 },
    { id: 2, name: '春天的第一杯龙井，水温八十五度刚刚好', pic: '/upload/teacan.svg', readcount: 964 },
    { id: 3, name: '在山里过夜：第一次露营要带什么，又有哪些可以留在家里', pic: '/upload/tent.svg' },
    { id: 4, name: '一支钢笔用十年', pic: '/upload/pen.svg', createtime: '2025-03-11', readcount: 77 },
  ]
  // The position decides the style number: `place + 1` becomes `showstyle`, so 大图 is 1 and 横滑 is
  // 6. Reordering the names would put them above the wrong arrangement.
  const arrangements = ['大图', '两列', '三列', '列表', '瀑布流', '横滑']
  const title = (text: string, subtitle = '') =>
    block('title', { margin_x: 12, padding_y: 8, title: text, subtitle })

  // Ids follow the position, M1 for the cover, so a block inserted in the middle renumbers those
  // after it. The six arrangements add twelve blocks, a title and an article list for each. In the
  // form data only merchants with an id below 3 get an address and a phone number; for the others
  // the spread of `false` adds nothing. The first merchant, store and form are read without a
  // check, so those lists must not be empty.
  return pageOfBlocks(
    block('cover', {
      imgurl: '/upload/store-lake.svg',
      title: '湖滨店开门了',
      desc: '一楼选物，二楼喝茶。带一位朋友来，杯子送你们一人一只。',
      hrefurl: '/pages/shop/mendian?id=1',
    }),
    block('location', { ...card }),
    block('location', { ...card, store: 1 }),
    block('lbssearch', { ...card }),
    block('shop', { ...card }, { ...merchantRow(merchants[0]), prolist: [] }),
    block('map', {
      ...card,
      address: stores[0].address,
      latitude: stores[0].latitude,
      longitude: stores[0].longitude,
    }),
    block('dhlist', { ...card }, [
      {
        imgurl: '/upload/menu-coupon.svg',
        title: '领券中心',
        text: '4 张可领',
        hrefurl: '/pagesExt/coupon/couponlist',
      },
      { title: '客服电话', text: '0571-00000100', hrefurl: 'tel::0571-00000100' },
      { title: '营业时间', text: '每天 10:00 到 22:00' },
    ]),
    title('图片魔方'),
    block('cube', { space: 4, tabcub: ['aabb', 'aabb', 'aacc', 'ddcc'] }, [
      { imgurl: '/upload/armchair.svg', text: '沙发椅', hrefurl: '/pages/shop/product?id=5' },
      { imgurl: '/upload/lamp.svg', text: '台灯', hrefurl: '/pages/shop/product?id=6' },
      { imgurl: '/upload/plant.svg', text: '绿植', hrefurl: '/pages/shop/product?id=8' },
      { imgurl: '/upload/banner-home.svg', text: '小满好生活' },
    ]),
    title('图片组', '两列带文字'),
    block('pictures', { margin_x: 12, space: 8 }, [
      { imgurl: '/upload/store-tea.svg', text: '茶村店' },
      { imgurl: '/upload/store-camp.svg', text: '野营体验店' },
    ]),
    block('picture', { ...card, padding_x: 0, padding_y: 0 }, [
      { imgurl: '/upload/banner-desk.svg', hrefurl: '/pages/shop/prolist?cid=5' },
    ]),
    block('video', {
      margin_x: 12,
      margin_y: 4,
      src: '/upload/film-tea.webm',
      pic: '/upload/teapot.svg',
      borderradius: 8,
    }),
    block('collage', { ...card, title: '多人拼团', showstyle: 2 }, offerRows('collage').slice(0, 4)),
    block('kanjia', { ...card, title: '砍价', showstyle: 3 }, offerRows('kanjia')),
    block(
      'scoreshop',
      { ...card, title: '积分兑换', hrefurl: '/activity/scoreshop/index' },
      offerRows('scoreshop'),
    ),
    title('课程', '两列'),
    block('kecheng', { margin_x: 12, showstyle: 2 }, courses.slice(0, 2).map(courseRow)),
    title('直播'),
    block('liveroom', { margin_x: 12 }, [
      { id: 1, name: '春茶开汤', coverImg: '/upload/teacan.svg', anchorName: '溪口茶食铺' },
      { id: 2, name: '帐篷怎么搭', coverImg: '/upload/tent.svg', anchorName: '岭北野营社' },
    ]),
    title('客房'),
    block(
      'hotelroom',
      card,
      rooms.slice(0, 2).map((room) => roomCard(room, nightsOf({ startdate: today, dayCount: 1 }))),
    ),
    title('商品', '列表与横滑'),
    block('product', { margin_x: 12, showstyle: 'list' }, rows([2, 9, 29])),
    block('product', { margin_x: 12, showstyle: 'line' }, rows([17, 18, 19, 20, 21])),
    ...arrangements.flatMap((name, place) => [
      title('文章', name),
      block('article', { margin_x: 12, showstyle: place + 1, showtime: 1, showreadcount: 1 }, articles),
    ]),
    block('line', { margin_x: 12 }),
    block('text', {
      ...card,
      content: '坏了的、不喜欢的，七天内都可以退。\n运费我们出。',
      fontsize: 14,
      lineheight: 24,
      align: 'center',
      color: '#666666',
      selectable: 1,
    }),
    block(
      'richtext',
      { ...card },
      '',
      '<h3>关于我们</h3><p>小满生活是一家住在<b>湖边</b>的杂货铺，只卖自己家里也在用的东西。</p>',
    ),
    title('短视频'),
    block('shortvideo', { margin_x: 12 }, feedFrom({}).slice(0, 4).map(videoRow)),
    title('表单信息'),
    block(
      'formdata',
      { ...card },
      merchants.map(({ id, name, logo, address, latitude, longitude, tel }) => ({
        id,
        logo,
        title: name,
        ...(id < 3 && { address, latitude, longitude, tel }),
      })),
    ),
    block('form', { ...card, title: forms.rows[0].name, btntext: '报名' }, forms.rows[0]),
    block('formlog', { ...card, title: '报名记录', hrefurl: '/pagesA/form/formlog' }, formLog()),
    block('button', {
      ...card,
      bgcolor: '#ff683b',
      color: '#ffffff',
      text: '回到首页',
      hrefurl: '/pages/index/index',
    }),
    block('wxad', { padding_y: 6 }),
    block('blank', { height: 20 }),
  )
}

/** How many have signed up, and who was the last. */
function formLog(): Fields {
  // The first row is taken for the latest sign-up, which relies on the records being kept newest
  // first. Without records `last` is undefined.
  const [last] = formRecords.rows
  // The guard leaves `time` undefined when nobody has signed up, instead of reading `created` from
  // undefined.
  const time = last && new Date(last.created).toLocaleString('zh-CN')
  // The id and name are those of the form shown in the block just before. With no records the
  // count is 0 and `log` is undefined.
  return {
    id: forms.rows[0].id,
    name: forms.rows[0].name,
    count: formRecords.rows.length,
    log: last && { realname: last.form0, nickname: '', time },
  }
}
