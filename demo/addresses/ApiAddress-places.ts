import { pageOf, type Ask } from '../ask'
import { nearestFirst } from '../merchants/distance'

const known = (
  [
    ['柳浪小区', '上城区', '柳浪路 12 号', 30.2391, 120.1601],
    ['小满巷菜场', '上城区', '小满巷 1 号', 30.2551, 120.1655],
    ['河埠弄公寓', '拱墅区', '河埠弄 3 号', 30.3165, 120.1402],
    ['运河第二小学', '拱墅区', '石桥路 40 号', 30.3201, 120.1455],
    ['潮声大厦', '上城区', '潮声路 88 号', 30.2433, 120.2109],
    ['溪口茶村', '西湖区', '溪口茶村村口', 30.2209, 120.1117],
    ['方格创意园', '滨江区', '方格街 1 号', 30.2079, 120.2099],
    ['滨江图书馆', '滨江区', '星光路 20 号', 30.2041, 120.2063],
  ] as const
).map(([name, district, address, latitude, longitude]) => ({
  name,
  area: `浙江省,杭州市,${district}`,
  address: district + address,
  latitude,
  longitude,
}))

/** Places near the member, of a region or with a word in their name. */
export function places(ask: Ask) {
  const { keyword = '', area = '' } = ask.data
  const found = known.filter((place) => place.name.includes(keyword) && place.area.startsWith(area))
  return { status: 1, data: pageOf(nearestFirst(found, ask), ask) }
}
