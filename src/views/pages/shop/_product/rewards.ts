/*
 * Turns a product's answer into the lines that tell what buying, sharing or a higher level would
 * bring. `rewardsOf` lists the candidates in the order they are shown, each paired with a
 * condition that holds it back, and filters them at the end, so rows can be built from missing or
 * zero amounts.
 */
import { isOn, same, toNumber, yuan } from '@/app'
import type { ProductAnswer } from '@/records/product-page'
import type { Loose } from '@/records/loose'

/** What buyer or sharer gains: "分享好友购买预计可得佣金：" and "12.00元". */
interface Reward {
  lead: string
  gains: { amount?: Loose; unit?: string }[]
  /** The gain comes with a higher level. */
  levelup?: boolean
}

/** The rewards that are worth anything, in the operator's words. */
export function rewardsOf(answer: ProductAnswer, t: (word: string) => string): Reward[] {
  const { product, shopset = {}, custom = {}, showjiesheng } = answer
  // Three states matter: 0 lets the plain commission row through, a value that is on the row with
  // two levels, and undefined neither.
  const timesLimited = custom.commission_max_times_status
  const sharing = '分享好友购买预计可得'
  const rows: [unless: boolean, reward: Reward][] = [
    [
      // The bar that pays for sharing tells the commission itself.
      !same(timesLimited, 0) || !isOn(shopset.showcommission) || isOn(showjiesheng) || hasOwnWords(answer),
      {
        lead: `${sharing}${t('佣金')}：`,
        gains: [
          { amount: yuan(product.commission), unit: product.commission_desc },
          { amount: product.commissionScore, unit: product.commission_desc_score },
        ],
      },
    ],
    [
      !isOn(timesLimited),
      {
        lead: sharing,
        gains: [
          { amount: yuan(product.commission_total1), unit: `一级${t('佣金')}` },
          { amount: yuan(product.commission_total2), unit: `二级${t('佣金')}` },
        ],
      },
    ],
    [
      !isOn(custom.active_coin),
      { lead: `购买预计可得${t('激活币')}：`, gains: [{ amount: product.give_active_coin }] },
    ],
    [
      !isOn(custom.member_goldmoney_silvermoney),
      {
        lead: '下单购买预计可得',
        gains: [
          { amount: product.givesilvermoney, unit: t('银值') },
          { amount: product.givegoldmoney, unit: t('金值') },
        ],
      },
    ],
    [
      false,
      {
        lead: `下单被选奖励预计可得${t('佣金')}：`,
        gains: [{ amount: yuan(product.buyselect_commission), unit: '元' }],
      },
    ],
    [false, savings(product.nextlevelname, product.upsavemoney)],
    [false, savings(product.nextlevelname2, product.upsavemoney2)],
  ]
  // Gains are cut before rewards are counted by them: a commission of 1.95 without a score keeps
  // one gain, while 0.00 leaves none and takes its lead away too.
  return rows
    .filter(([unless]) => !unless)
    .map(([, reward]) => ({ ...reward, gains: reward.gains.filter(({ amount }) => toNumber(amount) > 0) }))
    .filter(({ gains }) => gains.length)
}

/**
 * Without a next level the amount is missing as well, and the filter on gains then removes the
 * sentence with its empty level name.
 */
const savings = (level = '', amount?: Loose): Reward => ({
  lead: `升级到 ${level} 预计可节省`,
  gains: [{ amount: yuan(amount), unit: '元' }],
  levelup: true,
})

/** The operator invites to share in words of its own, in place of the amounts. */
export function hasOwnWords({ shopset = {}, custom = {} }: ProductAnswer): boolean {
  // When all four hold, `rewardsOf` leaves out its first row, although the 0 and `showcommission`
  // alone would let it through.
  return (
    same(custom.commission_max_times_status, 0) &&
    isOn(custom.product_commission_desc) &&
    !!shopset.commission_desc &&
    isOn(shopset.showcommission)
  )
}
