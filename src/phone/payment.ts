import { NotAvailable } from './not-available'

/** What a payment app reports; without a clear word only the server knows. */
export type PaymentReport = 'paid' | 'cancelled' | 'unknown'

/**
 * A browser has no payment apps. The demo platform plays them on a page that its data name; it lies over the
 * app until it tells how the payment went, or the member goes back.
 */
export function payInBrowser(demoPage: string | null | undefined): Promise<PaymentReport> {
  if (!demoPage || new URL(demoPage, location.href).origin !== location.origin) {
    throw new NotAvailable('请在手机App中使用此支付方式')
  }
  const frame = document.createElement('iframe')
  frame.src = demoPage
  frame.title = '支付'
  frame.style.cssText = 'position:absolute;inset:0;z-index:3000;width:100%;height:100%;border:0'
  document.getElementById('app')!.append(frame)
  return new Promise((resolve) => {
    const hear = ({ source, data }: MessageEvent<{ payment?: PaymentReport }>) =>
      source === frame.contentWindow && data.payment && end(data.payment)
    const leave = () => end('unknown')
    const end = (report: PaymentReport) => {
      window.removeEventListener('message', hear)
      window.removeEventListener('popstate', leave)
      frame.remove()
      resolve(report)
    }
    window.addEventListener('message', hear)
    window.addEventListener('popstate', leave)
  })
}
