import { reactive } from 'vue'
import { guardOf, openAppSettings, type PermissionName } from '@/phone/permissions'
import { platform } from '@/phone/device'
import { confirm } from './dialogs'

export const androidPrivacy = reactive({
  /** What the system is asking for: a banner above the page says why. */
  banner: undefined as PermissionName | undefined,
  /** Permissions whose banner has done its work in this run: granted, or refused for good. */
  settled: {} as Partial<Record<PermissionName, boolean>>,
})

/** 1 granted, 0 refused this time, -1 refused for good. */
export async function requestPermissions(name: PermissionName): Promise<1 | 0 | -1> {
  const guard = guardOf(name)
  if (platform() === 'android' && !androidPrivacy.settled[name] && (await guard.state()) === 'undetermined') {
    androidPrivacy.banner = name
  }
  const state = await guard.ask().finally(() => (androidPrivacy.banner = undefined))
  androidPrivacy.settled[name] = state === 'granted' || state === 'refused for good'
  if (state === 'granted') return 1
  if (state !== 'refused for good') return 0
  offerSettings()
  return -1
}

/** What has been refused for good can be allowed nowhere else. */
export function offerSettings() {
  confirm('操作权限已被拒绝，请手动前往设置', { title: '提示', ok: '立即设置' }).then(
    (yes) => void (yes && openAppSettings()),
  )
}
