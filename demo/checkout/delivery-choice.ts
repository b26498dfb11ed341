import { oneOf, refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import { addresses, defaultAddress, type Address } from '../addresses/addresses'
import type { Basket } from './baskets'
import { deliveriesOf } from './deliveries'

/** How a member wants to get the goods of one merchant, with all that has been found to fit. */
export interface ChosenDelivery {
  option: Fields
  store?: Fields
  address?: Address
  /** Cents. */
  price: number
  time: string
  /** The option's form: label, value and kind of each field. */
  form: [label: string, value: string, kind: string][]
}

/** An order that names no way of delivery takes the first. */
export function readDelivery(ask: Ask, member: Member, entry: Fields, basket: Basket): ChosenDelivery {
  const address = addressOf(ask, member)
  const options = deliveriesOf(basket, address)
  const option = entry.freight_id ? oneOf(options, entry.freight_id, '配送方式不可用') : options[0]
  const isPickup = option.pstype === 1
  if (!isPickup && !address) refuse('请选择收货地址')
  if (option.isoutjuli) refuse('收货地址超出配送范围')
  if (option.minpriceset && basket.sum < option.minprice * 100) refuse(`满${option.minprice}元起送`)

  const time = option.pstimeset ? String(entry.freight_time ?? '') : ''
  const slots: Fields[] = option.pstimeArr ?? []
  if (option.pstimeset && !slots.some(({ value }) => value === time)) refuse('所选时间已不可用，请重新选择')
  const stores: Fields[] = option.storedata ?? []
  const store = stores.find(({ id }) => id === Number(entry.storeid))
  if (stores.length && !store) refuse('请选择门店')
  const company = option.type11pricedata?.[entry.type11key]
  if (option.pstype === 11 && !company) refuse('请选择物流')

  return {
    option: company ? { ...option, name: company.name } : option,
    store,
    address: isPickup ? undefined : address,
    price: Math.round((company?.price ?? option.freight_price) * 100),
    time,
    form: option.formdata.map(({ key, val1, val3 }: Fields, place: number) => {
      const value = [entry.formdata?.[`form${place}`] ?? []].flat().join()
      if (val3 && !value) refuse(`${val1} 必填`)
      return [val1, value, key]
    }),
  }
}

/** As an order keeps it. Who is named by an address needs no other contact. */
export function deliveryFields(
  { option, store, address, time, form }: ChosenDelivery,
  { data }: Ask,
): Fields {
  return {
    freight_type: option.pstype,
    freight_text: option.name,
    freight_time: time,
    mdid: store?.id ?? 0,
    linkman: address?.name ?? data.linkman,
    tel: address?.tel ?? data.tel,
    area: address?.area ?? '',
    address: address?.address ?? '',
    formdata: form,
  }
}

function addressOf({ data }: Ask, member: Member): Address | undefined {
  if (data.addressid === '') return defaultAddress(member, 0)
  return addresses.of(member).rows.find(({ id }) => id === Number(data.addressid))
}
