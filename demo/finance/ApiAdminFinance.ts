/*
 * Lets the operator's staff look through members' withdrawal requests and fund ledgers, and decide
 * on the requests. `listOf`, `detailOf` and `ledgerOf` each make an endpoint for one fund, and all
 * of these pass through `lookAfterMembers` before they read anything. Requests are kept per member
 * in `withdrawals`; `requestsFor` gathers them and a decision is written into the same record.
 * `index` is open to a merchant's staff as well, but without the counts of waiting requests.
 */
import { isAsked, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { allChanges, earn, isTopUp, pay, type Fund } from '../funds'
import { memberWith, type Member } from '../members'
import { push } from '../socket'
import { rightsOf, staffOf } from '../staff/staff'
import { dayText, secondsOf } from '../texts'
import { feeOf, payoutAccounts, withdrawals, type Withdrawal } from '../wallets/withdrawals'
import { takingsOf } from './takings'

/** Somebody has used their money before, also where nobody has opened the demo's app yet. */
function welcomeRegular() {
  const regular = memberWith('13800000002')
  // A request on `money` is the sign that the samples are there, so repeated calls add nothing.
  if (withdrawals.of(regular).rows.some(({ fund }) => fund === 'money')) return
  const [accounts] = payoutAccounts.of(regular).rows
  Object.assign(accounts, { aliaccountname: '林晓夏', aliaccount: '13800000002' })
  const samples: [Fund, number, string][] = [
    ['money', 80, '支付宝'],
    ['commission', 36.5, '微信钱包'],
    ['yuebao_money', 5, '支付宝'],
  ]
  // These 100 come in before the loop takes 80 out again. Nothing is added for the other two
  // funds, whose amounts come from what the member has already.
  earn(regular, 'money', 100, '充值')
  earn(regular, 'score', 20, '每日签到')
  for (const [fund, money, paytype] of samples) {
    // The money leaves the fund when the request is made, not when it is paid out; a refusal
    // therefore has to give it back.
    pay(regular, fund, money, '提现')
    withdrawals.of(regular).add({
      fund,
      money,
      fee: feeOf(money),
      paytype,
      status: 0,
      createtime: `${dayText(-1)} 20:15:33`,
    })
  }
}

/** The funds of members are the operator's business. */
function lookAfterMembers(ask: Ask) {
  // The operator's staff have `bid` 0; any other value belongs to a merchant.
  if (staffOf(ask, 'finance').bid) refuse('您没有查看会员资金的权限')
  welcomeRegular()
}

/**
 * Newest first across all members, by comparing the times as text.
 */
const requestsFor = (fund: Fund): { member: Member; request: Withdrawal }[] =>
  withdrawals.entries
    .flatMap(([member, { rows }]) => rows.map((request) => ({ member, request })))
    .filter(({ request }) => request.fund === fund)
    .sort((a, b) => b.request.createtime.localeCompare(a.request.createtime))

/**
 * The request is spread after the account, so where both have a field, such as `id`, the request's
 * wins.
 */
const shown = ({ member, request }: { member: Member; request: Withdrawal }) => ({
  ...payoutAccounts.of(member).rows[0],
  ...request,
  money: request.money.toFixed(2),
  createtime: secondsOf(request.createtime),
  mid: member.id,
  nickname: member.nickname,
  headimg: member.headimg,
})

const listOf =
  (fund: Fund): Endpoint =>
  (ask) => {
    // Comes first because it may add the sample requests that the next step is to find.
    lookAfterMembers(ask)
    const found = requestsFor(fund).filter(({ request, member }) =>
      isAsked(ask, request.status, member.nickname),
    )
    return { status: 1, data: pageOf(found, ask).map(shown) }
  }

/** What the staff may make of a request in its state: 1 passed, 2 refused, 3 paid. */
const steps: Record<number, number[]> = { 0: [1, 2], 1: [2, 3] }

const detailOf = (fund: Fund): Endpoint => {
  const found = ({ data }: Ask) =>
    requestsFor(fund).find(({ request }) => request.id === Number(data.id)) ?? refuse('提现申请不存在')
  return {
    get(ask) {
      lookAfterMembers(ask)
      return { status: 1, detail: shown(found(ask)) }
    },
    post(ask) {
      lookAfterMembers(ask)
      const { member, request } = found(ask)
      const status = Number(ask.data.status)
      // A new request can be passed or refused, a passed one refused or paid. States 2 and 3 have
      // no entry in `steps`, so they are final.
      if (!steps[request.status]?.includes(status)) refuse('该申请已处理，请刷新后查看')
      Object.assign(request, { status, reason: ask.data.reason })
      // Gives back the whole amount asked for. As a refused request can't change again, this
      // happens once.
      if (status === 2) earn(member, fund, request.money, '提现驳回')
      // Picked by the new status, which is 1 to 3 here; the first entry only fills place 0.
      const title = ['', '提现审核通过', '提现被驳回', '提现已打款'][status]
      push(member, 'notice', { title, desc: `${request.money.toFixed(2)}元`, tourl: logs[fund] })
      return { status: 1, msg: title }
    },
  }
}

/** Where members find their withdrawals. */
const logs: { [fund in Fund]?: string } = {
  money: '/pagesExt/money/moneylog?st=2',
  commission: '/activity/commission/commissionlog?st=1',
  yuebao_money: '/activity/yuebao/yuebaolog?st=1',
}

export const withdrawlog = listOf('money')
export const comwithdrawlog = listOf('commission')
export const yuebaowithdrawlog = listOf('yuebao_money')
export const withdrawdetail = detailOf('money')
export const comwithdrawdetail = detailOf('commission')
export const yuebaowithdrawdetail = detailOf('yuebao_money')

/**
 * `as` renames the field that carries the amount, as the page for `yuebao_money` gets it under
 * `money`. `more` adds fields to a row, or answers false to leave the row out.
 */
const ledgerOf =
  (fund: Fund, as: string = fund, more?: (row: Fields) => Fields | false): Endpoint =>
  (ask) => {
    lookAfterMembers(ask)
    const found = allChanges(fund)
      .filter(([{ nickname }]) => nickname.includes(ask.data.keyword ?? ''))
      .flatMap(([{ nickname, headimg }, { id, [fund]: amount, remark, createtime }]) => {
        const row = { id, nickname, headimg, [as]: amount, remark, createtime: secondsOf(createtime) }
        // `flatMap` drops the empty array, which is how a row that `more` turns down disappears.
        return more ? (more(row) ? [{ ...row, ...more(row) }] : []) : [row]
      })
    // `count` covers all rows found, not only those on the page.
    return { status: 1, datalist: pageOf(found, ask), count: found.length }
  }

export const moneylog = ledgerOf('money')
export const commissionlog = ledgerOf('commission')
export const scorelog = ledgerOf('score')
export const yuebaolog = ledgerOf('yuebao_money', 'money')
/**
 * The `money` ledger reduced to top-ups. The order number is derived from the id, so a row keeps
 * the same one on each call: id 7 ends in 10007.
 */
export const rechargelog = ledgerOf(
  'money',
  'money',
  ({ remark, id }) =>
    isTopUp({ remark }) && {
      paytype: remark === '充值' ? '微信支付' : '门店收款',
      ordernum: `CZ202612${10_000 + id}`,
    },
)

/** The day's money, and how much waits for the staff. */
export function index(ask: Ask): AnswerOf<'ApiAdminFinance/index'> {
  const own = staffOf(ask, 'finance')
  // Called directly, since `lookAfterMembers` would refuse a merchant's staff; it has to run
  // before the requests are counted below.
  if (!own.bid) welcomeRegular()
  const waiting = (fund: Fund) => requestsFor(fund).filter(({ request }) => request.status === 0).length
  return {
    status: 1,
    uinfo: { un: own.un, bid: own.bid },
    auth_data: rightsOf(own),
    today: takingsOf(own),
    ...(!own.bid && {
      todo: {
        withdraw: waiting('money'),
        comwithdraw: waiting('commission'),
        yuebaowithdraw: waiting('yuebao_money'),
      },
    }),
  }
}
