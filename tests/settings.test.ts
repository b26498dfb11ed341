/*
 * Taps the switch for messages about money twice: the refused attempt has to leave it off, ready
 * for the same tap, and the second one turns it on.
 */
import { it } from 'vitest'
import { Customer } from './customer'

it('switches messages about money on once the member has agreed and the server keeps it', async () => {
  const customer = await Customer.enter('/pagesExt/my/set', { member: true })
  const notices = (checked: boolean) => customer.front.getByRole('switch', { name: '短信通知', checked })
  await customer.next('ApiMy/setFinanceNoticeSwitch', 'refused')
  await notices(false).tap()
  await customer.confirm()
  await customer.sees('暂时不行')
  await notices(false).tap()
  await customer.confirm()
  await notices(true).waitFor()
})
