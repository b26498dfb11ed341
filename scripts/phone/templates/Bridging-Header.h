// Alipay's kit is no module of its own.
#import <AlipaySDK/AlipaySDK.h>
