import { App } from '@/app'
import { webLink } from '@/app/share'
import { NotAvailable } from '@/phone/not-available'
import { shareToWechat } from '@/phone/wechat'

/** Asks a friend through WeChat to pay this. */
export async function inviteToPay(payorderid: number | string) {
  const place = await App.chooseItem(['发送给微信好友', '分享到微信朋友圈'])
  if (place === undefined) return
  try {
    await shareToWechat(place === 0 ? 'chat' : 'moments', {
      title: '您的好友向您发出了代付请求',
      summary: '您有一份好友代付待查收，请尽快处理~',
      picture: '',
      link: webLink(`/pagesExt/pay/daifu?scene=id_${payorderid}`),
    })
  } catch (failure) {
    if (!(failure instanceof NotAvailable)) throw failure
    App.error(failure.message)
  }
}
