/*
 * Makes posters with which members show something to others: a picture, a heading, some words and
 * a QR code. posterOf writes the address of a poster, and drawPoster takes such a path apart
 * again, so both must agree on the order of its parts. The kind picks a maker from the table, or
 * falls back to a good of the shop or an activity. What the maker returns is then drawn as one
 * SVG, with the picture and the code placed inside it.
 */
import { readFile } from 'node:fs/promises'
import { renderSVG } from 'uqr'
import { folderOf, isActivity, offerPrice } from '../activities/offers'
import type { Ask } from '../ask'
import { masters } from '../booking/masters'
import { serviceWith } from '../booking/service-page'
import { carWith } from '../car-hire/cars'
import { cards } from '../cards/cards'
import { classWith } from '../classes/classes'
import { courseWith } from '../courses/courses'
import { goodWith } from '../goods/product'
import { sellerOf } from '../merchants/merchants'
import { askedDish } from '../restaurant/dish'
import { mealWith } from '../set-meals/meals'
import { fileOf } from '../texts'
import { videoWith } from '../videos/videos'
import { contestWith, entrantWith, rankingOf } from '../voting/contests'
import { drawScene } from './scenes'

const width = 600

/**
 * What the makers below have in common, so that drawing needs to know nothing about the kind.
 */
interface Poster {
  /** As clients know it, or a file in demo/pictures. */
  picture: string
  /** Where its code leads, and what that page is told beside the member whose poster it is. */
  page: string
  /**
   * Parts are written key_value and joined by "-". It is missing where the page needs nothing but
   * the member.
   */
  scene?: string
  head: string
  text: string
}

/**
 * The address of the picture with which the member who asks shows something to others: of this kind, named by its id and
 * whatever else it needs.
 */
export const posterOf = ({ session }: Ask, kind: string, ...named: unknown[]) =>
  `/poster/${[kind, session.member?.id ?? 0, ...named.filter((one) => one !== undefined)].join('/')}.svg`

interface Sold {
  id: number
  name: string
  pic: string
  price: number | string
}

const product = (folder: string, { id, name, pic, price }: Sold): Poster => ({
  picture: pic,
  page: `${folder}/product`,
  scene: `id_${id}`,
  head: Number(price) ? `￥${Number(price).toFixed(2)}` : '免费',
  text: name,
})

/**
 * Each maker gets the parts of the path after kind and member, as texts and in the order in which
 * posterOf was given them.
 */
const posters: Record<string, (...named: string[]) => Poster> = {
  invitation: () => ({
    picture: '/scene/wide/plant.svg',
    page: '/pages/index/index',
    head: '小满生活',
    text: '邀您一起逛好店',
  }),
  business(id) {
    const { name = '', logo = '' } = sellerOf(Number(id))
    const page = '/pagesExt/business/index'
    return { picture: logo, page, scene: `id_${id}`, head: name, text: '扫码进店逛逛' }
  },
  /** A service, or what a master can do. */
  yuyue(id) {
    const folder = '/activity/yuyue'
    // Skills of masters are searched first, so an id found there wins over a service with the same
    // id.
    const master = masters.find(({ skills }) => skills.some((skill) => skill.id === Number(id)))
    const skill = master?.skills.find((skill) => skill.id === Number(id))
    // A service takes its price from its first spec.
    if (!skill) return product(folder, { ...serviceWith(id), price: serviceWith(id).specs[0].price })
    const scene = `skillid_${id}-masterid_${master!.id}`
    return { ...product(folder, skill), page: `${folder}/product2`, scene }
  },
  mingpian(id) {
    const { headimg, realname = '', touxian1 } = cards.find(id)
    const page = '/pagesExt/mingpian/index'
    return {
      picture: headimg ?? '',
      page,
      scene: `id_${id}`,
      head: realname,
      text: touxian1 || '扫码看我的名片',
    }
  },
  shortvideo(id) {
    const { coverimg, name, description } = videoWith(id)
    const page = '/activity/shortvideo/detail'
    return {
      picture: coverimg,
      page,
      scene: `id_${id}`,
      head: '短视频',
      text: name || description || '来看看这个视频',
    }
  },
  kecheng: (id) => product('/activity/kecheng', courseWith(id)),
  yueke: (id) => product('/pagesExt/yueke', classWith(id)),
  taocan: (id) => product('/pagesA/taocan', { ...mealWith(id), pic: mealWith(id).contents[0].good.pic }),
  carhailing: (id) => product('/carhailing', { ...carWith(id), pic: `${carWith(id).pic}.svg` }),
  restaurant_shop: (id) => product('/restaurant/shop', askedDish(id)),
  restaurant_takeaway: (id) => product('/restaurant/takeaway', askedDish(id)),
  /** A purchase order by its first good. */
  purchaseorder: (id, proid, count) => ({
    ...product('', goodWith(proid)!),
    page: '/pagesB/purchaseorder/posterpurchaseorder',
    scene: `orderid_${id}`,
    head: `采购单 共${count}件`,
  }),
  /** Asks for votes for an entrant ("detail") or to take part in a contest ("index"). */
  toupiao(page, id) {
    // The page comes first in the path here, then the id. For "index" the id is that of a contest,
    // and the picture is that of the entrant who leads its ranking.
    const isEntrant = page === 'detail'
    const { number, name, pics } = isEntrant ? entrantWith(id) : rankingOf(contestWith(id))[0]
    return {
      picture: pics[0],
      page: `/activity/toupiao/${page}`,
      scene: `id_${id}`,
      head: isEntrant ? `NO: ${number}` : '邀您投票',
      text: isEntrant ? `${name} 请您投一票` : contestWith(id).name,
    }
  },
}

/** A good of the shop or an activity, or the team or bargain that others are asked to join. */
function goodsPoster(kind: string, proid: string, joined?: string): Poster {
  // Any kind without a maker of its own ends up here, and proid has to name an existing good.
  const good = goodWith(proid)!
  if (!isActivity(kind)) return product('/pages/shop', good)
  // The offer price is divided by 100, because product expects the unit that it prints with two
  // decimals: 1990 becomes 19.90.
  const poster = product(folderOf(kind), { ...good, price: offerPrice(kind, good) / 100 })
  const [page, key] = kind === 'kanjia' ? ['join', 'joinid'] : ['team', 'teamid']
  return joined ? { ...poster, page: `${folderOf(kind)}/${page}`, scene: `${key}_${joined}` } : poster
}

/**
 * For example "kanjia/7/17/5.svg" is a poster of member 7 for good 17, where 5 is the bargain to
 * join. As kanjia has no maker in the table, goodsPoster gets 17 and 5.
 */
export async function drawPoster(path: string, root: string): Promise<string> {
  const [kind, mid, ...named] = path.replace('.svg', '').split('/')
  const { picture, page, scene, head, text } =
    posters[kind]?.(...named) ?? goodsPoster(kind, named[0], named[1])
  // Adds the member to what the page is told: "id_17" and member 7 give "id_17-pid_7", and without
  // a scene only "pid_7" is left.
  const told = [scene, `pid_${mid}`].filter(Boolean).join('-')
  return sheet(await pictureAt(picture), `${root}/h5/1.html#${page}?scene=${told}`, head, text)
}

/** Pictures of members can't stand inside a drawing. */
async function pictureAt(address: string): Promise<string> {
  // An address such as "/scene/wide/plant.svg" leaves "wide/plant.svg", which is drawn afresh. One
  // without "/scene/" leaves nothing here and is read from the folder of pictures.
  const [, scene] = address.split('/scene/')
  const drawn = scene
    ? await drawScene(scene)
    : await readFile(`demo/pictures/${fileOf(address)}`, 'utf8').catch(() => '')
  // A missing file or an unknown scene gives an empty text, and the plant stands in for it, so one
  // picture that can't be found doesn't stop the poster.
  return drawn || drawScene('wide/plant.svg')
}

function sheet(picture: string, link: string, head: string, text: string): string {
  // SVG text doesn't wrap by itself, so it is cut into pieces of 14 characters: 30 characters give
  // 14, 14 and 2, of which the first two are kept. The text needs at least one character, as match
  // gives null for none. Escaping comes last, so that no cut falls inside an escaped sign.
  const lines = text
    .match(/.{1,14}/gu)!
    .slice(0, 2)
    .map(escaped)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 900" font-family="sans-serif">
    <path fill="#fff" d="M0 0h${width}v900H0z"/>
    ${placed(picture, 0, 0, width)}
    ${placed(renderSVG(link), 400, 650, 170)}
    <g font-size="26" fill="#222">${lines.map((line, place) => `<text x="30" y="${730 + place * 38}">${line}</text>`)}</g>
    <text x="30" y="680" font-size="40" font-weight="700" fill="#ff683b">${head}</text>
    <text x="30" y="850" font-size="20" fill="#999">小满生活 · 长按识别二维码</text></svg>`
}

/**
 * Writes each of these signs by its number, so "&" becomes "&#38;" and is shown as a letter
 * instead of being read as markup.
 */
const escaped = (text: string) => text.replace(/[<>&]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/** A drawing inside another one. */
function placed(svg: string, x: number, y: number, size: number): string {
  // Only the first "<svg" is changed, which is the outer tag, so drawings nested deeper keep their
  // own places. Its viewBox then scales the content to the given size.
  return svg.replace('<svg', `<svg x="${x}" y="${y}" width="${size}" height="${size}"`)
}
