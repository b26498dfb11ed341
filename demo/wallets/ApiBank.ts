import { refuse, type Ask, type Endpoint } from '../ask'
import { answersOf } from '../records'
import { cards } from './cards'

export function banklist(ask: Ask) {
  return { status: 1, data: cards.of(ask).rows }
}

export function setdefault(ask: Ask) {
  const chosen = cards.of(ask).find(ask.data.bankid)
  for (const card of cards.of(ask).rows) card.isdefault = card === chosen ? 1 : 0
  return { status: 1 }
}

const { edit, del } = answersOf(cards, 'addressid')
export { del }

export const bankadd: Endpoint = {
  get: edit.get,
  post(ask) {
    const { id, bankname, bankcarduser, bankcardnum, area, address } = ask.data
    if (!bankname || !bankcarduser || !bankcardnum) refuse('请填写完整信息')
    const entered = { bankname, bankcarduser, bankcardnum, area, address }
    cards.of(ask).save(id, entered, { isdefault: cards.of(ask).rows.length ? 0 : 1 })
    return { status: 1, msg: '保存成功' }
  },
}
