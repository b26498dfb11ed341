import { appendFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { allOf } from './needs.mjs'

const from = (text) => new URL(`templates/${text}`, import.meta.url)

/** The kit with which Alipay is called; WeChat's comes with its plugin. */
const alipayKit = 'com.alipay.sdk:alipaysdk-android:15.8.17@aar'
/** Older phones have no scanner. */
const oldestAndroid = 26

/** The app's own classes, and where they lie beside its main one. */
const classes = {
  MainActivity: '',
  FilmScreen: '',
  AlipayPlugin: '',
  CameraAccessPlugin: '',
  FileSenderPlugin: '',
  // WeChat looks for these two names.
  WXEntryActivity: 'wxapi/',
  WXPayEntryActivity: 'wxapi/',
}

/** Puts everything into the new project that the app needs there. */
export async function finishAndroid(project, { appId, shop, plugins }) {
  const { android } = project
  const manifest = android.getAndroidManifest()
  const add = (target, fragment) => manifest.injectFragment(target, fragment)

  for (const name of allOf('permissions'))
    add('manifest', `<uses-permission android:name="android.permission.${name}" />`)
  // A phone without them can still have the app.
  for (const name of allOf('features'))
    add('manifest', `<uses-feature android:name="android.hardware.${name}" android:required="false" />`)
  const calls = [
    ...allOf('apps').map((name) => `<package android:name="${name}" />`),
    ...allOf('calls').map(callEntry),
    ...allOf('captures').map(
      (name) => `<intent><action android:name="android.media.action.${name}" /></intent>`,
    ),
  ]
  add('manifest', `<queries>${calls.join('')}</queries>`)

  manifest.setAttrs('manifest/application', { 'android:allowBackup': 'false' })
  manifest.setAttrs('manifest/application/activity', { 'android:screenOrientation': 'portrait' })
  add('manifest/application/activity', linkEntry(shop.siteroot))
  for (const [name, folder] of Object.entries(classes))
    if (folder === 'wxapi/') add('manifest/application', answerEntry(name))
  // Codes are read without this kit, which would start with the app.
  manifest.setAttrs('manifest', { 'xmlns:tools': 'http://schemas.android.com/tools' })
  add(
    'manifest/application',
    '<provider android:name="com.google.mlkit.common.internal.MlKitInitProvider" tools:node="remove" />',
  )

  await android.setVersionName(shop.version)
  await android.setVersionCode(Number(shop.build))
  // It writes whole files: what is changed in their text comes after it.
  await project.commit()

  const sources = `android/app/src/main/java/${appId.replaceAll('.', '/')}`
  mkdirSync(`${sources}/wxapi`, { recursive: true })
  for (const [name, folder] of Object.entries(classes)) {
    const text = readFileSync(from(`${name}.java`), 'utf8')
    writeFileSync(`${sources}/${folder}${name}.java`, text.replaceAll('APP_ID', appId))
  }

  // The packages forget these switches when they are installed anew.
  for (const [name, isOn] of Object.entries(plugins.SocialLogin.providers))
    appendFileSync('android/gradle.properties', `\nsocialLogin.${name}.include=${isOn}`)
  change('android/variables.gradle', /minSdkVersion = \d+/, `minSdkVersion = ${oldestAndroid}`)
  change(
    'android/app/build.gradle',
    "implementation project(':capacitor-android')",
    `$&\n    implementation "${alipayKit}"`,
  )
  change('android/app/src/main/res/values/ic_launcher_background.xml', /#\w{6}/, shop.ground)
  const styles = 'android/app/src/main/res/values/styles.xml'
  // The pages keep their light colours when the phone is dark.
  change(styles, 'Theme.AppCompat.DayNight.NoActionBar', 'Theme.AppCompat.Light.NoActionBar')
  change(
    styles,
    '<item name="android:background">@null</item>',
    '$&\n        <item name="android:forceDarkAllowed" tools:targetApi="q">false</item>',
  )
  change(styles, '<resources>', '<resources xmlns:tools="http://schemas.android.com/tools">')
}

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
