import { reactive } from 'vue'
import { guardOf, openAppSettings, type PermissionName } from '@/phone/permissions'
import { platform } from '@/phone/device'
import { confirm } from './dialogs'

const storage = {
  title: '存储空间/照片权限说明',
  text: '便于您使用该功能上传您的照片/图片/视频及用于更换头像、发布评论/分享、下载、与客服沟通等场景中读取和写入相册和文件内容。',
}
const phone = {
  title: '拨打/管理电话权限说明',
  text: '便于您使用该功能联系商家或者商家与您联系等场景',
}
const locationText = '便于您使用该功能获取当前位置用于展示距离等场景'

const explanations: Record<PermissionName, { title: string; text: string }> = {
  WRITE_EXTERNAL_STORAGE: storage,
  READ_EXTERNAL_STORAGE: storage,
  CALL_PHONE: phone,
  READ_PHONE_STATE: phone,
  CAMERA: {
    title: '摄像头权限说明',
    text: '便于您使用该功能摄像头进行拍摄图片作为用户头像及商品评价等场景',
  },
  ACCESS_FINE_LOCATION: { title: 'GPS接收定位信息权限说明', text: locationText },
  ACCESS_COARSE_LOCATION: { title: '用户经纬度信息权限说明', text: locationText },
}

/** Says why, in a banner above the page, while the system's own question is open. */
export const androidPrivacy = reactive({
  banner: undefined as { title: string; text: string } | undefined,
  /** Permissions whose banner has done its work in this run: granted, or refused for good. */
  settled: {} as Partial<Record<PermissionName, boolean>>,
})

/** 1 granted, 0 refused this time, -1 refused for good. */
export async function requestPermissions(name: PermissionName): Promise<1 | 0 | -1> {
  const guard = guardOf(name)
  if (platform() === 'android' && !androidPrivacy.settled[name] && (await guard.state()) === 'undetermined') {
    androidPrivacy.banner = explanations[name]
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
