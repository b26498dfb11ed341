/** Each item of a dimension with what it costs more. */
type Choices = Record<string, Record<string, number>>

export interface Dish {
  id: number
  bid: number
  /** See `dishCategories`. */
  cid: number
  name: string
  sellpoint: string
  /** File name in demo/pictures. */
  pic: string
  price: number
  sales: number
  /** Portions of a day, 99 unless said. */
  stock?: number
  /** The staff have taken it off the menu. */
  isOff?: boolean
  specs?: Choices
  /** Add-ons: some are taken or not, others in units. */
  ticked?: Record<string, number>
  counted?: Record<string, number>
  /** Sold by weight; its price is that of 500 grams. */
  byWeight?: boolean
  /** A set meal: of each group one is chosen, some at an extra price. */
  meal?: Choices
}

export interface DishCategory {
  id: number
  bid: number
  name: string
  pic?: string
  /** A short word at its name. */
  tag?: string
  /** What the staff have set; 1 unless said. */
  status?: number
  is_shop?: number
  is_takeaway?: number
  is_booking?: number
  sort?: number
}

const home: DishCategory[] = [
  { id: 1, bid: 4, name: '招牌', pic: 'pork.svg', tag: '必点' },
  { id: 2, bid: 4, name: '热炒', pic: 'shrimps.svg' },
  { id: 3, bid: 4, name: '时蔬豆腐', pic: 'greens.svg' },
  { id: 4, bid: 4, name: '汤羹', pic: 'soup.svg' },
  { id: 5, bid: 4, name: '主食点心', pic: 'dumplings.svg' },
  { id: 6, bid: 4, name: '套餐', pic: 'bowls.svg', tag: '省' },
  { id: 7, bid: 4, name: '饮品', pic: 'juice.svg' },
]

const heat = { 不辣: 0, 微辣: 0, 中辣: 0 }

const homeDishes: Omit<Dish, 'id' | 'bid'>[] = [
  {
    cid: 1,
    name: '东坡焖肉',
    sellpoint: '小火焖三小时，肥而不腻',
    pic: 'pork.svg',
    price: 58,
    sales: 6120,
    specs: { 份量: { 小份: 0, 大份: 30 } },
  },
  {
    cid: 1,
    name: '西湖醋鱼',
    sellpoint: '活鱼现杀，按实际重量结算',
    pic: 'fish.svg',
    price: 46,
    sales: 2308,
    byWeight: true,
  },
  {
    cid: 1,
    name: '龙井虾仁',
    sellpoint: '河虾手剥，带着茶香',
    pic: 'shrimps.svg',
    price: 88,
    sales: 1987,
    stock: 20,
  },
  {
    cid: 2,
    name: '干锅花菜',
    sellpoint: '锅气足，越吃越香',
    pic: 'greens.svg',
    price: 32,
    sales: 4211,
    specs: { 辣度: heat },
    ticked: { 加五花肉: 8, 加蒜叶: 0 },
  },
  { cid: 2, name: '葱油小河虾', sellpoint: '', pic: 'shrimps.svg', price: 48, sales: 1530 },
  {
    cid: 2,
    name: '外婆家传糖醋小排配时令山楂和手打番茄酱（大厨每天只做二十份）',
    sellpoint: '酸甜开胃，孩子最爱',
    pic: 'pork.svg',
    price: 52,
    sales: 3876,
    stock: 0,
  },
  { cid: 3, name: '清炒时蔬', sellpoint: '当天早市的叶子菜', pic: 'greens.svg', price: 18, sales: 5203 },
  { cid: 3, name: '家常豆腐', sellpoint: '', pic: 'pot.svg', price: 22, sales: 2745, specs: { 辣度: heat } },
  { cid: 4, name: '西湖莼菜羹', sellpoint: '清鲜滑嫩', pic: 'soup.svg', price: 36, sales: 1204 },
  { cid: 4, name: '番茄蛋花汤', sellpoint: '', pic: 'soup.svg', price: 16, sales: 3307 },
  {
    cid: 5,
    name: '片儿川面',
    sellpoint: '雪菜笋片肉丝，一碗杭州',
    pic: 'noodles.svg',
    price: 20,
    sales: 7742,
    specs: { 面量: { 标准: 0, 加量: 3 } },
    counted: { 煎蛋: 2, 爆鳝: 12, 笋片: 4 },
  },
  { cid: 5, name: '鲜肉蒸饺', sellpoint: '一笼八只', pic: 'dumplings.svg', price: 18, sales: 4412 },
  { cid: 5, name: '白米饭', sellpoint: '', pic: 'rice.svg', price: 2, sales: 20344 },
  {
    cid: 6,
    name: '一人食套餐',
    sellpoint: '一荤一素一饮，附米饭',
    pic: 'bowls.svg',
    price: 39,
    sales: 2960,
    meal: {
      主菜: { 焖肉小碗: 0, 糖醋小排: 3, 虾仁小碗: 8 },
      素菜: { 清炒时蔬: 0, 家常豆腐: 0 },
      饮品: { 大麦茶: 0, 鲜榨橙汁: 6 },
    },
  },
  {
    cid: 7,
    name: '鲜榨橙汁',
    sellpoint: '三个橙子一杯',
    pic: 'juice.svg',
    price: 16,
    sales: 2871,
    specs: { 温度: { 常温: 0, 少冰: 0 } },
  },
  { cid: 7, name: '龙井茶', sellpoint: '一壶可续水', pic: 'teapot.svg', price: 28, sales: 940 },
]

/** The noodle house combines all it has, which makes a menu of three hundred dishes. */
const noodles = [
  '汤面',
  '拌面',
  '炒面',
  '米线',
  '粉丝',
  '河粉',
  '刀削面',
  '荞麦面',
  '凉面',
  '年糕',
  '馄饨',
  '炒饭',
]
const toppings =
  '雪菜肉丝 大排 爆鳝 牛肉 羊肉 焖肉 素鸡 虾仁 腰花 猪肝 辣酱 三鲜 葱油 香菇 番茄鸡蛋 青椒肉丝 豆角 酸菜鱼片 咖喱鸡 熏鱼 梅干菜 豆腐 鸡丝 蟹粉 什锦'.split(
    ' ',
  )

const noodleDishes: Omit<Dish, 'id' | 'bid'>[] = noodles.flatMap((noodle, place) =>
  toppings.map((topping, at) => ({
    cid: 11 + place,
    name: topping + noodle,
    sellpoint: '',
    pic: place === 10 ? 'dumplings.svg' : place === 11 ? 'rice.svg' : 'noodles.svg',
    price: 14 + ((at * 7) % 20),
    sales: 2400 - at * 60 - place * 35,
    ...(at % 5 === 0 && { specs: { 面量: { 标准: 0, 加量: 3 } }, ticked: { 加荷包蛋: 2, 加青菜: 1 } }),
  })),
)

export const dishCategories: DishCategory[] = [
  ...home,
  ...noodles.map((name, place) => ({ id: 11 + place, bid: 5, name })),
]

export const dishes: Dish[] = [
  ...homeDishes.map((dish, place) => ({ ...dish, id: 1001 + place, bid: 4 })),
  ...noodleDishes.map((dish, place) => ({ ...dish, id: 2001 + place, bid: 5 })),
]
