import { execFileSync } from 'node:child_process'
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
import { faultsOf, readSettings } from '../scripts/phone/settings.mjs'

it('every facility of the phone says what it needs of the systems', () => {
  const facilities = readdirSync('src/phone').filter((file) => !file.endsWith('.test.ts'))
  expect(Object.keys(needs).sort()).toEqual(facilities.map((file) => file.replace('.ts', '')).sort())
})

it('names the settings that are missing or wrong', () => {
  const settings = readSettings()
  expect(faultsOf(settings)).toEqual([])
  const wrong = { ...settings, appId: 'shop', shop: { ...settings.shop, siteroot: undefined } }
  expect(faultsOf(wrong).map((fault) => fault.split(':')[0])).toEqual(['appId', 'shop.siteroot'])
})

it('makes projects for both systems that have all of it', () => {
  const place = mkdtempSync(join(tmpdir(), 'phone-'))
  try {
    for (const file of ['capacitor.config.json', 'package.json', 'app-icon.svg'])
      cpSync(file, join(place, file))
    symlinkSync(resolve('node_modules'), join(place, 'node_modules'))
    mkdirSync(join(place, 'dist'))
    writeFileSync(join(place, 'dist/index.html'), '<html><head></head></html>')
    const make = resolve('scripts/phone/make.mjs')
    execFileSync('node', [make, 'android', 'ios', '--built'], { cwd: place, stdio: 'pipe' })

    const manifest = readFileSync(join(place, 'android/app/src/main/AndroidManifest.xml'), 'utf8')
    for (const name of [
      ...allOf('permissions'),
      ...allOf('apps'),
      'wxapi.WXPayEntryActivity',
      'shop.example.com',
    ])
      expect(manifest).toContain(name)
    const plist = readFileSync(join(place, 'ios/App/App/Info.plist'), 'utf8')
    for (const [name, words] of Object.entries(mergedOf('asks')))
      expect(plist).toMatch(new RegExp(`<key>${name}</key>\\s*<string>${words}</string>`))
    for (const name of [...allOf('schemes'), 'wx0123456789abcdef'])
      expect(plist).toContain(`<string>${name}</string>`)
    const project = readFileSync(join(place, 'ios/App/App.xcodeproj/project.pbxproj'), 'utf8')
    expect(project).toContain('AlipayPlugin.swift in Sources')
  } finally {
    rmSync(place, { recursive: true })
  }
})
