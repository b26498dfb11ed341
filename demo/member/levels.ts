import type { Member } from '../members'
import { oneOfMember } from '../records'

const explain = (discount: string) => `<p>商城购物享<b>${discount}</b></p><p>生日当天送 200 积分</p>`

export const levels = [
  { id: 1, name: '普通会员', explain: explain('无折扣') },
  {
    id: 2,
    name: '银卡会员',
    explain: explain('九五折'),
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
    explain: explain('九折'),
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

export const levelNameOf = (member: Member) =>
  levels.find(({ id }) => id === levelOf.of(member).levelid)!.name
