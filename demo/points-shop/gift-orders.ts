/*
 * Builds orders of gifts, both new ones and the samples that a member starts with. In giftOrder
 * each spec becomes a line with the member's price written into it, and the totals are summed from
 * these lines, points apart from money. The samples go through the same function, then get a
 * receiver and their state on top.
 */
import type { Fields } from '../ask'
import { specWith, type Spec } from '../goods/specs'
import type { Member } from '../members'
import { stores } from '../merchants/stores'
import type { NewLineOrder } from '../orders/line-orders'
import { fromCents } from '../texts'
import { giftPriceFor, giftRow } from './gifts'
import { byParcel, contactOf } from '../addresses/receivers'

/** What an order of gifts remembers of them; the freight in cents. */
export function giftOrder(
  member: Member,
  bid: number,
  gifts: { spec: Spec; num: number }[],
  freight = 0,
): NewLineOrder {
  // The price is copied into the line, so the order keeps what the member was asked for when the
  // level or the settings change later.
  const prolist = gifts.map(({ spec, num }) => {
    const { id, name, pic } = giftRow(spec.good)
    return {
      id: spec.id,
      proid: id,
      name,
      pic,
      ggid: spec.id,
      ggname: spec.name,
      num,
      ...giftPriceFor(spec, member),
    }
  })
  const sum = (field: 'score_price' | 'money_price') =>
    prolist.reduce((all, line) => all + line[field] * line.num, 0)
  // Three gifts at 9.90 make 2970 cents; with a freight of 800 the totalprice is written from
  // 3770. Freight is already in cents and must not be multiplied again.
  const money = Math.round(sum('money_price') * 100)
  return {
    bid,
    prolist,
    proname: prolist.map(({ name }) => name).join(),
    num: prolist.reduce((all, { num }) => all + num, 0),
    totalmoney: fromCents(money),
    totalscore: sum('score_price'),
    freight_price: fromCents(freight),
    totalprice: fromCents(money + freight),
  }
}

const parcel = { express_com: '青鸟速递', express_no: 'QN20261220027' }
const pickup = { freight_type: 1, freight_text: '到店自提' }

/** An order in every state, the newest first: specs with their quantity, then how it stands. */
const samples: [gifts: [ggid: number, num: number][], state: Fields][] = [
  [[[3501, 1]], { status: 0 }],
  [[[1001, 1], [3801, 2]], { status: 1 }],
  [[[101, 1]], { status: 1, ...pickup, mdid: -1 }],
  [[[3001, 1]], { status: 2, ...parcel }],
  [[[2401, 1]], { status: 3, ...parcel }],
  [[[3601, 1]], { status: 2, ...parcel, refund_status: 3, refund_money: '0.00', refund_reason: '不想要了', refund_checkremark: '商品已发出，收到后可以联系客服退货' }],
  [[[3401, 1]], { status: 4, refund_status: 2, refund_money: '0.00', refund_reason: '地址填错了' }],
] // prettier-ignore

export const sampleOrders = (member: Member): NewLineOrder[] =>
  samples.map(([gifts, state]) => {
    const chosen = gifts.map(([ggid, num]) => ({ spec: specWith(ggid)!, num }))
    // The first gift decides the merchant, so all gifts of one sample have to come from the same
    // one.
    const { bid } = chosen[0].spec.good
    // The state is spread last, so that what a sample says of itself wins over the fields set
    // before it.
    return {
      ...giftOrder(member, bid, chosen),
      ...byParcel,
      ...contactOf({ tel: '13800000001' }),

      mdid: state.freight_type === 1 ? stores.find((store) => store.bid === bid)?.id : 0,
      ...state,
    }
  })
