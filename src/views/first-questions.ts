import { launchData } from '@/app/launch-data'
import type { Options } from '@/app/links'
import { beginVisit, menuKeys } from '@/components/restaurant/menu/visit'
import { nowhere } from './pages/index/_index/place'
import { productKeys } from './pages/shop/_product/product-keys'

type Question = [endpoint: string, keys: object]

/** The pages at which most visits by a link begin, and what each of them asks for first. */
export const firstQuestions: Record<string, ((opt: Options) => Question) | undefined> = {
  'pages/index/login': (opt) => ['ApiIndex/login', loginKeys(opt)],
  'pages/shop/product': (opt) => ['ApiShop/product', productKeys(opt, nowhere)],
  'pagesExt/article/detail': ({ id }) => ['ApiArticle/detail', { id }],
  'restaurant/shop/index': (opt) => ['ApiRestaurantShop/index', menuKeys(beginVisit(opt))],
}

/** What the login asks for. */
export const loginKeys = ({ checknickname }: Options) => ({
  pid: launchData.pid,
  checknickname: checknickname || 0,
})
