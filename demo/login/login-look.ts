/*
 * Supplies the look and the legal texts that the login, registration and password pages spread
 * into their answers, where later fields may replace these.
 */
import type { Fields } from '../ask'

const paragraphs = [
  '欢迎来到小满生活。注册和登录前，请您完整阅读以下条款。',
  '账号属于您本人，请妥善保管密码和短信验证码，不要告诉他人。',
  '您在本店下单、付款、售后所产生的记录，会保存在您的账号下，您随时可以查看或申请删除。',
  '我们只在完成订单所必需时，把收货信息交给商家和配送方。',
  '如条款有更新，我们会在您下次登录时再次征得同意。',
]
/**
 * Numbers the paragraphs from 1. Both agreements show this same text under their own headings.
 */
const text = paragraphs.map((paragraph, place) => `<p>${place + 1}. ${paragraph}</p>`).join('')

/** What the account pages have in common. */
export function accountLook(): Fields {
  return {
    loginset_data: { bgtype: 1, bgcolor: '#fdf6f1', btntype: 1, xytipword: '我已阅读并同意' },
    xystatus: 1,
    xyname: '《用户服务协议》',
    xycontent: `<h3>用户服务协议</h3>${text}`,
    xyname2: '《隐私政策》',
    xycontent2: `<h3>隐私政策</h3>${text}`,
    logo: '/upload/logo-home.svg',
    name: '小满生活',
    platform: 'app',
  }
}
