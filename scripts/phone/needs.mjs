/**
 * What each facility in src/phone needs of the systems: permissions and features of Android, the words with which
 * iPhones ask the member, what may be called: other apps (`apps`, `schemes`), addresses (`calls`) and the camera
 * (`captures`), and what it tells the operator of the member (`collects`, by Apple's names).
 */
export const needs = {
  position: {
    permissions: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
    features: ['location.gps'],
    asks: {
      NSLocationWhenInUseUsageDescription: '用于展示附近的门店、计算距离和填写收货地址',
      NSLocationAlwaysAndWhenInUseUsageDescription: '用于展示附近的门店、计算距离和填写收货地址',
    },
    collects: ['PreciseLocation'],
  },
  scan: {
    permissions: ['CAMERA'],
    features: ['camera'],
    asks: { NSCameraUsageDescription: '用于扫描二维码，以及拍摄头像、评价和售后图片' },
  },
  files: {
    captures: ['IMAGE_CAPTURE', 'VIDEO_CAPTURE'],
    asks: {
      NSCameraUsageDescription: '用于扫描二维码，以及拍摄头像、评价和售后图片',
      NSMicrophoneUsageDescription: '用于拍摄视频时录制声音',
      NSPhotoLibraryUsageDescription: '用于从相册选择头像、评价和售后图片',
    },
    collects: ['PhotosorVideos'],
  },
  album: {
    asks: {
      NSPhotoLibraryUsageDescription: '用于从相册选择头像、评价和售后图片',
      NSPhotoLibraryAddUsageDescription: '用于将图片和视频保存到相册',
    },
  },
  contacts: {
    permissions: ['READ_CONTACTS', 'WRITE_CONTACTS'],
    asks: { NSContactsUsageDescription: '用于从通讯录选择收件人，以及保存名片上的联系人' },
    collects: ['Contacts'],
  },
  wechat: { apps: ['com.tencent.mm'], schemes: ['weixin', 'weixinULAPI', 'weixinURLParamsAPI'] },
  alipay: { apps: ['com.eg.android.AlipayGphone'], schemes: ['alipay', 'alipays'] },
  outside: { calls: ['tel', 'geo', 'https'] },
  'social-login': {
    entitlements: { 'com.apple.developer.applesignin': ['Default'] },
    collects: ['EmailAddress'],
  },
  payment: { collects: ['PurchaseHistory'] },
  // Through it goes what members write into forms, orders and chats.
  http: {
    collects: [
      ...['Name', 'PhoneNumber', 'PhysicalAddress', 'UserID', 'CustomerSupport', 'OtherUserContent'],
      // Bank cards, health assessments, which goods were looked at, and the numbers of identity cards.
      ...['PaymentInfo', 'Health', 'ProductInteraction', 'OtherDataTypes'],
    ],
  },

  // These get along with what every app may do.
  ...Object.fromEntries(
    [
      ...['app-events', 'clipboard', 'coordinates', 'device', 'file-sender', 'keyboard', 'not-available'],
      ...['permissions', 'rewarded-ad', 'socket', 'storage', 'until-back'],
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
