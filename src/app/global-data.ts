import { reactive } from 'vue'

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

/** The one shared state of the app. What must outlive a start is kept in storage under keys of its own. */
export const globalData = reactive({
  /** Site root, without a trailing "/". */
  pre_url: '',
  baseurl: '',
  session_id: '',
  aid: 0 as number | string,
  /** The logged-in member; 0 is a guest. Set by answers alone. */
  mid: 0 as number | string,
  pid: 0 as number | string,
  platform: 'app',
  platform2: '',
  isdouyin: 0 as number | string,
  indexurl: '/pages/index/index',
  menudata: { list: [] } as MenuData,
  initdata: {} as InitData,
  isinit: false,
  socketOpen: false,
  socket_token: '',
  scene: 0 as number | string,
  seetype: '',
  trid: 0 as number | string,
  uid: undefined as string | undefined,
  priceRate: 0 as number | string,
  regbid: 0 as number | string,
  wxregyqcode: 0 as number | string,
  othermid: 0 as number | string,
  homeNavigationCustom: 0 as number | string,
  usercenterNavigationCustom: 0 as number | string,
  navigationBarBackgroundColor: '#ffffff',
  navigationBarTextStyle: 'black',
  indextipstatus: false,
  qrcode: '',
  maidan_bid: 0 as number | string,
})
