import { readFile } from 'node:fs/promises'
import { renderSVG } from 'uqr'
import { folderOf, offerPrice, type Activity } from '../activities/offers'
import { masters } from '../booking/masters'
import { serviceWith } from '../booking/service-page'
import { serviceRow } from '../booking/services'
import { courseWith } from '../courses/courses'
import { carWith } from '../car-hire/cars'
import { classWith } from '../classes/classes'
import type { Good } from '../goods/goods'
import { goodWith } from '../goods/product'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { dishWith } from '../restaurant/dish'
import type { Dish } from '../restaurant/dishes'
import { mealWith, type Meal } from '../set-meals/meals'
import { contestWith, entrantWith, rankingOf } from '../voting/contests'
import { drawScene } from './scenes'

const width = 600

/**
 * The address of the poster with which a member shares a good, of the shop or an activity, or invites into a team or
 * to help with a bargain.
 */
export function posterOf(
  { id }: Good,
  member?: Member,
  activity?: Activity,
  joined?: number | string,
): string {
  return `/poster/${[id, member?.id ?? 0, activity, activity && joined].filter((part) => part !== undefined).join('/')}.svg`
}

/** That of a dish, which is served at the tables ("shop") or delivered ("takeaway"). */
export const posterOfDish = ({ id }: Dish, folder: string, member?: Member) =>
  `/poster/restaurant/${folder}/${id}/${member?.id ?? 0}.svg`

export const posterOfMeal = ({ id }: Meal, member?: Member) => `/poster/taocan/${id}/${member?.id ?? 0}.svg`

export const posterOfCar = (id: number, mid = 0) => `/poster/carhailing/${id}/${mid}.svg`

/** The address of the poster with which a member shares a service, or what a master can do. */
export const servicePoster = (id: number, mid = 0) => `/poster/yuyue/${id}/${mid}.svg`

/** That of a course. */
export const coursePoster = (id: number, mid = 0) => `/poster/kecheng/${id}/${mid}.svg`

export async function drawPoster(path: string, root: string): Promise<string> {
  const [proid, mid, activity, joined] = path.replace('.svg', '').split('/')
  if (proid === 'toupiao') return drawVotePoster(path, root)
  if (proid === 'yuyue') return drawService(path, root)
  if (proid === 'kecheng') return drawCourse(path, root)
  if (proid === 'invitation') return drawInvitation(mid, root)
  if (proid === 'business') return drawMerchant(path, root)
  if (proid === 'purchaseorder') return drawPurchase(path, root)
  if (proid === 'restaurant') return drawDish(path, root)
  if (proid === 'taocan') return drawMeal(path, root)
  if (proid === 'carhailing') return drawCar(path, root)
  if (proid === 'yueke') return drawClass(path, root)
  const good = goodWith(proid)
  if (!good) return ''
  const picture = await readFile(`demo/pictures/${good.pic}`, 'utf8')
  const [place, key] = !joined
    ? ['product', 'id']
    : activity === 'kanjia'
      ? ['join', 'joinid']
      : ['team', 'teamid']
  const page = activity ? `${folderOf(activity as Activity)}/${place}` : '/pages/shop/product'
  const link = `${root}/h5/1.html#${page}?scene=${key}_${joined || proid}-pid_${mid}`
  const price = activity ? offerPrice(activity as Activity, good) / 100 : good.price
  return sheet(picture, link, `￥${price.toFixed(2)}`, good.name)
}

/** Brings others into the member's team. */
async function drawInvitation(mid: string, root: string): Promise<string> {
  const link = `${root}/h5/1.html#/pages/index/index?scene=pid_${mid}`
  return sheet(await drawScene('wide/plant.svg'), link, '小满生活', '邀您一起逛好店')
}

async function drawMerchant(path: string, root: string): Promise<string> {
  const [, id, mid] = path.replace('.svg', '').split('/')
  const { name, logo } = sellerOf(Number(id))
  const link = `${root}/h5/1.html#/pagesExt/business/index?scene=id_${id}-pid_${mid}`
  return sheet(
    await readFile(logo!.replace('/upload/', 'demo/pictures/'), 'utf8'),
    link,
    name,
    '扫码进店逛逛',
  )
}

async function drawService(path: string, root: string): Promise<string> {
  const [, id, mid] = path.replace('.svg', '').split('/')
  const master = masters.find(({ skills }) => skills.some((skill) => skill.id === Number(id)))
  const skill = master?.skills.find((skill) => skill.id === Number(id))
  const { name, pic, sell_price } = skill
    ? { ...skill, sell_price: skill.price }
    : serviceRow(serviceWith(id))
  const page = skill ? `product2?scene=skillid_${id}-masterid_${master!.id}` : `product?scene=id_${id}`
  const picture = await readFile(pic.replace('/upload/', 'demo/pictures/'), 'utf8')
  return sheet(picture, `${root}/h5/1.html#/activity/yuyue/${page}-pid_${mid}`, `￥${sell_price}`, name)
}

async function drawCourse(path: string, root: string): Promise<string> {
  const [, id, mid] = path.replace('.svg', '').split('/')
  const { name, pic, price } = courseWith(id)
  const picture = await readFile(pic.replace('/upload/', 'demo/pictures/'), 'utf8')
  const link = `${root}/h5/1.html#/activity/kecheng/product?scene=id_${id}-pid_${mid}`
  return sheet(picture, link, Number(price) ? `￥${price}` : '免费', name)
}

/** Shows others a purchase order by its first good ("purchaseorder/3/1/12/24.svg": 24 pieces). */
async function drawPurchase(path: string, root: string): Promise<string> {
  const [, orderid, mid, proid, count] = path.replace('.svg', '').split('/')
  const good = goodWith(proid)
  if (!good) return ''
  const link = `${root}/h5/1.html#/pagesB/purchaseorder/posterpurchaseorder?scene=orderid_${orderid}-pid_${mid}`
  return sheet(await readFile(`demo/pictures/${good.pic}`, 'utf8'), link, `采购单 共${count}件`, good.name)
}

async function drawMeal(path: string, root: string): Promise<string> {
  const [, id, mid] = path.replace('.svg', '').split('/')
  const { name, price, contents } = mealWith(id)
  const picture = await readFile(`demo/pictures/${contents[0].good.pic}`, 'utf8')
  const link = `${root}/h5/1.html#/pagesA/taocan/product?scene=id_${id}-pid_${mid}`
  return sheet(picture, link, `￥${price.toFixed(2)}`, name)
}

async function drawCar(path: string, root: string): Promise<string> {
  const [, id, mid] = path.replace('.svg', '').split('/')
  const { name, price, pic } = carWith(id)
  const link = `${root}/h5/1.html#/carhailing/product?scene=id_${id}-pid_${mid}`
  return sheet(await readFile(`demo/pictures/${pic}.svg`, 'utf8'), link, `￥${price.toFixed(2)}`, name)
}

async function drawClass(path: string, root: string): Promise<string> {
  const [, id, mid] = path.replace('.svg', '').split('/')
  const { name, pic, price } = classWith(id)
  const link = `${root}/h5/1.html#/pagesExt/yueke/product?scene=id_${id}-pid_${mid}`
  return sheet(await readFile(`demo/pictures/${pic}`, 'utf8'), link, `￥${price.toFixed(2)}`, name)
}

async function drawDish(path: string, root: string): Promise<string> {
  const [, folder, proid, mid] = path.replace('.svg', '').split('/')
  const dish = dishWith(proid)
  if (!dish) return ''
  const link = `${root}/h5/1.html#/restaurant/${folder}/product?scene=id_${proid}-pid_${mid}`
  return sheet(
    await readFile(`demo/pictures/${dish.pic}`, 'utf8'),
    link,
    `￥${dish.price.toFixed(2)}`,
    dish.name,
  )
}

/** Asks for votes for an entrant ("toupiao/detail/3/1.svg") or to take part in a contest ("toupiao/index/1/1.svg"). */
async function drawVotePoster(path: string, root: string): Promise<string> {
  const [, page, id, mid] = path.replace('.svg', '').split('/')
  const isEntrant = page === 'detail'
  const { number, name, pics } = isEntrant ? entrantWith(id) : rankingOf(contestWith(id))[0]
  const link = `${root}/h5/1.html#/activity/toupiao/${page}?scene=id_${id}-pid_${mid}`
  // Pictures of members can't stand inside a drawing.
  const picture = (await drawScene(pics[0].replace('/scene/', ''))) || (await drawScene('wide/plant.svg'))
  if (isEntrant) return sheet(picture, link, `NO: ${number}`, `${name} 请您投一票`)
  return sheet(picture, link, '邀您投票', contestWith(id).name)
}

function sheet(picture: string, link: string, head: string, text: string): string {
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

const escaped = (text: string) => text.replace(/[<>&]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/** A drawing inside another one. */
function placed(svg: string, x: number, y: number, size: number): string {
  return svg.replace('<svg', `<svg x="${x}" y="${y}" width="${size}" height="${size}"`)
}
