import { cents, filled, t } from '@/app'
import { askAmount } from './ask-amount'

interface MoveOptions {
  /** Where it is called otherwise than "佣金转余额". */
  title?: string
  /** Where it costs something: whether the member still means it. */
  agrees?: (money: string) => Promise<boolean>
}

/** Asks how much of `what`, of which the member has `owned`, goes into the balance. */
export function askMove(
  what: string,
  owned: unknown,
  { title = `${what}转${t('余额')}`, agrees }: MoveOptions = {},
) {
  return askAmount(title, async (money) => {
    return moveFault(money, what, owned) || (!!agrees && !(await agrees(money)))
  })
}

/** Why this much can't be moved. */
export function moveFault(money: string, what: string, owned: unknown): string {
  if (!(Number(money) > 0)) return '请输入转入金额'
  // Nobody knows what didn't come: the server tells.
  return filled`${owned}` && cents(money) > cents(owned) ? `可转入${what}不足` : ''
}
