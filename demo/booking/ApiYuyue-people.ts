/*
 * Answers who can be booked: the staff by category or for one booking, and a person's page with
 * its tabs. Helpers and services are tied only through categories, which servicesOf and the staff
 * search compare with isUnderCategory.
 */
import type { ReviewRecord } from '@/records/review'
import type { ServiceRecord } from '@/records/service'
import { oneOf, pageOf, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { reviewsFor } from './reviews'
import {
  helpers,
  helpersFor,
  isUnderCategory,
  serviceCategories,
  serviceRow,
  services,
  type Helper,
} from './services'
import { isFree } from './times'

export function peocategory(): AnswerOf<'ApiYuyue/peocategory'> {
  return { status: 1, data: serviceCategories }
}

const tradeOf = ({ cid }: Helper) => serviceCategories.find(({ id }) => id === cid)

/** What somebody can be booked for. */
const servicesOf = ({ cid }: Helper) => services.filter((service) => isUnderCategory(service.cid, cid))

export const selectpeople: Endpoint = {
  /** The staff of a category, found by name or phone. */
  post(ask) {
    const { cid, keyword = '' } = ask.data
    // The search tests whether the wanted category lies under the helper's, so a narrower category
    // still finds those who cover the whole trade. No category, or 0, finds everybody.
    const wanted = Number(cid)
    const found = helpers
      .filter((helper) => !wanted || isUnderCategory(wanted, helper.cid))
      .filter(({ realname, tel }) => `${realname}${tel}`.includes(keyword))
    return {
      status: 1,
      data: pageOf(found, ask).map((helper) => ({ ...helper, typename: tradeOf(helper)?.name })),
    }
  },
  /** Who can serve a booking; -1 is taken at that time. */
  get({ data }): AnswerOf<'ApiYuyue/selectpeople'> {
    // parseInt stops at the first comma, so "12,34,1" gives service 12. Without a known service
    // all helpers are answered.
    const service = services.find(({ id }) => id === Number.parseInt(data.prodata))
    const able = service ? helpersFor(service) : helpers
    // Nobody counts as busy until a time has been chosen.
    const isBusy = ({ id }: Helper) => !!data.yydate && !isFree(data.yydate, id)
    return { status: 1, data: able.map((helper) => ({ ...helper, yystatus: isBusy(helper) ? -1 : 1 })) }
  },
}

const helperOf = ({ data }: Ask) => oneOf(helpers, data.id, '服务人员不存在')

export function peodetail(ask: Ask): AnswerOf<'ApiYuyue/peodetail'> {
  const helper = helperOf(ask)
  return {
    status: 1,
    data: {
      ...helper,
      typename: tradeOf(helper)?.name,
      count: servicesOf(helper).length,
      citys: '杭州市',
      fuwu_juli: 15,
      showdesc: helper.desc ? 1 : 0,
    },
  }
}

/** The rows under a tab of somebody's page: what they offer, or what is said of them. */
export function getdlist(ask: Ask): AnswerOf<'ApiYuyue/getdlist'> {
  const { id, curTopIndex } = ask.data
  // Tab 0 holds services, tab 1 reviews, and tabs above that are empty.
  const rows = Number(curTopIndex)
    ? reviewsFor('helper', id)
    : servicesOf(helperOf(ask)).map((service) => ({ ...serviceRow(service), danwei: '' }))
  return { status: 1, data: Number(curTopIndex) > 1 ? [] : pageOf<ServiceRecord | ReviewRecord>(rows, ask) }
}
