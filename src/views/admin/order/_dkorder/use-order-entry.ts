/*
 * Keeps one order entry per member and shares it between the pages opened for that member. The
 * reactive entry holds what the staff typed, while the member, the cart and the payment types come
 * from the server; computed values join the two into lines, order text, sum and total. A changed
 * cart or price changes the order text, which in turn discards a total agreed on for other goods.
 * `fault` belongs before `body`, which relies on a member being there, and `finish` after the
 * order has gone through.
 */
import { computed, reactive, shallowRef, watch } from 'vue'
import {
  App,
  decodeOption,
  fromCents,
  cents,
  isRefused,
  keepEntry,
  onHanded,
  reloadOnShow,
  same,
  toList,
  useAnswer,
  useLoad,
  usePage,
  type OpenPage,
} from '@/app'
import { parseJSON } from '@/app/checks'
import { stack } from '@/app/page-stack'
import { chosenOption, chosenStore, isPickup } from '@/components/checkout/delivery'
import type { KnownMember } from '@/records/known-member'
import {
  faultOf,
  goodsPrice,
  newEntry,
  prodataOf,
  receiverOf,
  type Entry,
  type HandedAddress,
  type Receiver,
} from './order-entry'

/**
 * Held weakly by page, so an entry doesn't keep a page alive that nothing else refers to.
 */
const entries = new WeakMap<OpenPage, Entry>()

/** What has been entered for a member stands on each page for them, and on the first one what was entered before. */
function entryOf(page: OpenPage): Entry {
  const { mid, addressData } = page.opt
  // The latest page on the stack wins if several for this member have an entry. The object itself
  // is shared, not copied, so typing on one page shows on the other.
  const before = stack.findLast((other) => entries.has(other) && same(other.opt.mid, mid))
  const entry = (before && entries.get(before)) ?? reactive(newEntry(receiverIn(addressData)))
  entries.set(page, entry)
  return entry
}

function receiverIn(text?: string): Partial<Receiver> {
  const {
    name = '',
    tel = '',
    address = '',
    regiondata = '',
  } = (parseJSON(decodeOption(text)) || {}) as Receiver
  return { name: String(name), tel: String(tel), address: String(address), regiondata: String(regiondata) }
}

/** The order that the staff enter for a member: what they have typed and chosen, and what the server knows. */
export function useOrderEntry() {
  const page = usePage()
  const { mid = '' } = page.opt
  const entry = keepEntry('entry', entryOf(page), newEntry())
  // Colleagues may be at work on the same cart.
  reloadOnShow()

  const found = useAnswer('ApiAdminMember/index', () => (mid ? { id: mid, pagenum: '1' } : undefined), {
    method: 'POST',
    refused: 'back unless loaded',
    take({ datalist }) {
      const [{ realname = '', tel = '' } = {}] = toList(datalist) as Partial<KnownMember>[]
      // Fills blanks only, since this runs again when the answer is reloaded and must not
      // overwrite what the staff have typed.
      entry.name ||= realname
      entry.tel ||= tel
    },
  })
  const member = computed(() => toList(found.value?.datalist)[0] as KnownMember | undefined)

  const cart = useAnswer('ApiAdminOrderlr/cart', () => (mid ? { mid } : undefined), {
    method: 'POST',
    refused: 'back unless loaded',
  })
  const lines = computed(() => toList(cart.value?.cartlist))
  const ways = computed(() => toList(cart.value?.freightList))
  const way = computed(() => chosenOption(ways.value, entry.delivery))

  const payTypes = shallowRef<string[]>([])
  useLoad(async () => {
    const answer = await App.post('ApiAdminOrderlr/getpaytype')
    if (!answer) return
    payTypes.value = isRefused(answer, '1') ? [] : toList(answer.datalist)
    await page.loaded()
  })
  const paytype = computed({
    // A choice counts only while it is offered; otherwise the first way stands in, or '' when
    // there is none. The entry keeps the choice, so it counts again once it is back on the list.
    get: () => (payTypes.value.includes(entry.paytype) ? entry.paytype : (payTypes.value[0] ?? '')),
    set: (chosen) => (entry.paytype = chosen),
  })

  const prodata = computed(() => prodataOf(lines.value, entry))
  const goods = computed(() => goodsPrice(lines.value, entry))
  const total = computed({
    get: () => entry.total?.money ?? fromCents(cents(goods.value)),
    // The goods and prices of this moment are stored with the money, so that the watcher below can
    // tell when they no longer match.
    set: (money) => (entry.total = { of: prodata.value, money }),
  })
  // What has been agreed on for all of it counts for these goods at these prices.
  watch([cart, prodata], () => {
    // Before the cart has arrived the order text is '' and would match no stored total, so one
    // taken over from another page would be lost without the first check. Later, a total agreed on
    // for '7,71,1,0.10' goes as soon as the quantity makes it '7,71,2,0.10'.
    if (cart.value && entry.total?.of !== prodata.value) entry.total = undefined
  })

  onHanded((address: HandedAddress) => Object.assign(entry, receiverOf(address)))

  return reactive({
    page,
    entry,
    member,
    lines,
    ways,
    way,
    payTypes,
    paytype,
    goods,
    total,
    isPickup: computed(() => !!way.value && isPickup(way.value)),

    fault: () =>
      faultOf({
        hasMember: !!member.value,
        entry,
        lines: lines.value,
        total: total.value,
        isPickup: !!way.value && isPickup(way.value),
      }),

    // Needs a member, so `fault` must have found nothing before; without one, reading the id
    // throws.
    body() {
      const { name, tel, address, regiondata, remark, delivery } = entry
      // Missing parts become '': '浙江省/杭州市' leaves the district empty.
      const [province = '', city = '', district = ''] = regiondata.split('/')
      return {
        mid: member.value!.id,
        linkman: name,
        tel,
        address,
        province,
        city,
        district,
        freightprice: 0,
        paycheck: '1',
        totalprice: total.value,
        goodsprice: goods.value,
        prodata: prodata.value,
        paytype: paytype.value,
        remark,
        storeid: (way.value && chosenStore(way.value, delivery)?.id) ?? '',
        freight_id: way.value?.id ?? '',
      }
    },

    /** The goods are ordered. The next order for the member begins anew. */
    finish() {
      cart.value = { ...cart.value, cartlist: '' }
      // Receiver, delivery and payment type stay for the next order; only what belonged to these
      // goods is cleared.
      Object.assign(entry, { remark: '', prices: {}, total: undefined })
    },
  })
}
