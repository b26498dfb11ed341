import { isOn, isSet, same, toList, type Fault } from '@/app'
import type { Loose } from '@/records/loose'

export interface Choice {
  id: Loose
  name: string
}

/** The application as the server keeps it; lists are texts joined by ",". */
interface KeptApplication {
  id?: Loose
  /** 0 is the operator's own shop. */
  bid?: Loose
  /** The kind of staff. */
  cid?: Loose
  realname?: string
  tel?: string
  age?: Loose
  sex?: Loose
  citys?: string
  latitude?: Loose
  longitude?: Loose
  address?: string
  fuwu_juli?: Loose
  desc?: string
  headimg?: string
  codepic?: string
  otherpic?: string
  un?: string
  /** 0 waits for its review, 2 was rejected for this reason. */
  status?: Loose
  reason?: string
}

export interface ApplyAnswer {
  title?: string
  clist?: Choice[]
  blist?: Choice[]
  /** The merchants by id, also those that nobody can join any more. */
  busarr?: Record<string, Choice>
  set?: { xieyi_show?: Loose; xieyi?: string }
  info?: KeptApplication
  /** What the application costs, and once it has been sent the order for that; status 0 isn't paid. */
  order?: { title?: string; totalprice?: Loose; payorderid?: Loose; status?: Loose }
  /** The names of all categories by id. */
  fwcateArr?: Record<string, string>
  fwcids?: Loose[] | string
  /** No city, point or radius is asked for. */
  hide_city?: Loose | boolean
  /** Neither are merchant, categories and pictures. */
  isapply2?: Loose | boolean
}

const listOf = (value: unknown) =>
  String(value ?? '')
    .split(',')
    .filter(Boolean)
const text = (value: unknown) => String(value ?? '')

/** What stands in the form at first: the application that was sent before, or nothing. */
export function entryOf({ info = {}, fwcids, clist }: ApplyAnswer) {
  return {
    realname: text(info.realname),
    tel: text(info.tel),
    bid: isSet(info.id) ? text(info.bid) : '',
    fwcids: listOf(fwcids),
    /** The place in the list of kinds. */
    kind: Math.max(
      0,
      toList(clist).findIndex(({ id }) => same(id, info.cid)),
    ),
    age: text(info.age),
    sex: ['', '男', '女'][Number(info.sex)] ?? '',
    citys: text(info.citys),
    latitude: text(info.latitude),
    longitude: text(info.longitude),
    address: text(info.address),
    fuwu_juli: text(info.fuwu_juli),
    desc: text(info.desc),
    headimg: listOf(info.headimg),
    codepic: listOf(info.codepic),
    otherpic: listOf(info.otherpic),
    un: text(info.un),
    pwd: '',
    repwd: '',
  }
}

export type Entry = ReturnType<typeof entryOf>

/** The merchants to choose from, and the one that an earlier application names. */
export function merchantsOf({ blist, busarr, info }: ApplyAnswer): Choice[] {
  const offered = toList(blist)
  const { bid = 0 } = info ?? {}
  if (!isSet(info?.id) || offered.some(({ id }) => same(id, bid))) return offered
  return [...offered, { id: bid, name: same(bid, 0) ? '平台自营' : (busarr?.[bid]?.name ?? '') }]
}

/** Which parts of the form there are. */
export function partsOf({ isapply2, hide_city }: ApplyAnswer) {
  const hasWork = !isOn(isapply2)
  return { hasWork, hasCity: hasWork && !isOn(hide_city) }
}

export function faultOf(entry: Entry, answer: ApplyAnswer): Fault {
  const { hasWork, hasCity } = partsOf(answer)
  const faults: Fault[] = [
    !entry.realname.trim() && '请填写姓名',
    !entry.tel.trim() && '请填写电话',
    hasWork && !entry.bid && '请选择加入商家',
    hasWork && !entry.fwcids.length && '请选择服务类目',
    hasCity && !entry.citys && '请选择服务城市',
    hasCity && !entry.latitude && ['请选择店铺坐标', '定位坐标'],
    hasCity && !entry.fuwu_juli.trim() && '请填写服务公里数',
    hasWork && !entry.headimg.length && ['请上传工作照', '工作照片'],
    hasWork && !entry.codepic.length && '请上传身份证正反面',
    accountFault(entry, !isSet(answer.info?.id)),
  ]
  return faults.find(Boolean)
}

/** What is wrong with the account that an applicant chooses. */
export function accountFault(
  { un, pwd, repwd }: Record<'un' | 'pwd' | 'repwd', string>,
  isNew: boolean,
): Fault {
  const faults: Fault[] = [
    !un.trim() && ['请填写登录账号', '设置登录账号'],
    isNew && !pwd && ['请填写登录密码', '设置登录密码'],
    isNew && pwd.length < 6 && ['密码不能小于6位', '设置登录密码'],
    repwd !== pwd && ['两次输入密码不一致', '确认密码'],
  ]
  return faults.find(Boolean)
}

/** The application as it is sent. */
export function recordOf(entry: Entry, answer: ApplyAnswer): object {
  const { hasWork, hasCity } = partsOf(answer)
  const { kind, bid, fwcids, citys, sex, headimg, codepic, otherpic, ...texts } = entry
  return {
    ...texts,
    sex: { 男: '1', 女: '2' }[sex] ?? '',
    headimg: headimg.join(),
    codepic: codepic.join(),
    otherpic: otherpic.join(),
    cid: toList(answer.clist)[kind]?.id,
    ...(hasWork && { bid, fwcids }),
    ...(hasCity && { citys }),
    ...(isSet(answer.info?.id) && { id: answer.info.id }),
  }
}

/** A corrected one may still tell why it was rejected before. */
export const isRejected = ({ status, reason }: Pick<KeptApplication, 'status' | 'reason'>) =>
  status === undefined ? !!reason : same(status, 2)

/** How an application stands that was sent before, and the order that is still to be paid. It can always be corrected. */
export function stateOf({ info, order }: ApplyAnswer): { words?: string; toPay?: Loose } {
  if (!isSet(info?.id)) return {}
  if (isRejected(info)) return { words: `审核不通过：${info.reason ?? ''}，请修改后再提交` }
  if (isSet(order?.payorderid) && same(order.status, 0))
    return { words: '您已提交资料，待支付', toPay: order.payorderid }
  return { words: '您已提交申请，请等待审核' }
}
