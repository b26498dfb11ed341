/*
 * Takes phone top-ups and household bills, keeping a record of each for the member. createOrder
 * stores the record unpaid with status 0, asks for payment and links the two through payorderid;
 * the step handed to the payment sets status 3. getitem reads the same records to offer the number
 * used before.
 */
import { isAsked, memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { askToPay } from '../payment/pay-orders'
import { ofMember } from '../records'
import { timeText } from '../texts'

interface TopUp {
  id: number
  type: string
  type_name: string
  recharge_number: string
  recharge_name?: string
  company: string
  createtime: string
  status: number
  pay_money: string
  totalprice: string
  payorderid?: number
}

const topUps = ofMember<TopUp>()

/** 1 is the phone; the others are bills. */
const kinds: Record<string, string> = { 1: '话费', 2: '水费', 3: '电费', 4: '燃气费' }
const companies = [
  { id: 1, name: '城北公用事业公司', min_discount: 99 },
  { id: 2, name: '城南公用事业公司', min_discount: 100 },
]
/**
 * The place in this list, counted from 1, becomes kid. 300 is shown with a stock of 0.
 */
const amounts = [30, 50, 100, 200, 300, 500]

export function getitem(ask: Ask): AnswerOf<'ApiLivepay/getitem'> {
  const { type = '1', city_name = '' } = ask.data
  const isPhone = String(type) === '1'
  // Phones have no city test, and neither does a bill whose city is still empty.
  if (!isPhone && city_name && !city_name.includes('杭州')) refuse('当前城市暂不支持')
  const last = topUps.of(ask).rows.find((row) => row.type === String(type))
  return {
    status: 1,
    data: {
      company: isPhone ? undefined : companies,
      info: {
        type_name: kinds[type] ?? refuse('没有这种缴费'),
        discount_ratio: 98,
        min_amount: 10,
        is_other_amount: 1,
        fixed_amount: amounts.map((money, kid) => ({
          money,
          kid: kid + 1,
          money_stock: money === 300 ? 0 : 99,
        })),
        pay_des: '<p>付款后 1 小时内到账，月初月末可能延迟。</p>',
      },
      last_recharge_number: last?.recharge_number,
      last_recharge_name: last?.recharge_name,
    },
  }
}

export function checkPhoneType({ data }: Ask): AnswerOf<'ApiLivepay/checkPhoneType'> {
  // The third digit decides: an 8 gives 8 % 3 = 2, the last of the names.
  const network = ['移动', '联通', '电信'][Number(String(data.recharge_number).slice(2, 3)) % 3]
  return { status: 1, phone_name: `浙江${network}` }
}

export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const { type, pay_money, recharge_number, recharge_name, company_id } = ask.data
  // Without a match, the record keeps company_id as the company and the price uses 98 percent.
  const company = companies.find(({ id }) => id === Number(company_id))
  const name = kinds[type] ?? refuse('没有这种缴费')
  // The discount is a percentage, so the product is already in cents when it is rounded: 50 at 99
  // gives 4950, so 49.50.
  const money = Math.round(Number(pay_money) * (company?.min_discount ?? 98)) / 100
  // Also refuses NaN from an amount that is no number, and amounts that round to nothing.
  if (!(money >= 0.01)) refuse('请输入缴费金额')
  // Stored before payment is requested because the step that marks it paid needs its id.
  const { id } = topUps.of(ask).add({
    type: String(type),
    type_name: name,
    recharge_number,
    recharge_name,
    company: company?.name ?? company_id,
    createtime: timeText(),
    status: 0,
    pay_money: Number(pay_money).toFixed(2),
    totalprice: money.toFixed(2),
  })
  const then = () => topUps.of(member).change(id, { status: 3 })
  const tourl = '/pagesA/livepay/record_recharge'
  const payorderid = askToPay(member, { title: `${name}充值`, money, tourl, then })
  topUps.of(ask).change(id, { payorderid })
  return { status: 1, msg: '下单成功', payorderid }
}

export function record_recharge(ask: Ask): AnswerOf<'ApiLivepay/record_recharge'> {
  const rows = topUps.of(ask).rows.filter(({ status }) => isAsked(ask, status))
  return { status: 1, datalist: pageOf(rows, ask) }
}
