import { refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { allBlocksPage } from './all-blocks-page'
import { advertPages } from './advert-pages'
import { homePage } from './home-page'
import { servicesPage } from './services-page'
import { shopOfArea, shopOfMerchant, shopOfStore } from './home-modes'

/** Asked by pages that need nothing but the operator's initial data. */
export function linked() {
  return { status: 1 }
}

const modes: Record<string, (ask: Ask) => Fields> = { 1: shopOfMerchant, 2: shopOfArea, 3: shopOfStore }

/** The front page; with `id` another page of the designer, with `mode` the shop organised otherwise. */
export function index(ask: Ask): AnswerOf<'ApiIndex/index'> {
  const { data } = ask
  const id = Number(data.id) || 0
  const common = { status: 1, sysset: {}, copyright: '小满生活 · 把日子过成喜欢的样子' }
  if (id === 2) return { ...common, pageinfo: { title: '版块大全' }, pagecontent: allBlocksPage() }
  if (id === 8) return { ...common, pageinfo: { title: '全部服务' }, pagecontent: servicesPage() }
  if (advertPages[id]) return { ...common, ...advertPages[id]() }
  if (id) refuse('页面不存在')
  const home = {
    ...common,
    pageinfo: { title: '小满生活', bgcolor: '#f5f6f8' },
    pagecontent: homePage(),
  }
  return { ...home, ...modes[data.mode]?.(ask) }
}

/** The operator's optional features. Outside links are reported here before they open, too. */
export function getCustom() {
  return { status: 1, data: [] }
}
