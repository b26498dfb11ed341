import { pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { merchants } from '../merchants/merchants'
import { staffOf } from './staff'

const quotas = new Map(merchants.map(({ id }) => [id, { all: 50_000, sold: id * 3210.5 }]))

/** What merchants may sell is the operator's to say. */
const forOperator = (ask: Ask) => staffOf(ask, 'product').bid && refuse('您没有商家权限')

export function index(ask: Ask): AnswerOf<'ApiAdminBusiness/index'> {
  forOperator(ask)
  const found = merchants.filter(({ name, tel }) => `${name}${tel}`.includes(ask.data.keyword ?? ''))
  const datalist = pageOf(found, ask).map(({ id, name, logo }) => {
    const { all, sold } = quotas.get(id)!
    const money = (value: number) => value.toFixed(2)
    return {
      id,
      name,
      logo,
      sales_quota: money(all),
      total_sales_quota: money(sold),
      syquota: money(all - sold),
    }
  })
  return { status: 1, datalist }
}

export function setquota(ask: Ask) {
  forOperator(ask)
  const quota = quotas.get(Number(ask.data.bid)) ?? refuse('商家不存在')
  const all = Number(ask.data.sales_quota)
  if (!(all >= quota.sold)) refuse('额度不能低于已销售额度')
  quota.all = all
  return { status: 1, msg: '设置成功' }
}
