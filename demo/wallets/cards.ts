/*
 * Bank cards kept per member; a nonzero `isdefault` marks the one offered for withdrawals.
 */
import { ofMember } from '../records'

interface BankCard {
  id: number
  bankname: string
  bankcarduser: string
  bankcardnum: string
  area?: string
  address?: string
  isdefault: number
}

export const cards = ofMember<BankCard>()
