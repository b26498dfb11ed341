import type { Fields } from '../ask'
import { pushToStaff } from '../socket'
import { isTheirs } from './staff'

/** A banner for all at work who look after this order. */
export const tellStaff = (order: Fields, title: string, desc = '', tourl = '') =>
  pushToStaff((staff) => staff.rights.includes('order') && isTheirs(staff, order), 'notice', {
    title,
    desc,
    tourl,
  })
