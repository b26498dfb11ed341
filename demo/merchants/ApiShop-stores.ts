/*
 * Answers the details of one store, with a text and a second picture that depend on whether its
 * `bid` is found in `merchants`.
 */
import { oneOf, type AnswerOf, type Ask } from '../ask'
import { merchants } from './merchants'
import { stores } from './stores'

export function mendian({ data }: Ask): AnswerOf<'ApiShop/mendian'> {
  const store = oneOf(stores, data.id, '门店不存在')
  // `hours` is taken out because it is sent only within `subname`.
  const { hours, ...info } = store
  const owner = merchants.find(({ id }) => id === store.bid)
  const content = owner
    ? `<h3>关于我们</h3><p>${owner.desc}</p>`
    : '<h3>到店可以做什么</h3><p>网上下单的东西可以到店自提，也可以当面退换。</p><p>每周六下午三点有手作课，直接来就好。</p>'
  return {
    status: 1,
    info: { ...info, subname: `营业时间 ${hours}`, content },
    pics: [info.pic!, owner ? '/upload/banner-tea.svg' : '/upload/banner-home.svg'],
  }
}
