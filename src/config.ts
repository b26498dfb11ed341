/** Settings that are built in; a host can bring its own by `window.ExternalConfig`. */
interface SiteConfig extends TitleBarConfig {
  /** The operator whose shop this build shows. */
  uniacid: string
  /** The platform server, without a trailing "/". Empty: the address that serves the app. */
  siteroot: string
}

export interface ExternalConfig extends TitleBarConfig {
  aid: string | number
  /** The platform server, despite its name. */
  baseurl: string
}

interface TitleBarConfig {
  homeNavigationCustom?: number | string
  usercenterNavigationCustom?: number | string
  navigationBarBackgroundColor?: string
  navigationBarTextStyle?: string
}

declare global {
  interface Window {
    ExternalConfig?: ExternalConfig
  }
}

export const siteConfig: SiteConfig = {
  uniacid: import.meta.env.VITE_UNIACID || '1',
  siteroot: import.meta.env.VITE_SITEROOT || '',
}

/** Pictures for maps, such as "https://tiles.example.com/{z}/{x}/{y}.png", drawn in gcj02. */
export const mapTiles: string = import.meta.env.VITE_MAP_TILES || ''
/** The same as seen from above. */
export const satelliteTiles: string = import.meta.env.VITE_SATELLITE_TILES || mapTiles
