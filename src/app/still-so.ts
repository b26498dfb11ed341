import { globalData } from './global-data'
import type { OpenPage } from './open-page'
import { post } from './request'
import { isSet } from './values'

/**
 * As `confirm` of what a second time takes back, such as a favourite or a like: a guest logs in first, and may turn out
 * to have done it already. Then `state` has changed, and nothing is sent; nor where a load replaces the record that told
 * it, as in lists: there the member taps again if they still want to.
 */
export async function stillSo(page: OpenPage, state?: () => unknown): Promise<boolean> {
  if (isSet(globalData.mid)) return true
  const seen = isSet(state?.())
  await post('ApiMy/getmemberinfo')
  if (!isSet(globalData.mid)) return false
  await page.getdata()
  return !!state && isSet(state()) === seen
}
