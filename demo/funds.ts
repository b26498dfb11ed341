import { refuse } from './ask'
import type { Member } from './members'
import { ofMember } from './records'
import { timeText } from './texts'

/** All that a member can own, by the name that answers give it, with what a new member begins with. */
const funds = {
  money: ['余额', 500],
  score: ['积分', 1200],
  dedamount: ['抵扣金', 20],
  commission: ['奖励金', 386.4],
  bscore: ['商家积分', 60],
  green_score: ['绿色积分', 18.2],
  digital_rights: ['数权', 12],
  service_fee: ['服务费', 30],
  fuchi_money: ['扶持金', 88],
  gongxian: ['贡献', 15],
  xiaofei_money: ['冻结佣金', 26.5],
  freeze_credit: ['冻结账户', 40],
  bonus_pool_money: ['贡献值', 52],
  overdraft_money: ['信用额度', 1000],
  commission_withdraw_score: ['提现积分', 200],
  fhcopies: ['分红份数', 3],
  tongzheng: ['通证', 25],
  active_coin: ['激活币', 10],
  buy_fenhong_score_weight: ['积分权', 5],
  silvermoney: ['银值', 3],
  goldmoney: ['金值', 8],
  gold: ['金币', 20],
  yuanbao: ['元宝', 66],
  yuebao_money: ['余额宝收益', 9.6],
  money2: ['余额2', 35],
  money3: ['余额3', 0],
  money4: ['余额4', 0],
  money5: ['余额5', 0],
  frozen_money: ['冻结金额', 0],
  rechargeyj_money: ['业绩', 46.8],
  hongbao_ereryday_total: ['补贴', 33.5],
  staff_money: ['服务收入', 260],
  rider_money: ['配送收入', 186.5],
  coach_money: ['课时收入', 320],
  store_money: ['门店佣金', 128],
} satisfies Record<string, [name: string, start: number]>

export type Fund = keyof typeof funds

/** One row of a fund's log; the signed change stands under the fund's own name: `money: -18`. */
type FundChange = { id: number; after: number; remark: string; createtime: string } & {
  [fund in Fund]?: number
}

export function startingFunds(): Record<Fund, number> {
  const starts = Object.entries(funds).map(([fund, [, start]]) => [fund, start])
  return Object.fromEntries(starts) as Record<Fund, number>
}

const changes = ofMember<FundChange>()

/** The newest first. */
export function fundLog(member: Member, fund: Fund): FundChange[] {
  return changes.of(member).rows.filter((row) => fund in row)
}

/** Whether a balance was topped up by this change: by its member, or by the staff. */
export const isTopUp = ({ remark }: Pick<FundChange, 'remark'>) => ['充值', '门店充值'].includes(remark)

/** What has become of a fund of all members, the newest first. */
export function allChanges(fund: Fund): [Member, FundChange][] {
  return changes.entries
    .flatMap(([member]) => fundLog(member, fund).map((row): [Member, FundChange] => [member, row]))
    .sort(([, a], [, b]) => b.createtime.localeCompare(a.createtime) || b.id - a.id)
}

/** Takes from a member's fund; refuses more than there is. */
export function pay(member: Member, fund: Fund, amount: number, remark: string) {
  if (amount > member.funds[fund]) refuse(`${funds[fund][0]}不足`)
  change(member, fund, -amount, remark, amount >= 0)
}

/** `told` are facts of its own that the log tells beside the remark. */
export function earn(member: Member, fund: Fund, amount: number, remark: string, told?: object) {
  change(member, fund, Number(amount), remark, amount >= 0, told)
}

function change(member: Member, fund: Fund, by: number, remark: string, isAmount: boolean, told?: object) {
  if (!isAmount) refuse('数量不正确')
  if (!by) return
  const after = Math.round((member.funds[fund] + by) * 100) / 100
  Object.assign(member.funds, { [fund]: after })
  changes.of(member).add({ ...told, [fund]: by, after, remark, createtime: timeText() })
}
