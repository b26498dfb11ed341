/*
 * Answers the service categories and the services in them, for all sellers or for one. Everything
 * starts from offeredBy, so a category without services on offer isn't listed.
 */
import { pageOf, type Ask } from '../ask'
import { isUnderCategory, serviceCategories, serviceRow, services } from './services'

/** A merchant has the categories of its own services. */
export function classify(ask: Ask) {
  const offered = offeredBy(ask)
  const data = serviceCategories.filter(({ id }) => offered.some(({ cid }) => isUnderCategory(cid, id)))
  return { status: 1, data }
}

export function prolist(ask: Ask) {
  return { status: 1, clist: classify(ask).data, glist: [] }
}

export function getprolist(ask: Ask) {
  const { cid, keyword = '' } = ask.data
  const found = offeredBy(ask).filter(
    (service) =>
      (!Number(cid) || isUnderCategory(service.cid, Number(cid))) && service.name.includes(keyword),
  )
  return { status: 1, data: pageOf(found.map(serviceRow), ask) }
}

/**
 * Without `bid` all services count; the text "0" isn't empty and picks those whose `bid` is 0.
 */
const offeredBy = ({ data }: Ask) => services.filter(({ bid }) => !data.bid || bid === Number(data.bid))
