import { cpSync, existsSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import plist from 'plist'
import { change } from './android.mjs'
import { allOf, mergedOf } from './needs.mjs'

const portrait = ['UIInterfaceOrientationPortrait']

/** Alipay's kit can't be fetched by Xcode. Without it the app offers the other ways to pay. */
const alipayKit = 'AlipaySDK.xcframework'

const from = (name) => fileURLToPath(new URL(`templates/${name}`, import.meta.url))

/** Puts everything into the new project that the app needs there. */
export async function finishIos(project, { appId, appName, shop }) {
  const { ios } = project
  const target = ios.getAppTargetName()
  // The ways back from WeChat, Alipay and Google, and the app's own.
  const waysBack = { alipay: `${appId}.alipay`, app: appId }
  if (shop.wechat) waysBack.weixin = shop.wechat
  if (shop.googleOnIphones) waysBack.google = shop.googleOnIphones.split('.').reverse().join('.')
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
      CFBundleURLTypes: Object.entries(waysBack).map(([name, scheme]) => ({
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

  writeFileSync('ios/App/App/PrivacyInfo.xcprivacy', privacyInfo(allOf('collects')))
  addPart(ios, 'PrivacyInfo.xcprivacy', 'Resources', 'text.xml')
  const hasAlipay = existsSync(`phone/${alipayKit}`)
  if (hasAlipay) linkAlipay(ios, target)
  for (const name of ['MainViewController', 'FileSenderPlugin', ...(hasAlipay ? ['AlipayPlugin'] : [])]) {
    cpSync(from(`${name}.swift`), `ios/App/App/${name}.swift`)
    await ios.addFile(`App/${name}.swift`)
  }
  await project.commit()

  keepSocialLogin()
  change('ios/App/App.xcodeproj/project.pbxproj', / \w+ = undefined;/g, '')
  change(
    'ios/App/App/MainViewController.swift',
    'PLUGINS',
    `FileSenderPlugin()${hasAlipay ? ', AlipayPlugin()' : ''}`,
  )
  change('ios/App/App/SceneDelegate.swift', 'CAPBridgeViewController()', 'MainViewController()')
  change(
    'ios/App/App/SceneDelegate.swift',
    'SceneDelegateProxy.shared.scene(scene, continue: userActivity)',
    `// WeChat's plugin hears only of this that the member is back.
        NotificationCenter.default.post(
            name: Notification.Name("capacitorContinueUserActivity"), object: ["userActivity": userActivity])
        $&`,
  )
}

/** In its package the logins that are switched off come back when the packages are installed anew. */
function keepSocialLogin() {
  const from = 'node_modules/@capgo/capacitor-social-login'
  for (const part of ['Package.swift', 'ios'])
    cpSync(`${from}/${part}`, `ios/App/SocialLogin/${part}`, { recursive: true })
  change('ios/App/CapApp-SPM/Package.swift', /"[^"]+\/capacitor-social-login"/, '"../SocialLogin"')
}

/** As if it had been dragged into the project in Xcode. */
function linkAlipay(ios, target) {
  cpSync(`phone/${alipayKit}`, `ios/App/App/${alipayKit}`, { recursive: true })
  addPart(ios, alipayKit, 'Frameworks', 'wrapper.xcframework')
  const pictures = alipayKit.replace('xcframework', 'bundle')
  if (existsSync(`phone/${pictures}`)) {
    cpSync(`phone/${pictures}`, `ios/App/App/${pictures}`, { recursive: true })
    addPart(ios, pictures, 'Resources', 'wrapper.plug-in')
  }
  cpSync(from('Bridging-Header.h'), 'ios/App/App/Bridging-Header.h')
  ios.setBuildProperty(target, null, 'SWIFT_OBJC_BRIDGING_HEADER', 'App/Bridging-Header.h')
  const frameworks = ['CoreMotion', 'CoreTelephony', 'SystemConfiguration', 'WebKit']
  const links = frameworks.map((name) => `-framework ${name}`).join(' ')
  ios.setBuildProperty(target, null, 'OTHER_LDFLAGS', `$(inherited) -ObjC -lc++ -lz ${links}`)
}

/** Adds what isn't compiled: it is linked ("Frameworks") or copied into the app ("Resources"). */
function addPart(ios, name, phase, type) {
  const project = ios.getPbxProject()
  const file = project.addFile(name, project.findPBXGroupKey({ path: 'App' }), { lastKnownFileType: type })
  file.uuid = project.generateUuid()
  file.group = phase
  file.target = ios.getAppTarget().id
  project.addToPbxBuildFileSection(file)
  project[`addToPbx${phase}BuildPhase`](file)
}

/** What Apple wants to know of every app: which of the member's data it sends, and what for. */
const privacyInfo = (collected) =>
  plist.build({
    NSPrivacyTracking: false,
    NSPrivacyTrackingDomains: [],
    NSPrivacyCollectedDataTypes: collected.map((name) => ({
      NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${name}`,
      NSPrivacyCollectedDataTypeLinked: true,
      NSPrivacyCollectedDataTypeTracking: false,
      NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeAppFunctionality'],
    })),
    // The shell and its plugins keep settings of their own.
    NSPrivacyAccessedAPITypes: [
      {
        NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
        NSPrivacyAccessedAPITypeReasons: ['CA92.1'],
      },
    ],
  })
