/*
 * Reads the operator's settings and checks them against a table that pairs a test with the words
 * for what is wanted. Reading and checking are separate steps, so a file that parses can still
 * have faults. An empty list from the check means that the settings can be used.
 */
import { existsSync, readFileSync } from 'node:fs'

/** They can't be part of a Java package, as which Android takes the app id. */
const javaWords = [
  'abstract assert boolean break byte case catch char class const continue default do double else enum extends',
  'false final finally float for goto if implements import instanceof int interface long native new null package',
  'private protected public return short static strictfp super switch synchronized this throw throws transient true',
  'try void volatile while',
].flatMap((line) => line.split(' '))

/**
 * At least two parts are needed, so "shop" alone fails. The pattern ignores case but the list of
 * words doesn't: "com.new.shop" is refused, "com.New.shop" passes.
 */
const isAppId = (id) =>
  /^[a-z][a-z\d]*(\.[a-z][a-z\d]*)+$/i.test(id) && !id.split('.').some((word) => javaWords.includes(word))

const matches = (rule) => (value) => rule.test(value)

/** What the operator sets in capacitor.config.json, each with what both systems accept. */
const rules = {
  appId: [isAppId, 'such as "com.example.shop": letters and digits between the points, and no words of Java'],
  appName: [matches(/^[^\s\\/$@?][^\\/$\n]*$/), 'the name under the icon, without /, \\ and $'],
  'shop.siteroot': [
    matches(/^https:\/\/[^/\s]+$/),
    'the platform server, such as "https://shop.example.com"',
  ],
  'shop.uniacid': [matches(/^\d+$/), "the operator's id on the platform, a number"],
  'shop.version': [matches(/^\d+(\.\d+){1,2}$/), 'such as "1.0.0"'],
  'shop.build': [matches(/^[1-9]\d*$/), 'a whole number that grows with every upload to a store'],
  'shop.icon': [(file) => /\.svg$/.test(file) && existsSync(file), 'an SVG file that is there'],
  'shop.ground': [matches(/^#[\da-f]{6}$/i), 'the colour behind the icon, such as "#FF683B"'],
  'shop.wechat': [
    matches(/^(wx[\da-f]{16})?$/),
    'the app id that WeChat gave, such as "wx0123456789abcdef", or "" to do without WeChat',
  ],
  'shop.appleTeam': [
    matches(/^(\w{10})?$/),
    'the ten characters of the Apple developer team, or "" to choose it in Xcode',
  ],
  'shop.googleOnIphones': [
    matches(/^(\S+\.apps\.googleusercontent\.com)?$/),
    'the client id that Google gave for iPhones, or "" to offer its login on Android alone',
  ],
}

/**
 * Follows a dotted name, so "shop.build" gives settings.shop.build, or undefined if there is no
 * `shop`.
 */
const valueAt = (settings, name) => name.split('.').reduce((part, key) => part?.[key], settings)

/** What is missing or wrong, by name. */
export function faultsOf(settings) {
  // A missing value is tested as "", which only the rules that allow an empty text accept. Numbers
  // become text first: a build of 12 passes as "12", while 0 fails.
  return Object.entries(rules)
    .filter(([name, [isRight]]) => !isRight(String(valueAt(settings, name) ?? ''), settings))
    .map(([name, [, wanted]]) => `${name}: ${wanted}`)
}

/**
 * Throws if the file is missing or isn't JSON; the caller has to catch that.
 */
export const readSettings = () => JSON.parse(readFileSync('capacitor.config.json', 'utf8'))
