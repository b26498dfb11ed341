/*
 * Confirms at a merchant's cash desk who is there: `get` answers with the merchant that `bid`
 * names, `post` with a message that joins its name and the member's nickname. Neither stores
 * anything itself.
 */
import { memberOf, oneOf, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { restaurants } from '../merchants/merchants'

const merchantOf = ({ data }: Ask) => oneOf(restaurants, data.bid, '二维码已失效')

/** The cash desk learns which member pays there. */
export const bind: Endpoint = {
  get(ask): AnswerOf<'ApiRestaurantCashdesk/bind'> {
    memberOf(ask)
    return { status: 1, business: merchantOf(ask) }
  },
  post(ask) {
    const { nickname } = memberOf(ask)
    return { status: 1, msg: `${merchantOf(ask).name}已识别会员 ${nickname}` }
  },
}
