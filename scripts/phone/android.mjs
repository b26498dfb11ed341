import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { allOf } from './needs.mjs'

const from = (text) => new URL(`templates/${text}`, import.meta.url)

/** The kit with which Alipay is called; WeChat's comes with its plugin. */
const alipayKit = 'com.alipay.sdk:alipaysdk-android:15.8.17@aar'
/** Older phones have no scanner. */
const oldestAndroid = 26

/** Puts everything into the new project that the app needs there. */
export async function finishAndroid({ android }, { appId, appName, shop }) {
  const manifest = android.getAndroidManifest()
  const add = (target, fragment) => manifest.injectFragment(target, fragment)

  for (const name of allOf('permissions'))
    add('manifest', `<uses-permission android:name="android.permission.${name}" />`)
  // A phone without them can still have the app.
  for (const name of allOf('features'))
    add('manifest', `<uses-feature android:name="android.hardware.${name}" android:required="false" />`)
  add(
    'manifest',
    `<queries>${allOf('apps').map(appEntry).join('')}${allOf('calls').map(callEntry).join('')}</queries>`,
  )

  manifest.setAttrs('manifest/application', { 'android:allowBackup': 'false' })
  manifest.setAttrs('manifest/application/activity', { 'android:screenOrientation': 'portrait' })
  add('manifest/application/activity', linkEntry(shop.siteroot))
  // WeChat looks for these two names.
  for (const name of ['WXEntryActivity', 'WXPayEntryActivity']) add('manifest/application', answerEntry(name))

  await android.setVersionName(shop.version)
  await android.setVersionCode(Number(shop.build))
  await android.setAppName(appName)

  const sources = `android/app/src/main/java/${appId.replaceAll('.', '/')}`
  mkdirSync(`${sources}/wxapi`, { recursive: true })
  for (const [template, file] of [
    ['MainActivity.java', 'MainActivity.java'],
    ['AlipayPlugin.java', 'AlipayPlugin.java'],
    ['WXEntryActivity.java', 'wxapi/WXEntryActivity.java'],
    ['WXPayEntryActivity.java', 'wxapi/WXPayEntryActivity.java'],
  ]) {
    const text = readFileSync(from(template), 'utf8')
    writeFileSync(`${sources}/${file}`, text.replaceAll('APP_ID', appId))
  }

  change('android/variables.gradle', /minSdkVersion = \d+/, `minSdkVersion = ${oldestAndroid}`)
  change(
    'android/app/build.gradle',
    "implementation project(':capacitor-android')",
    `$&\n    implementation "${alipayKit}"`,
  )
  // The pages keep their light colours when the phone is dark.
  change(
    'android/app/src/main/res/values/styles.xml',
    'Theme.AppCompat.DayNight.NoActionBar',
    'Theme.AppCompat.Light.NoActionBar',
  )
  change(
    'android/app/src/main/res/values/styles.xml',
    '<item name="android:background">@null</item>',
    '$&\n        <item name="android:forceDarkAllowed" tools:targetApi="q">false</item>',
  )
  change(
    'android/app/src/main/res/values/styles.xml',
    '<resources>',
    '<resources xmlns:tools="http://schemas.android.com/tools">',
  )
}

const appEntry = (name) => `<package android:name="${name}" />`

const callEntry = (scheme) =>
  `<intent><action android:name="android.intent.action.${scheme === 'tel' ? 'DIAL' : 'VIEW'}" /><data android:scheme="${scheme}" /></intent>`

/** Links of the shop that the app opens in place of the browser. */
const linkEntry = (siteroot) => `<intent-filter android:autoVerify="true">
  <action android:name="android.intent.action.VIEW" />
  <category android:name="android.intent.category.DEFAULT" />
  <category android:name="android.intent.category.BROWSABLE" />
  <data android:scheme="https" android:host="${new URL(siteroot).hostname}" android:pathPrefix="/h5/" />
</intent-filter>`

const answerEntry = (name) => `<activity android:name=".wxapi.${name}" android:exported="true"
  android:label="@string/app_name" android:launchMode="singleTask"
  android:taskAffinity="\${applicationId}" android:theme="@android:style/Theme.Translucent.NoTitleBar" />`

/** A template that has changed must not be passed over. */
export function change(file, found, put) {
  const text = readFileSync(file, 'utf8')
  const changed = text.replace(found, put)
  if (changed === text) throw new Error(`${file} has no ${found}`)
  writeFileSync(file, changed)
}
