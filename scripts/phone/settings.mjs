import { existsSync, readFileSync } from 'node:fs'

/** What the operator sets in capacitor.config.json, each with what it must look like. */
const rules = {
  appId: [/^[a-z]\w*(\.[a-z]\w*)+$/i, 'such as "com.example.shop"'],
  appName: [/\S/, 'the name under the icon'],
  'shop.siteroot': [/^https:\/\/[^/\s]+$/, 'the platform server, such as "https://shop.example.com"'],
  'shop.uniacid': [/^\d+$/, "the operator's id on the platform, a number"],
  'shop.version': [/^\d+(\.\d+){1,2}$/, 'such as "1.0.0"'],
  'shop.build': [/^[1-9]\d*$/, 'a whole number that grows with every upload to a store'],
  'shop.icon': [/\.svg$/, 'an SVG file'],
  'shop.ground': [/^#[\da-f]{6}$/i, 'the colour behind the icon, such as "#FF683B"'],
  'shop.appleTeam': [
    /^(\w{10})?$/,
    'the ten characters of the Apple developer team, or "" to choose it in Xcode',
  ],
  'plugins.CapacitorWechat.appId': [
    /^wx[\da-f]{16}$/,
    'the app id that WeChat gave, such as "wx0123456789abcdef"',
  ],
  'plugins.CapacitorWechat.universalLink': [
    /^https:\/\/\S+\/$/,
    'an address that opens the app, ending with "/"',
  ],
}

const valueAt = (settings, name) => name.split('.').reduce((part, key) => part?.[key], settings)

/** What is missing or wrong, by name. */
export function faultsOf(settings) {
  const faults = Object.entries(rules)
    .filter(([name, [rule]]) => !rule.test(String(valueAt(settings, name) ?? ' ')))
    .map(([name, [, wanted]]) => `${name}: ${wanted}`)
  const { icon } = settings.shop ?? {}
  return typeof icon === 'string' && !existsSync(icon)
    ? [...faults, `shop.icon: ${icon} isn't there`]
    : faults
}

export const readSettings = () => JSON.parse(readFileSync('capacitor.config.json', 'utf8'))
