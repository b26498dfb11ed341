import { refuse, type Ask, type Endpoint } from '../ask'
import { cards } from './cards'

export function banklist(ask: Ask) {
  return { status: 1, data: cards.of(ask).rows }
}

export function setdefault(ask: Ask) {
  const chosen = cards.of(ask).find(ask.data.bankid)
  for (const card of cards.of(ask).rows) card.isdefault = card === chosen ? 1 : 0
  return { status: 1 }
}

export function del(ask: Ask) {
  cards.of(ask).remove(ask.data.addressid)
  return { status: 1, msg: '删除成功' }
}

export const bankadd: Endpoint = {
  get: (ask) => ({ status: 1, data: ask.data.id ? cards.of(ask).find(ask.data.id) : {} }),
  post(ask) {
    const { id, bankname, bankcarduser, bankcardnum, area, address } = ask.data
    if (!bankname || !bankcarduser || !bankcardnum) refuse('请填写完整信息')
    const entered = { bankname, bankcarduser, bankcardnum, area, address }
    if (id) cards.of(ask).change(id, entered)
    else cards.of(ask).add({ ...entered, isdefault: cards.of(ask).rows.length ? 0 : 1 })
    return { status: 1, msg: '保存成功' }
  },
}
