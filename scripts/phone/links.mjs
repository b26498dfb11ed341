import { createHash, X509Certificate } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { createInterface } from 'node:readline'
import { createSecureContext } from 'node:tls'

const keyFile = 'phone/release.jks'

/** Prints the two files with which the server vouches for the app, and what WeChat's open platform asks for. */
export async function tellLinks({ appId, shop }) {
  const hasKey = existsSync(keyFile)
  const certificate = hasKey ? certificateIn(await askPassword()) : undefined
  if (hasKey && !certificate) return
  const print = certificate && new X509Certificate(certificate).fingerprint256
  const android = {
    relation: ['delegate_permission/common.handle_all_urls'],
    target: {
      namespace: 'android_app',
      package_name: appId,
      sha256_cert_fingerprints: [print ?? 'SHA-256 OF YOUR RELEASE KEY'],
    },
  }
  const ios = { appIDs: [`${shop.appleTeam || 'YOUR APPLE TEAM'}.${appId}`], components: [{ '/': '/h5/*' }] }
  const signature = certificate && createHash('md5').update(certificate).digest('hex')
  console.log(`
${shop.siteroot}/.well-known/assetlinks.json
${JSON.stringify([android], null, 2)}

${shop.siteroot}/.well-known/apple-app-site-association
${JSON.stringify({ applinks: { details: [ios] } }, null, 2)}

At WeChat's open platform
  Android: package ${appId}, signature ${signature ?? 'MD5 OF YOUR RELEASE KEY'}
  iPhones: bundle ${appId}, universal link ${shop.siteroot}/h5/`)
  if (!hasKey) console.log(`\nThe release key isn't there yet: ${keyFile}`)
}

/** Of the only key in the store. */
function certificateIn(password) {
  const store = readFileSync(keyFile)
  if (store.readUInt32BE() === 0xfeedfeed) return certificateInJks(store)
  try {
    const { context } = createSecureContext({ pfx: store, passphrase: password })
    return context.getCertificate()
  } catch (failure) {
    console.log(`${keyFile} can't be opened with this password: ${failure.message}`)
    return undefined
  }
}

/** A format of Java's own, which older keys have. The certificate lies open in it, behind its kind and its length. */
function certificateInJks(store) {
  const start = store.indexOf('X.509') + 9
  return store.subarray(start, start + store.readUInt32BE(start - 4))
}

/** What is typed isn't shown. */
function askPassword() {
  process.stdout.write(`Password of ${keyFile}: `)
  return new Promise((resolve) => {
    const typed = createInterface({ input: process.stdin, terminal: process.stdin.isTTY })
    typed.once('line', (password) => {
      resolve(password)
      typed.close()
      console.log()
    })
    typed.once('close', () => resolve(''))
  })
}
