/*
 * Gives staff the handlers of `workOf`, bound to their own purse.
 */
import { workOf } from './work'

export const { dating, orderlist, updatemylocation, qiangdan, setst, withdraw, moneylog } = workOf('staff')
