import { withdrawalOf } from './withdrawals'

export const withdraw = withdrawalOf('money', '余额提现')
