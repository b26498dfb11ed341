/** Pages that moved to another group; menus, messages and printed codes still name the old places. */
const moved: [from: string, to: string][] = [
  ['/pages/commission/', '/activity/commission/'],
  ['/pages/sign/', '/pagesExt/sign/'],
  ['/pages/business/', '/pagesExt/business/'],
  ['/pages/lipin/', '/pagesExt/lipin/'],
  ['/pages/order/', '/pagesExt/order/'],
  ['/pages/coupon/', '/pagesExt/coupon/'],
  ['/pages/my/', '/pagesExt/my/'],
  ['/activity/dscj/', '/pagesA/dscj/'],
  ['/activity/hongbaoEveryday/', '/pagesA/hongbaoEveryday/'],
  ['/activity/searchmember/', '/pagesA/searchmember/'],
  ['/pages/money/', '/pagesExt/money/'],
  ['/pages/pay/', '/pagesExt/pay/'],
  ['/pages/article/', '/pagesExt/article/'],
  ['/pages/form/', '/pagesA/form/'],
  ['/admin/order/maidanlog', '/adminExt/order/maidanlog'],
  ['/pages/shop/buy', '/pagesB/shop/buy'],
  ['/activity/express/', '/pagesB/express/'],
  ['/activity/workorder/', '/pagesB/workorder/'],
  ['/pages/address/', '/pagesB/address/'],
  ['/pages/kefu/index', '/pagesB/kefu/index'],
  ['/pages/index/getpwd', '/pagesB/index/getpwd'],
  ['/pages/maidan/', '/pagesB/maidan/'],
  ['/pages/shop/commentlist', '/pagesB/shop/commentlist'],
]

/** The link with its page at the place where it lives now, the query kept. */
export function livePath(link: string): string {
  const absolute = link.startsWith('pages/') ? '/' + link : link
  if (absolute.startsWith('/pages/my/usercenter')) return absolute
  const row = moved.find(([from]) => absolute.startsWith(from))
  return row ? row[1] + absolute.slice(row[0].length) : absolute
}
