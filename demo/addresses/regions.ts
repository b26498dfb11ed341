import { areaList } from '@vant/area-data'

export interface RegionNode {
  text: string
  value: string
  children?: RegionNode[]
}

type Names = Record<string, string>

/** Regions of the next level whose code begins like the one above. */
function inside(names: Names, start: string, below?: (code: string) => RegionNode[]): RegionNode[] {
  return Object.entries(names)
    .filter(([code]) => code.startsWith(start))
    .map(([value, text]) => (below ? { text, value, children: below(value) } : { text, value }))
}

/** Provinces, cities and districts as a tree for region pickers. */
export const regions = inside(areaList.province_list, '', (province) =>
  inside(areaList.city_list, province.slice(0, 2), (city) => inside(areaList.county_list, city.slice(0, 4))),
)
