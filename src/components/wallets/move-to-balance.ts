import { cents, filled, t, type OpenPage } from '@/app'
import type { Trace } from '@/app/outcome'
import { askAmount } from './ask-amount'
import { toldByLog } from './fund-trace'

interface Move {
  /** What is moved, and how much of it there is. */
  what: string
  owned: unknown
  /** Where it is called otherwise than "佣金转余额". */
  title?: string
  /** Where it costs something: whether the member still means it. */
  agrees?: (money: string) => Promise<boolean>
  /** Tells what became of it, where it goes into somebody else's balance. */
  trace?: (amount: number) => Trace
}

/** Moves as much of a fund into the balance as the member says. */
export async function moveToBalance(
  page: OpenPage,
  endpoint: string,
  { what, owned, title = `${what}转${t('余额')}`, agrees, trace }: Move,
) {
  const money = await askAmount(title, async (money) => {
    return moveFault(money, what, owned) || (!!agrees && !(await agrees(money)))
  })
  if (!money) return
  const amount = Number(money)
  const told = trace ? { lost: trace(amount) } : toldByLog('money', amount)
  await page.act(endpoint, { money }, { then: 'reload', ...told })
}

/** Why this much can't be moved. */
export function moveFault(money: string, what: string, owned: unknown): string {
  if (!(Number(money) > 0)) return '请输入转入金额'
  // Nobody knows what didn't come: the server tells.
  return filled`${owned}` && cents(money) > cents(owned) ? `可转入${what}不足` : ''
}
