import type { Fields } from '../ask'
import type { Member } from '../members'
import { oneOfMember } from '../records'

/** What the members of a level pay less, in percent. */
const takesOff = (percent: number, words: string) => ({
  percent,
  explain: `<p>自营商品、秒杀、拼团、点餐和到店买单享<b>${words}</b></p><p>优惠在结算时自动减去</p>`,
})

export interface Level extends Fields {
  id: number
  name: string
  percent: number
}

export const levels: Level[] = [
  { id: 1, name: '普通会员', ...takesOff(2, '九八折') },
  {
    id: 2,
    name: '银卡会员',
    ...takesOff(5, '九五折'),
    can_apply: 1,
    applytj: '注册满三天',
    applytj_reach: 1,
    apply_formdata: [
      { key: 'input', val1: '姓名', val2: '请输入姓名', val3: 1 },
      { key: 'selector', val1: '从哪里知道我们', val2: ['朋友推荐', '门店', '网络'], val3: 0 },
    ],
    is_agree: 1,
    agree_content: '<p>银卡会员每年至少消费一次，否则恢复为普通会员。</p>',
  },
  {
    id: 3,
    name: '金卡会员',
    ...takesOff(10, '九折'),
    can_apply: 1,
    applytj: '累计消费满 5000 元',
    applytj_reach: 0,
    can_up: 1,
    up_condition_show: 1,
    autouptj: '<p>累计消费满 5000 元</p>',
  },
]

/** The id of the level that a member has reached. */
export const levelOf = oneOfMember(() => ({ levelid: 1 }))

export const reachedBy = (member: Member) => levels.find(({ id }) => id === levelOf.of(member).levelid)!

export const levelNameOf = (member: Member) => reachedBy(member).name

/** What a member pays less, in percent. */
export const levelDiscount = (member: Member) => reachedBy(member).percent

/** The same as checkouts tell it: 9.8 is 九八折. */
export const levelRate = (member: Member) => 10 - levelDiscount(member) / 10
