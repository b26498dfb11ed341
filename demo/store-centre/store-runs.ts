import { memberOf, Stop, type Ask, type Fields } from '../ask'
import { earn } from '../funds'
import { memberWith, type Member } from '../members'
import { stores, type Store } from '../merchants/stores'
import { oneOfMember } from '../records'
import { staff } from '../staff/staff'

/** Who runs a store, by its id. Its staff log in with an account of their own. */
const runs = new Map<number, Member>([[1, memberWith('13800000300')]])

/** The store of who asks: they run it, or are its staff. */
export function storeOf(ask: Ask): Store | undefined {
  const runsOne = () => [...runs].find(([, runner]) => runner === memberOf(ask))?.[0]
  const id = ask.session.staff?.mdid ?? runsOne()
  return stores.find((store) => store.id === id)
}

export const withoutStore = { status: 2, msg: '您还没有门店，是否申请开店？' }

/** What members have sent to run a store. */
export const applications = oneOfMember((): Fields => ({}))

/** The same, where nobody has any business without a store. The operator has looked at an application by then. */
export function ownStore(ask: Ask): Store {
  if (!storeOf(ask) && applications.of(ask).id) openStore(memberOf(ask), applications.of(ask))
  const store = storeOf(ask)
  if (!store) throw new Stop({ status: -4, msg: '您还没有门店，请先申请', url: '/pagesA/mendianup/apply' })
  return store
}

/** An endpoint for the money of who runs the store, whoever of the store asks. */
export const ofRunner =
  <T>(endpoint: (ask: Ask) => T) =>
  (ask: Ask): T =>
    endpoint({ ...ask, session: { ...ask.session, member: runs.get(ownStore(ask).id) } })

/** What the store gets for handing an order over. */
export function rewardStore({ id }: Store, { totalprice, ordernum }: Fields) {
  const runner = runs.get(id)
  if (runner && totalprice) earn(runner, 'store_money', Math.round(totalprice * 2) / 100, `订单 ${ordernum}`)
}

function openStore(runner: Member, application: Fields) {
  const { un, pwd, province = '', city = '', address, latitude, longitude, ...store } = application
  const id = Math.max(...stores.map((other) => other.id)) + 1
  const place = { latitude: Number(latitude), longitude: Number(longitude) }
  const known = { hours: '09:00-21:00', headimg: store.pic, address: `${province}${city}${address}` }
  stores.push({ ...store, ...known, ...place, id, bid: 0 } as Store)
  runs.set(id, runner)
  staff.push({ id: staff.length + 1, un, pwd, bid: 0, mdid: id, rights: ['hexiao'] })
}
