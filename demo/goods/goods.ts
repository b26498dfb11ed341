/*
 * Joins four lists of goods into one and holds the category tree they are filed under. The place
 * of a list in the array becomes the bid of its goods: home goods get 0, tea goods 1, camping
 * goods 2 and desk goods 3, so reordering the array would hand goods to another seller. Other
 * modules derive specifications and reviews from the sorted list once, while they load, so a price
 * changed later would not reach them. Gifts stay in a list of their own that starts empty and that
 * `addGift` fills.
 */
import { campingGoods } from './camping-goods'
import { deskGoods } from './desk-goods'
import { homeGoods } from './home-goods'
import { teaGoods } from './tea-goods'

export interface Good {
  id: number
  /** The merchant, 0 for the operator's own shop. */
  bid: number
  cid: number
  name: string
  sellpoint: string
  /** What people also call it when they search. */
  words?: string
  /** File name in demo/pictures. */
  pic: string
  /**
   * In yuan for the first specification; further items multiply it by their step.
   */
  price: number
  market: number
  /**
   * Shared evenly among the specifications, rounded down: 100 over three gives 33 each.
   */
  stock: number
  /**
   * Also sets how many reviews a good starts with, one for each 400 sold and at most 12.
   */
  sales: number
  /** Dimension to its items, at most two dimensions. */
  specs?: Record<string, string[]>
  detail: string[]
}

/**
 * A node of the tree: `pid` is the id of its parent, 0 at the top.
 */
export interface Category {
  id: number
  pid: number
  name: string
  pic: string
  sort?: number
  isHidden?: boolean
}

/**
 * Parents are found by `pid`, not by the digits of the id: 111 leads to 11, and that to 1. A new
 * top category also needs texts in `said` of reviews.ts, or the first reviews of its goods fail
 * while loading.
 */
export const categories: Category[] = [
  { id: 1, pid: 0, name: '居家', pic: 'armchair.svg' },
  { id: 11, pid: 1, name: '家具收纳', pic: 'basket.svg' },
  { id: 111, pid: 11, name: '收纳篮筐', pic: 'basket.svg' },
  { id: 112, pid: 11, name: '桌椅', pic: 'armchair.svg' },
  { id: 12, pid: 1, name: '床品布艺', pic: 'bedding.svg' },
  { id: 121, pid: 12, name: '床上四件套', pic: 'bedding.svg' },
  { id: 122, pid: 12, name: '靠垫抱枕', pic: 'cushion.svg' },
  { id: 123, pid: 12, name: '毛巾', pic: 'towel.svg' },
  { id: 13, pid: 1, name: '灯具香氛', pic: 'lamp.svg' },
  { id: 131, pid: 13, name: '台灯', pic: 'lamp.svg' },
  { id: 132, pid: 13, name: '香薰蜡烛', pic: 'candle.svg' },
  { id: 14, pid: 1, name: '花器绿植', pic: 'plant.svg' },
  { id: 2, pid: 0, name: '厨房', pic: 'pot.svg' },
  { id: 21, pid: 2, name: '锅具', pic: 'pan.svg' },
  { id: 22, pid: 2, name: '杯壶餐具', pic: 'mug.svg' },
  { id: 221, pid: 22, name: '杯子', pic: 'mug.svg' },
  { id: 222, pid: 22, name: '碗碟', pic: 'bowls.svg' },
  { id: 23, pid: 2, name: '刀具砧板', pic: 'board.svg' },
  { id: 3, pid: 0, name: '茶与食品', pic: 'teacan.svg' },
  { id: 31, pid: 3, name: '茶叶', pic: 'teacake.svg' },
  { id: 311, pid: 31, name: '绿茶', pic: 'teacan.svg' },
  { id: 312, pid: 31, name: '白茶', pic: 'teacake.svg' },
  { id: 313, pid: 31, name: '茶具', pic: 'teapot.svg' },
  { id: 32, pid: 3, name: '咖啡', pic: 'coffee.svg' },
  { id: 33, pid: 3, name: '坚果糕点', pic: 'nuts.svg' },
  { id: 34, pid: 3, name: '粮油蜂蜜', pic: 'honey.svg' },
  { id: 35, pid: 3, name: '新鲜蔬果', pic: 'orange.svg' },
  { id: 4, pid: 0, name: '户外', pic: 'tent.svg' },
  { id: 41, pid: 4, name: '露营', pic: 'campchair.svg' },
  { id: 411, pid: 41, name: '帐篷', pic: 'tent.svg' },
  { id: 412, pid: 41, name: '露营桌椅', pic: 'campchair.svg' },
  { id: 413, pid: 41, name: '营地灯', pic: 'lantern.svg' },
  { id: 42, pid: 4, name: '背包水壶', pic: 'backpack.svg' },
  { id: 43, pid: 4, name: '骑行出行', pic: 'bike.svg' },
  { id: 5, pid: 0, name: '文具', pic: 'pencils.svg' },
  { id: 51, pid: 5, name: '书写工具', pic: 'pen.svg' },
  { id: 52, pid: 5, name: '本册纸品', pic: 'notebook.svg' },
  { id: 53, pid: 5, name: '桌面用品', pic: 'scissors.svg' },
  { id: 6, pid: 0, name: '小电器', pic: 'headphones.svg' },
  { id: 61, pid: 6, name: '影音', pic: 'speaker.svg' },
  { id: 62, pid: 6, name: '生活电器', pic: 'kettle.svg' },
  { id: 63, pid: 6, name: '数码配件', pic: 'powerbank.svg' },
]

/** What only the points shop has; the staff add it. */
export const onlyGifts: Good[] = []

/** Those of the operator and of the merchants 1, 2 and 3, each in a file of its own. */
export const goods: Good[] = [homeGoods, teaGoods, campingGoods, deskGoods]
  .flatMap((own, bid) => own.map((good) => ({ ...good, bid })))
  .sort((a, b) => a.id - b.id)
