import { t } from '@/app/text'
import type { OpenPage } from '@/app/open-page'
import { toNumber } from '@/app/values'
import type { CouponRecord } from '@/records/coupon'

/** Takes a coupon for the member: buys it, exchanges it for points, or just claims it. */
export function takeCoupon(page: OpenPage, { id, price, score }: CouponRecord, then: () => void) {
  if (toNumber(price) > 0) {
    return page.act<{ payorderid?: number }>(
      'ApiCoupon/buycoupon',
      { id },
      {
        quiet: true,
        then: ({ payorderid }) => page.goto(`/pagesExt/pay/pay?id=${payorderid}`),
      },
    )
  }
  const points = parseInt(String(score)) || 0
  const exchange = { confirm: `确定要消耗${points}${t('积分')}兑换吗?`, waiting: '兑换中', then }
  return page.act('ApiCoupon/getcoupon', { id }, points > 0 ? exchange : { waiting: '领取中', then })
}
