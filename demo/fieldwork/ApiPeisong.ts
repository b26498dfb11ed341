/*
 * Exposes what `workOf` builds for riders, their purse included.
 */
import { workOf } from './work'

const work = workOf('riders')
export const { dating, orderlist, orderdetail, updatemylocation, qiangdan, setst } = work
export const { my, setpsst, withdraw, moneylog, setinfo } = work
