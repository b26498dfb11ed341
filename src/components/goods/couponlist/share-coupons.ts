import { t } from '@/app'
import { globalData } from '@/app/global-data'
import { shareLink, webLink } from '@/app/share'
import type { CouponRecord, OwnCoupon } from '@/records/coupon'

const copied = '复制成功,快去分享吧！'
const handsOver = () => `好友领取后，${t('优惠券')}归好友所有`

/** Shares a coupon: a record of the member's own is handed over, else the friend is shown what is on offer. */
export function shareCoupon({ id, name }: CouponRecord, record?: OwnCoupon) {
  const scene = `id_${id}-pid_${globalData.mid}-rid_${record?.id ?? ''}`
  const shared = {
    title: '送你一张优惠券，点击领取',
    summary: name,
    picture: globalData.initdata.logo ?? '',
    link: webLink(`/pages/coupon/coupondetail?scene=${scene}`),
  }
  return shareLink(shared, undefined, { copied, note: record && handsOver() })
}

/** Hands over several of the member's coupons by one link. */
export function giveCoupons(rids: (number | string)[]) {
  const shared = {
    title: `送你${rids.length}张${t('优惠券')}`,
    summary: '点击前往查看领取',
    picture: globalData.initdata.logo ?? '',
    link: webLink(`/pages/coupon/coupongive?scene=rids_${rids.join(',')}-pid_${globalData.mid}`),
  }
  return shareLink(shared, undefined, { copied, note: handsOver() })
}
