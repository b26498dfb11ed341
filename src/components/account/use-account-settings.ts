import { shallowRef } from 'vue'
import { App, isEmpty, isOn, isRefused, refuseLoad, usePage, type Answer } from '@/app'
import type { Options } from '@/app/links'
import { signInWays, type SignInWay } from '@/app/sign-in-ways'
import type { Agreement } from '@/components/forms/agreement/use-agreement'
import type { AccountSettings } from '@/records/account'

/** Loads a page of login or registration: the operator's settings and the ways in that this phone has. */
export function useAccountSettings<T extends AccountSettings>(
  endpoint: string,
  keys: (opt: Options) => object,
) {
  const settings = shallowRef<Answer<T>>()
  const ways = shallowRef<SignInWay[]>([])
  const page = usePage(async () => {
    const answer = await App.get<T>(endpoint, keys(page.opt))
    if (!answer) return
    if (isRefused(answer)) return refuseLoad(page, answer)
    ways.value = await signInWays(answer)
    // Nobody who brought the member comes as an empty list.
    settings.value = isEmpty(answer.parent) ? { ...answer, parent: undefined } : answer
    await page.loaded()
  })
  return { page, settings, ways }
}

/** What the operator wants a visitor to agree to. */
export function agreementsOf(settings: AccountSettings = {}): Agreement[] {
  if (!isOn(settings.xystatus)) return []
  const { xyname = '', xycontent = '', xyname2, xycontent2 = '' } = settings
  const first = { name: xyname, content: xycontent }
  return xyname2 ? [first, { name: xyname2, content: xycontent2 }] : [first]
}
