import { siteConfig } from '@/config'
import { systemName } from '@/phone/device'
import { readStored } from '@/phone/storage'
import { launchData } from './launch-data'
import { keepReferrer, takeLaunchQuery } from './launch-query'
import { isSet } from './values'

/** The link that the browser was opened with or reloaded at; its history keeps it raw. */
export function openedLink(): string {
  const shown = location.href.split('#')[1] ?? ''
  return history.state?.link ?? (shown.startsWith('/') ? shown : launchData.indexurl)
}

/** What every request tells, from configuration, storage and link. */
export function readLaunchData() {
  configure()
  launchData.session_id = String(readStored('session_id'))
  launchData.platform2 = systemName()
  // Who has brought a guest counts until they log in, also after the app was closed.
  keepReferrer(readStored('pid') as string, launchData)
  takeLaunchQuery(openedLink(), launchData)
}

/** A host's configuration counts when it names an operator, and then as a whole. */
function configure() {
  const external = window.ExternalConfig
  const siteRoot = siteConfig.siteroot || location.origin
  const { aid, root, bar } = isSet(external?.aid)
    ? { aid: external!.aid, root: external!.baseurl || siteRoot, bar: external! }
    : { aid: siteConfig.uniacid, root: siteRoot, bar: siteConfig }
  launchData.aid = aid
  launchData.pre_url = root.replace(/\/$/, '')
  launchData.baseurl = launchData.pre_url + '/?s=/'
  launchData.homeNavigationCustom = bar.homeNavigationCustom || 0
  launchData.usercenterNavigationCustom = bar.usercenterNavigationCustom || 0
  launchData.navigationBarBackgroundColor = bar.navigationBarBackgroundColor || '#ffffff'
  launchData.navigationBarTextStyle = bar.navigationBarTextStyle || 'black'
}
