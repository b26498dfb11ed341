/*
 * Serves the member centre and the two things that may wait there, a level upgrade and a packet.
 * What is shown depends on `isAwaited`; `agreeUplv` answers the upgrade by adding the member to
 * `news.upgrade`, after which `getUpAgree` no longer offers it.
 */
import { memberOf, type Answer, type AnswerOf, type Ask } from '../ask'
import { qrPicture } from '../drawings/qr'
import { levelOf } from './levels'
import { isAwaited, news, packetMoney } from './member-news'
import { memberPage } from './member-page'

const agreement =
  '<h3>会员升级协议</h3>' +
  '<p>您的等级即将升为<b>银卡会员</b>，升级后可享九五折，并可随时在个人设置中退出。</p>' +
  '<p>会员折扣与满减同享，其他商家的商品以结算时为准。</p>'

/** The member centre; a guest sees it too. `id` 2 is a second one with everything that it can show. */
export function usercenter(ask: Ask): AnswerOf<'ApiMy/usercenter'> {
  const { data, session } = ask
  const { member } = session
  const second = Number(data.id) === 2
  // Built for guests too, with `log_id` undefined, but sent only while the packet is awaited,
  // which it never is for a guest.
  const packet = {
    show_hb: 1,
    hbmoney: packetMoney.toFixed(2),
    hbtext: '绿色积分红包，收下后折成积分',
    log_id: member?.id,
  }
  return {
    status: 1,
    pageinfo: { title: '我的', bgcolor: '#f5f6f8' },
    pagecontent: memberPage(ask, second),
    copyright: '小满生活 · 把日子过成喜欢的样子',
    copyright_link: '/pages/index/index',
    showthqrcode: second ? 1 : 0,
    thqrcode: member ? qrPicture(`/admin/hexiao/hexiao?mid=${member.id}`) : '',
    ...(isAwaited('packet', member) && { greenscore_hb: packet }),
  }
}

export function getUpAgree({ session: { member } }: Ask): AnswerOf<'ApiMy/getUpAgree'> {
  return {
    status: 1,
    data: isAwaited('upgrade', member) ? { uplv_agree: 1, agree_content: agreement } : { uplv_agree: 0 },
  }
}

export function agreeUplv(ask: Ask): Answer {
  const member = memberOf(ask)
  // Has to run before `news.upgrade.add`, which makes `isAwaited` false. A repeated call therefore
  // leaves the level alone.
  if (isAwaited('upgrade', member)) levelOf.of(member).levelid = 2
  news.upgrade.add(member)
  return { status: 1, msg: '升级成功' }
}
