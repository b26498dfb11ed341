// A letter wrong in an endpoint would show only once its page asks. The demo answers whatever the app asks for: what it
// doesn't know is misspelt.
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import ts from 'typescript'

/** Live platforms alone have these, but for the upload, which the demo takes in a way of its own. */
const others = [
  'ApiCoupon/getmembercardparam',
  'ApiImageupload/uploadImg',
  'ApiIndex/autoaddlogin',
  'ApiIndex/sendsmsurl',
  'ApiIndex/wxbaselogin',
  'ApiMpBind/mpbind',
  'ApiOrder/pingceOrder',
  'ApiPay/paypalRedirect',
  'ApiRewardVideoAd/getunitid',
  'ApiRewardVideoAd/givereward',
  'ApiShop/getDouyinProductId',
]

const named = [
  // 'ApiShop/cart', `ApiIndex/${provider}login` and `${module}/del`, but no time zone
  /(?<=["'`])(?!Asia)(?:\w{0,3}[A-Z]\w+|\$\{[^}]*odule\})\/(?:\w|\$\{\w+\})+(?=["'`])/g,
  // module: 'ApiShop'
  /(?<=["'`])Api\w+(?=["'`])/g,
  // crewEndpoint('riders', 'orderlist')
  /(?<=crewEndpoint\([^,]+, ')\w+/g,
]

const filesIn = (folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => join(folder, name))

/** What `demo/cart/ApiShop-cart.ts` exports are endpoints of the module ApiShop. */
function answered() {
  const files = filesIn('demo').filter((file) => /\bApi[^/\\]*\.ts$/.test(file))
  const program = ts.createProgram(files, { noLib: true, noResolve: true, types: [] })
  const checker = program.getTypeChecker()
  return files.flatMap((file) => {
    const [module] = /\bApi\w+/.exec(file)
    const exported = checker.getExportsOfModule(checker.getSymbolAtLocation(program.getSourceFile(file)))
    return exported.map(({ name }) => `${module}/${name}`)
  })
}

/** Whether an endpoint, or the part of one that is written out, is among those that are known. */
function isKnown(written, known) {
  const pattern = new RegExp(`\\b${written.replace(/\$\{.*?\}/g, '.*')}\\b`)
  return known.some((endpoint) => pattern.test(endpoint))
}

/** Every place in `folders` that names an endpoint which isn't known, with what to do about it. */
export function findUnknownEndpoints(folders = ['src', 'tests']) {
  const known = [...answered(), ...others]
  // Rules are tested with names of their own.
  const files = folders.flatMap(filesIn).filter((file) => /^(?!src.*\.test).*\.(ts|vue)$/.test(file))
  return files.flatMap((file) => {
    const text = readFileSync(file, 'utf8')
    const unknown = named
      .flatMap((way) => [...text.matchAll(way)])
      .filter(([written]) => !isKnown(written, known))
    return unknown.map(({ 0: written, index }) => {
      const line = text.slice(0, index).split('\n').length
      const meant = ts.getSpellingSuggestion?.(written, known, (endpoint) => endpoint)
      const hint = meant ? ` Is ${meant} meant?` : ''
      return `${file}:${line}: The demo doesn't answer ${written}.${hint} If it is new, let the demo answer it.`
    })
  })
}
