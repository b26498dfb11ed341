import { App, cashierLink, isOn, isRefused, since, t, toNumber, yuan, type OpenPage } from '@/app'
import type { CouponRecord } from '@/records/coupon'

type Way = '购买' | '兑换' | '领取'

/** How a coupon is had. Tokens go before money, and money before points. */
export function wayToTake({ use_tongzheng, price, score }: CouponRecord): Way {
  if (isOn(use_tongzheng)) return '兑换'
  if (toNumber(price) > 0) return '购买'
  return toNumber(score) > 0 ? '兑换' : '领取'
}

/** Why a coupon can't be had: the member has as many as allowed, or there are none left. */
export function whyNot({ perlimit, haveget, stock }: CouponRecord): string | undefined {
  if (toNumber(perlimit) > 0 && toNumber(haveget) >= toNumber(perlimit)) return '已领取'
  return stock !== undefined && toNumber(stock) <= 0 ? '已抢光了' : undefined
}

/** What a coupon takes from the member, in words; nothing where it is free. */
export function costOf(coupon: CouponRecord): string | undefined {
  const { use_tongzheng, tongzheng, price, score } = coupon
  if (wayToTake(coupon) === '购买') return `￥${yuan(price)}`
  const [count, word] = isOn(use_tongzheng) ? [tongzheng, t('通证')] : [score, t('积分')]
  return toNumber(count) > 0 ? `${toNumber(count)}${word}` : undefined
}

/** Takes a coupon for the member: buys it, exchanges it for points or tokens, or just claims it. */
export function takeCoupon(page: OpenPage, coupon: CouponRecord, then: () => void) {
  const { id } = coupon
  if (wayToTake(coupon) === '购买') {
    return page.act(
      'ApiCoupon/buycoupon',
      { id },
      {
        quiet: true,
        // Nothing is bought before the cashier.
        lost: 'again',
        then: ({ payorderid }) => page.goto(cashierLink(payorderid)),
      },
    )
  }
  const look = async () => {
    const found = await App.get('ApiCoupon/coupondetail', { id })
    return found && { ...coupon, ...(isRefused(found) ? undefined : found.coupon) }
  }
  let now: CouponRecord | undefined
  return page.act(
    'ApiCoupon/getcoupon',
    { id },
    {
      // It may cost more than when it was shown: the member agrees to what it takes now.
      async confirm() {
        now = await App.showLoading(look)
        const cost = now && costOf(now)
        return !!now && (!cost || App.confirm(`确定要消耗${cost}兑换吗?`))
      },
      waiting: `${wayToTake(coupon)}中`,
      then,
      // Whether the member has one more than before.
      lost: since(
        look,
        (now, before) => toNumber(now.haveget) > toNumber(before.haveget) && taken,
        () => now,
      ),
    },
  )
}

const taken = { status: 1, msg: '已放入您的账户' }
