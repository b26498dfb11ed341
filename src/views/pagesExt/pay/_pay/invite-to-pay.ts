import { shareLink, webLink } from '@/app/share'

/** Asks a friend through WeChat to pay this. */
export function inviteToPay(payorderid: number | string) {
  return shareLink({
    title: '您的好友向您发出了代付请求',
    summary: '您有一份好友代付待查收，请尽快处理~',
    picture: '',
    link: webLink(`/pagesExt/pay/daifu?scene=id_${payorderid}`),
  })
}
