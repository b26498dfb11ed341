import { platform } from './device'
import { NotAvailable } from './not-available'
import { payInBrowser, type PaymentReport } from './payment'
import { untilBack } from './until-back'

/** The phone's shell brings a plugin of this shape around Alipay's own kit. */
interface AlipayPlugin {
  pay(options: { order: string }): Promise<{ resultStatus: string | number }>
}

const reports: Record<string, PaymentReport> = { 9000: 'paid', 6001: 'cancelled' }

/** Hands the order text of the server to Alipay. */
export async function payWithAlipay(order: string): Promise<PaymentReport> {
  if (platform() === 'web') return payInBrowser(new URLSearchParams(order).get('demo_page'))
  const { Capacitor, registerPlugin } = await import('@capacitor/core')
  if (!Capacitor.isPluginAvailable('Alipay')) throw new NotAvailable('App暂不支持支付宝支付')
  const paying = registerPlugin<AlipayPlugin>('Alipay')
    .pay({ order })
    .then(
      ({ resultStatus }) => reports[resultStatus] ?? 'unknown',
      (): PaymentReport => 'unknown',
    )
  return untilBack(paying, 'unknown')
}
