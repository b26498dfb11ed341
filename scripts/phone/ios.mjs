import { copyFileSync } from 'node:fs'
import { change } from './android.mjs'
import { allOf, mergedOf } from './needs.mjs'

const portrait = ['UIInterfaceOrientationPortrait']
const sources = ['MainViewController.swift', 'AlipayPlugin.swift']

/** Puts everything into the new project that the app needs there. */
export async function finishIos({ ios }, { appId, appName, shop, plugins }) {
  const target = ios.getAppTargetName()
  const { appId: wechatId } = plugins.CapacitorWechat
  await ios.updateInfoPlist(
    target,
    null,
    {
      CFBundleDisplayName: appName,
      CFBundleDevelopmentRegion: 'zh_CN',
      UIUserInterfaceStyle: 'Light',
      UIRequiresFullScreen: true,
      UISupportedInterfaceOrientations: portrait,
      'UISupportedInterfaceOrientations~ipad': portrait,
      LSApplicationQueriesSchemes: allOf('schemes'),
      // The ways back from WeChat and from Alipay, and the app's own.
      CFBundleURLTypes: [
        ['weixin', wechatId],
        ['alipay', `${appId}.alipay`],
        ['app', appId],
      ].map(([name, scheme]) => ({
        CFBundleTypeRole: 'Editor',
        CFBundleURLName: name,
        CFBundleURLSchemes: [scheme],
      })),
      ITSAppUsesNonExemptEncryption: false,
      ...mergedOf('asks'),
    },
    { replace: true },
  )
  await ios.addEntitlements(target, null, {
    'com.apple.developer.associated-domains': [`applinks:${new URL(shop.siteroot).hostname}`],
    ...mergedOf('entitlements'),
  })
  await ios.setVersion(target, null, shop.version)
  await ios.setBuild(target, null, Number(shop.build))
  if (shop.appleTeam) ios.setBuildProperty(target, null, 'DEVELOPMENT_TEAM', shop.appleTeam)

  for (const file of sources) {
    copyFileSync(new URL(`templates/${file}`, import.meta.url), `ios/App/App/${file}`)
    await ios.addFile(`App/${file}`)
  }
  change('ios/App/App/SceneDelegate.swift', 'CAPBridgeViewController()', 'MainViewController()')
}
