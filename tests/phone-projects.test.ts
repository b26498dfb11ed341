/*
 * Drives the script that generates the Android and iOS projects and checks its inputs and its
 * output. The lighter tests compare the table of needs with the modules in src/phone and spoil
 * settings one at a time. The long one runs the script three times in a temporary directory, and
 * each run builds on the files the previous one left. Paths are relative to the working directory,
 * so the tests have to start at the project root.
 */
import { spawnSync } from 'node:child_process'
import {
  cpSync,
  mkdtempSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { expect, it } from 'vitest'
import { allOf, mergedOf, needs } from '../scripts/phone/needs.mjs'
import { faultsOf, readSettings, type Settings } from '../scripts/phone/settings.mjs'

// A module added to src/phone without an entry in needs fails here, and so does an entry whose
// module is gone. Both lists are sorted because their order means nothing.
it('every facility of the phone says what it needs of the systems', () => {
  const facilities = readdirSync('src/phone').filter((file) => !file.endsWith('.test.ts'))
  expect(Object.keys(needs).sort()).toEqual(facilities.map((file) => file.replace('.ts', '')).sort())
})

/** Those of a shop, whatever stands in the file by now. */
const shopSettings = (): Settings => ({
  ...readSettings(),
  appId: 'com.example.shop',
  appName: "Tom's Tea",
  shop: {
    siteroot: 'https://shop.example.com',
    uniacid: '1',
    version: '1.0.0',
    build: 1,
    icon: 'app-icon.svg',
    ground: '#FF683B',
    wechat: 'wx0123456789abcdef',
  },
})

// Each row pairs the expected setting name with a function that spoils it. The bare 'shop' fails
// because an application id needs at least two parts joined by a dot.
it.each<[string, (settings: Settings) => unknown]>([
  ['appId', (settings) => (settings.appId = 'shop')],
  // A word of Java, and what iPhones don't take.
  ['appId', (settings) => (settings.appId = 'com.new.shop')],
  ['appId', (settings) => (settings.appId = 'com.my_shop.app')],
  ['shop.siteroot', (settings) => delete settings.shop.siteroot],
])('names the setting that is missing or wrong: %s', (name, spoil) => {
  // Made afresh for each row: the shop object is a new literal every time, so the row that deletes
  // siteroot can't affect another.
  const settings = shopSettings()
  // Without this check a fault that was there from the start could pass for the one the row brings
  // in.
  expect(faultsOf(settings)).toEqual([])
  spoil(settings)
  // A fault begins with the setting's name and a colon, so only the part before the first colon is
  // compared.
  expect(faultsOf(settings).map((fault) => fault.split(':')[0])).toContain(name)
})

it(
  'makes projects for both systems that have all of it, and keeps what is added to them',
  { timeout: 240_000 },
  () => {
    const place = mkdtempSync(join(tmpdir(), 'phone-'))
    const read = (file: string) => readFileSync(join(place, file), 'utf8')
    const write = (file: string, text: string) => writeFileSync(join(place, file), text)
    const make = (...words: string[]) => {
      // The script's path is resolved against the project root, while cwd makes the script work in
      // the temporary directory.
      const { status, stdout } = spawnSync('node', [resolve('scripts/phone/make.mjs'), ...words, '--built'], {
        cwd: place,
        encoding: 'utf8',
      })
      return { status, said: stdout }
    }
    try {
      for (const file of ['package.json', 'app-icon.svg']) cpSync(file, join(place, file))
      // A link spares copying the packages. The cleanup at the end removes the link and leaves its
      // target alone.
      symlinkSync(resolve('node_modules'), join(place, 'node_modules'))
      mkdirSync(join(place, 'dist'))
      write('dist/index.html', '<html><head></head></html>')
      write('capacitor.config.json', JSON.stringify(shopSettings()))
      expect(make('android', 'ios')).toMatchObject({ status: 0 })

      const manifest = read('android/app/src/main/AndroidManifest.xml')
      for (const name of [
        ...allOf('permissions'),
        ...allOf('apps'),
        ...allOf('captures'),
        'wxapi.WXPayEntryActivity',
        'shop.example.com',
      ])
        expect(manifest).toContain(name)
      // An Android string resource needs a backslash before an apostrophe. The plist further down
      // carries the same name without one.
      expect(read('android/app/src/main/res/values/strings.xml')).toContain(">Tom\\'s Tea<")
      expect(read('android/app/build.gradle')).toContain('com.alipay.sdk')
      // Logins that are switched off stay so, whatever becomes of the packages.
      expect(read('android/gradle.properties')).toContain('socialLogin.facebook.include=false')
      // With the m flag, ^ matches at every line start, so an active line such as "    .package(…
      // facebook …)" would fail the test, while one that starts with // passes.
      expect(read('ios/App/SocialLogin/Package.swift')).not.toMatch(/^ *\.\w+\(.*facebook/m)
      const plist = read('ios/App/App/Info.plist')
      for (const [name, words] of Object.entries(mergedOf('asks')))
        expect(plist).toMatch(new RegExp(`<key>${name}</key>\\s*<string>${words}</string>`))
      for (const name of [...allOf('schemes'), 'wx0123456789abcdef', "Tom's Tea"])
        expect(plist).toContain(`<string>${name}</string>`)
      const project = read('ios/App/App.xcodeproj/project.pbxproj')
      for (const part of ['MainViewController.swift in Sources', 'PrivacyInfo.xcprivacy in Resources'])
        expect(project).toContain(part)

      // From here on the directory holds things the script didn't make. The second run has to
      // leave the key as it is and link the framework found under phone into the Xcode project.
      write('android/release.jks', 'the key')
      mkdirSync(join(place, 'phone/AlipaySDK.xcframework'), { recursive: true })
      write('phone/AlipaySDK.xcframework/Info.plist', '')
      expect(make('android', 'ios')).toMatchObject({ status: 0 })
      expect(read('android/release.jks')).toBe('the key')
      expect(read('ios/App/App.xcodeproj/project.pbxproj')).toContain('AlipaySDK.xcframework in Frameworks')

      // A generated file edited by hand stops the run: it ends with status 1, names the file on
      // stdout and leaves the edit in place.
      write('android/variables.gradle', 'changed by hand')
      expect(make('android')).toMatchObject({ status: 1, said: expect.stringContaining('variables.gradle') })
      expect(read('android/variables.gradle')).toBe('changed by hand')
    } finally {
      rmSync(place, { recursive: true })
    }
  },
)
