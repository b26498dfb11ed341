import { NotAvailable } from './not-available'

interface RewardedAd {
  /** Shows the video; true when it was watched to its end. */
  show(): Promise<boolean>
}

/** Loads a rewarded video. The app is built without an advertising service, so there is none to show. */
export async function loadRewardedAd(_unitId: string): Promise<RewardedAd> {
  throw new NotAvailable('当前版本暂不支持观看视频')
}
