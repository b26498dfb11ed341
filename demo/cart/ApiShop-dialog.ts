import { refuse, type Ask, type Fields } from '../ask'
import { addToCart, carts } from './cart'
import { detailOf, goodWith } from '../goods/product'
import { specWith } from '../goods/specs'

export function getproductdetail({ data }: Ask) {
  return { status: 1, ...detailOf(goodWith(data.id) ?? refuse('商品不存在')), shopset: {} }
}

export function addcart(ask: Ask) {
  addLines(ask, [ask.data])
  return { status: 1, msg: '添加成功' }
}

/** Several specifications at once: product id, spec id and quantity joined by ",", the lines by "-". */
export function addcartmore(ask: Ask) {
  const lines = String(ask.data.prodata).split('-')
  addLines(
    ask,
    lines.map((line) => {
      const [proid, ggid, num] = line.split(',')
      return { proid, ggid, num }
    }),
  )
  return { status: 1, msg: '添加成功' }
}

/** All of them or none. A negative number takes some out again. */
function addLines(ask: Ask, lines: Fields[]) {
  const wanted = lines.map(({ proid, ggid, num, glass_record_id = 0 }) => {
    const spec = specWith(ggid)
    if (!spec || spec.good.id !== Number(proid)) return refuse('商品规格不存在')
    const waiting = carts.of(ask).rows.find((line) => line.ggid === spec.id)?.num ?? 0
    const wanted = waiting + Number(num)
    if (!Number(num) || !(wanted >= 0) || (num > 0 && wanted > spec.stock)) refuse('库存不足')
    return { proid: spec.good.id, ggid: spec.id, num: Number(num), glass_record_id }
  })
  for (const line of wanted) addToCart(ask, line)
}
