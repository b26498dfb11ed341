/*
 * Lets a customer find a master by category and see one in detail. The categories supply the
 * `appid` numbers that come back as `cid` and `subCid`, and masters are kept by the skills under
 * them. Both answers pass through `nearestFirst`, which adds the `distance`.
 */
import { oneOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { nearestFirst } from '../merchants/distance'
import { masterCategories, masters, type Master } from './masters'

export function peocategory(): AnswerOf<'ApiYuyue2/peocategory'> {
  return { status: 1, data: masterCategories }
}

/** The masters of a sub-category, of a category, or all. */
export function selectpeople(ask: Ask): AnswerOf<'ApiYuyue2/selectpeople'> {
  const { st, cid, subCid } = ask.data
  // The first match in the master's own list sets the price shown. With `cid` 7100 alone, master
  // 501 shows skill 601 at ￥80.00/小时; with `subCid` 7102 it is skill 602 at ￥120.00/台.
  const skillOf = ({ skills }: Master) =>
    skills.find((skill) => isUnder(skill.appid, Number(cid), Number(subCid)))
  // With 'all' a master stays even without a matching skill, and `priceDesc` is then empty.
  const found = masters.filter((master) => st === 'all' || skillOf(master))
  const rows = nearestFirst(found, ask).map((master) => {
    const skill = skillOf(master)
    return {
      id: master.id,
      avatar: master.avatar,
      name: master.name,
      distanceDesc: master.distance,
      acceptOrderTotal: master.acceptOrderTotal,
      statusDesc: master.statusDesc,
      priceDesc: skill ? `￥${skill.price}/${skill.unit}` : '',
    }
  })
  return { status: 1, data: pageOf(rows, ask) }
}

function isUnder(appid: number, cid: number, subCid: number): boolean {
  const category = masterCategories.find((one) => one.appid === cid)
  // A `subCid` of 0 or NaN counts as not given. The comparison with `cid` itself is needed for
  // 7300, which has no children and whose skill carries its number directly.
  return subCid ? appid === subCid : appid === cid || !!category?.child.some((one) => one.appid === appid)
}

export function peodetail(ask: Ask): AnswerOf<'ApiYuyue2/peodetail'> {
  const master = oneOf(masters, ask.data.id, '师傅不存在')
  const [{ skills, distance, ...its }] = nearestFirst([master], ask)
  return { status: 1, data: { ...its, distanceDesc: distance, skillApiVOList: skills } }
}
