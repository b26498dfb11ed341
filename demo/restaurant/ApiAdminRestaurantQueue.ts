/*
 * Serves the queue desk, where a number is drawn without a member, hence the empty contact fields.
 */
import type { Ask, Endpoint } from '../ask'
import { draw, queueOf, skip, tickets } from './queue'

export const quhao: Endpoint = {
  get: (ask) => ({ ...queueOf(ask), linkman: '', tel: '' }),
  post: (ask) => draw(ask),
}

/** Nobody has come to the table. */
export function guohao({ data }: Ask) {
  skip(tickets.find(data.id, '号码不存在'))
  return { status: 1, msg: '已过号' }
}
