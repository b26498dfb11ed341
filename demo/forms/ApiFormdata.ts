/*
 * Presents merchants as entries of a directory: a list that can be searched by name, nearest
 * first, and a page for each. Both answers are put together from the merchants' own data on every
 * call, and nothing is stored here.
 */
import { pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { nearestFirst } from '../merchants/distance'
import { merchants } from '../merchants/merchants'

/** Merchants that have entered themselves. */
export function index(ask: Ask): AnswerOf<'ApiFormdata/index'> {
  const { keyword = '' } = ask.data
  const found = merchants.filter(({ name }) => name.includes(keyword))
  // `place` is the rank by distance, counted before the list is cut into pages. The second nearest
  // therefore shows no phone number and only the third links to its shop, which gives the list
  // entries of different kinds.
  const datalist = nearestFirst(found, ask).map((merchant, place) => ({
    id: merchant.id,
    logo: merchant.logo,
    title: merchant.name,
    juli: merchant.distance,
    latitude: merchant.latitude,
    longitude: merchant.longitude,
    address: merchant.address,
    tel: place === 1 ? '' : merchant.tel,
    tourl: place === 2 ? `/pagesExt/business/index?id=${merchant.id}` : '',
  }))
  return { status: 1, datalist: pageOf(datalist, ask) }
}

export function detail({ data }: Ask): AnswerOf<'ApiFormdata/detail'> {
  // The id of a link is text, so it is made a number before the strict comparison.
  const found = merchants.find(({ id }) => id === Number(data.id))
  if (!found) refuse('信息不存在')
  const { name, logo, address, tel, latitude, longitude, desc } = found
  // `key` names the kind of field and `type` marks the address and the phone among them; the
  // photos are a list, the other contents text.
  const content = [
    { name: '地址', type: 'address', key: 'input', content: address },
    { name: '电话', type: 'tel', key: 'input', content: tel },
    { name: '介绍', type: '', key: 'textarea', content: desc },
    {
      name: '门店照片',
      type: '',
      key: 'upload_pics',
      content: ['/upload/store-tea.svg', '/upload/store-lake.svg'],
    },
  ]
  return {
    status: 1,
    detail: { color: '#eaf3ec', title: name, word: '诚信商家\n入驻三年', logo, latitude, longitude, content },
  }
}
