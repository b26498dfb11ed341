/**
 * What each facility in src/phone needs of the systems: permissions and features of Android, the words with which
 * iPhones ask the member, and what may be called: other apps (`apps`, `schemes`) and addresses (`calls`).
 */
export const needs = {
  position: {
    permissions: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
    features: ['location.gps'],
    asks: {
      NSLocationWhenInUseUsageDescription: '用于展示附近的门店、计算距离和填写收货地址',
      NSLocationAlwaysAndWhenInUseUsageDescription: '用于展示附近的门店、计算距离和填写收货地址',
    },
  },
  scan: {
    permissions: ['CAMERA'],
    features: ['camera'],
    asks: { NSCameraUsageDescription: '用于扫描二维码，以及拍摄头像、评价和售后图片' },
  },
  files: {
    asks: {
      NSCameraUsageDescription: '用于扫描二维码，以及拍摄头像、评价和售后图片',
      NSMicrophoneUsageDescription: '用于拍摄视频时录制声音',
      NSPhotoLibraryUsageDescription: '用于从相册选择头像、评价和售后图片',
    },
  },
  contacts: {
    permissions: ['READ_CONTACTS', 'WRITE_CONTACTS'],
    asks: { NSContactsUsageDescription: '用于从通讯录选择收件人，以及保存名片上的联系人' },
  },
  wechat: { apps: ['com.tencent.mm'], schemes: ['weixin', 'weixinULAPI', 'weixinURLParamsAPI'] },
  alipay: { apps: ['com.eg.android.AlipayGphone'], schemes: ['alipay', 'alipays'] },
  outside: { calls: ['tel', 'geo', 'https'] },
  'social-login': { entitlements: { 'com.apple.developer.applesignin': ['Default'] } },

  // These get along with what every app may do.
  ...Object.fromEntries(
    [
      ...['app-events', 'clipboard', 'coordinates', 'device', 'http', 'keyboard', 'not-available'],
      ...['payment', 'permissions', 'rewarded-ad', 'socket', 'storage'],
    ].map((facility) => [facility, {}]),
  ),
}

/** All of one kind, each once. */
export function allOf(kind) {
  return [...new Set(Object.values(needs).flatMap((need) => need[kind] ?? []))]
}

/** The same of those with a value each. */
export function mergedOf(kind) {
  return Object.assign({}, ...Object.values(needs).map((need) => need[kind]))
}
