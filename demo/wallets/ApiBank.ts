/*
 * Keeps the bank cards of a member, with listing, default choice and deletion built on the shared
 * record helpers. Only saving is written out here, to check the fields first.
 */
import { refuse, type Ask, type Endpoint } from '../ask'
import { answersOf, choiceOf } from '../records'
import { cards } from './cards'

export function banklist(ask: Ask) {
  return { status: 1, data: cards.of(ask).rows }
}

export const setdefault = choiceOf(cards, 'bankid')
const { edit, del } = answersOf(cards, 'addressid')
export { del }

export const bankadd: Endpoint = {
  get: edit.get,
  post(ask) {
    const { id, bankname, bankcarduser, bankcardnum, area, address } = ask.data
    if (!bankname || !bankcarduser || !bankcardnum) refuse('请填写完整信息')
    const entered = { bankname, bankcarduser, bankcardnum, area, address }
    // The list is still empty when the first card is saved, so that card is passed isdefault 1.
    cards.of(ask).save(id, entered, { isdefault: cards.of(ask).rows.length ? 0 : 1 })
    return { status: 1, msg: '保存成功' }
  },
}
