/*
 * Turns a cashier record into the list of ways to pay that the page can show. An order that costs
 * points and no money gets a single entry and skips the rest. Otherwise waysOf lays out candidates
 * in a fixed order, each with a flag worked out from the record's switches, then drops those whose
 * flag is false. What the member has, and what a way takes, travels along as ready-made notes.
 */
import { isOn, same, t, toList, toNumber, yuan } from '@/app'
import type { CashierRecord } from '@/records/pay-order'

/** One way of paying as the member sees it. */
export interface Way {
  typeid: string
  pic: string
  name: string
  /** What the member has of it, and what it takes. */
  notes: string[]
}

const purse = 'static/img/pay-money.png'
const wechat = 'static/img/withdraw-weixin.png'
const alipay = 'static/img/withdraw-alipay.png'

export function isPointsOnly({ payorder }: CashierRecord): boolean {
  // Both parts matter: money '0.00' with score 50 is points only, while money 5 with score 50, or
  // 0 with 0, is not.
  return toNumber(payorder.money) === 0 && toNumber(payorder.score) > 0
}

/** The ways on offer, in order. Beside 元宝, which pay a part, only money counts. */
export function waysOf(record: CashierRecord, besideYuanbao = false): Way[] {
  const { userinfo, moneypay } = record
  if (isPointsOnly(record)) {
    const notes = [`剩 余${t('积分')}${userinfo.score ?? 0}`]
    return [{ typeid: '1', pic: purse, name: t('积分') + '支付', notes }]
  }
  // A moneypay of 2 closes the online ways and leaves the balance; beside 元宝 that 2 no longer
  // closes them.
  const isOnline = besideYuanbao || !same(moneypay, 2)
  const wechatKinds = besideYuanbao ? [0, 1, 2, 3, 4] : [0, 1, 2, 3, 4, 6]
  const wechatKind = toNumber(record.wxpay_type)
  // Further channels count only while their switch is on, whatever the list holds.
  const channels = isOn(record.more_alipay) ? toList(record.more_alipay_data) : []

  // The first five places are fixed and whatever follows becomes notes. Two rows look alike but
  // differ in typeid; wechatKind is one number, so they can't both be offered.
  const ways: [isOffered: boolean, typeid: string, pic: string, name: string, ...notes: string[]][] = [
    [isOnline && isOn(record.wxpay) && wechatKinds.includes(wechatKind), '2', wechat, '微信支付'],
    [isOnline && isOn(record.wxpay) && wechatKind === 22, '22', wechat, '微信支付'],
    [isOnline && same(record.alipay, 2), '23', alipay, '支付宝支付'],
    [isOnline && isOn(record.alipay), '3', alipay, '支付宝支付'],
    ...channels.map(({ typeid, name }): [boolean, string, string, string] => [
      isOnline,
      String(typeid),
      alipay,
      name,
    ]),
    [isOnline && !besideYuanbao && isOn(record.paypal), '51', 'static/img/paypal.png', 'PayPal支付'],
    [isOnline && isOn(record.baidupay), '11', purse, '在线支付'],
    [isOnline && isOn(record.toutiaopay), '12', purse, '在线支付'],
    [
      isOnline && !besideYuanbao && isOn(record.overdraft_moneypay),
      '38',
      'static/img/overdraft_pay.png',
      t('信用额度'),
      `可用额度${userinfo.overdraft_money ?? 0}`,
    ],
    [
      isOn(moneypay) || (!besideYuanbao && same(moneypay, 2)),
      '1',
      purse,
      t('余额') + '支付',
      `可用余额￥${yuan(userinfo.money ?? 0)}`,
    ],
    [
      isOn(record.xiaofeipay),
      '71',
      purse,
      t('冻结佣金') + '支付',
      `可用余额￥${yuan(userinfo.xiaofei_money ?? 0)}`,
    ],
    [
      !besideYuanbao && isOn(record.yuanbaopay),
      'yuanbao',
      purse,
      t('元宝') + '支付',
      `可用${t('元宝')}${userinfo.yuanbao ?? 0}`,
      `需支付${record.yuanbao_msg ?? ''}`,
    ],
  ]
  // Filtering keeps the row order, so moving a row above moves it for the member.
  return ways
    .filter(([isOffered]) => isOffered)
    .map(([, typeid, pic, name, ...notes]) => ({ typeid, pic, name, notes }))
}
