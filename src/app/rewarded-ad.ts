import { loadRewardedAd } from '@/phone/rewarded-ad'
import { alert, showLoading, success } from './dialogs'
import { goto } from './navigation'
import { post } from './request'

/** Shows the operator's rewarded video; who watches it to its end gets what the server gives for it. */
export async function watchRewardedAd(hid: string) {
  showLoading()
  const unit = await post<{ unitid?: string }>('ApiRewardVideoAd/getunitid', { hid })
  if (!unit) return
  if (Number(unit.status) === 0) {
    showLoading(false)
    return alert(unit.msg)
  }
  const ad = await loadRewardedAd(unit.unitid ?? '')
  showLoading(false)
  if (!(await ad.show())) return
  const reward = await post('ApiRewardVideoAd/givereward', { hid })
  if (!reward) return
  if (Number(reward.status) === 0) return alert(reward.msg)
  success(reward.msg)
  if (reward.url) await goto(reward.url, 'redirect')
}
