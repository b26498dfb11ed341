export interface Rgb {
  red: number | string
  green: number | string
  blue: number | string
}

interface ShareEntry {
  indexurl: string
  is_rootpath?: number | string
  title?: string
  desc?: string
  pic?: string
  url?: string
}

/** What the operator set for the whole app; it comes with the first answer. */
export interface InitData {
  name?: string
  logo?: string
  desc?: string
  color1?: string
  color2?: string
  color1rgb?: Rgb
  color2rgb?: Rgb
  textset?: Record<string, string>
  sharelist?: ShareEntry[]
  kfurl?: string
  copyinfo?: string
  mid?: number | string
  session_id?: string
  isdouyin?: number | string
  encryptparamtype?: number | string
  encryptparam?: string
  menudata?: MenuData
  pre_url?: string
}

interface MenuItem {
  pagePath: string
  text: string
  iconPath: string
  selectedIconPath: string
}

interface MenuData {
  list: MenuItem[]
}

/**
 * The shared state, as `read-launch-data.ts` fills it before the app has come. The app itself goes by `globalData`,
 * which tells of its changes.
 */
export const launchData = {
  /** Site root, without a trailing "/", and below it the address of every endpoint; set at the start. */
  pre_url: '',
  baseurl: '',
  /** The server's session, from its answers. */
  session_id: '',
  /** The operator whose app this is. */
  aid: 0 as number | string,
  /** The logged-in member; 0 is a guest. Set by answers alone. */
  mid: 0 as number | string,
  /** Who has invited the member. */
  pid: 0 as number | string,
  platform: 'app',
  /** "android" or "ios". */
  platform2: '',
  /** The home page. */
  indexurl: '/pages/index/index',
  /** The bottom menu, as the operator has set it. */
  menudata: { list: [] } as MenuData,
  /** What came with the first answer, and whether it has come. */
  initdata: {} as InitData,
  isinit: false,
  /** 1 goes with every request. */
  isdouyin: 0 as number | string,
  socketOpen: false,
  socket_token: '',

  // From the link or the app that has opened this one: see `launch-query.ts`.
  /** How one came in, and what one may see then; both go with every request. */
  scene: 0 as number | string,
  seetype: '',
  /** A tour guide. */
  trid: 0 as number | string,
  /** Goes with the requests until the first answer has come. */
  uid: undefined as string | undefined,
  /** What prices are multiplied by; goes with every request. */
  priceRate: 0 as number | string,
  /** Of who registers: the merchant that has sent them, and their invitation. */
  regbid: 0 as number | string,
  wxregyqcode: 0 as number | string,
  /** The member that another app has handed over. */
  othermid: 0 as number | string,

  // The title bars of home page and member centre, from the configuration.
  homeNavigationCustom: 0 as number | string,
  usercenterNavigationCustom: 0 as number | string,
  navigationBarBackgroundColor: '#ffffff',
  navigationBarTextStyle: 'black',

  /** The hint on the home page has been closed. */
  indextipstatus: false,
  /** A code that was scanned before the login, which goes on with it. */
  qrcode: '',
  /** Whom one pays at the till where the link doesn't say. */
  maidan_bid: 0 as number | string,
}
