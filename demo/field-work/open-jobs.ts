/*
 * Keeps the shared `jobs` stocked, so that staff and riders find something to take. The samples
 * are built once, when the module loads, from the stores, merchants and services of the demo.
 * `openJobs` puts up a job for each sample of the crew that has none open, then answers whatever
 * is open there, members' own orders included. The handlers of `workOf` call it for the list, and
 * again before they look up a single job.
 */
import { services } from '../booking/services'
import { merchants } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { now, timeText } from '../texts'
import { jobs, type Crew, type Job, type Place } from './jobs'

/**
 * What a sample fixes in advance; crew, order number and times are filled in when it is put up.
 */
type Sample = Pick<Job, 'type' | 'from' | 'to' | 'prolist' | 'ticheng' | 'more'> & {
  tip_fee?: number
  /** The minutes until it is expected. */
  within: number
}

const lake: Place = { ...stores[0], tel: '0571-00000100' }
/**
 * Taken by position, so the order of `merchants` decides where two of the staff's samples and one
 * of the riders' start.
 */
const [tea, camp] = merchants

/**
 * Each call makes a new object, and `openJobs` tells the samples apart by that object, not by name
 * or address.
 */
const customer = (name: string, address: string, latitude: number, longitude: number): Place => ({
  name,
  tel: '13900000300',
  address,
  latitude,
  longitude,
})

/**
 * Takes the first of the specs. The ids used below must exist in `services`, or loading this
 * module fails at the destructuring.
 */
const serviceOf = (id: number) => {
  const { name, pic, specs } = services.find((service) => service.id === id)!
  const [{ name: ggname, price }] = specs
  return { name, pic, ggname, sell_price: price.toFixed(2), num: 1 }
}

/** What other customers want done. */
const samples: Record<Crew, Sample[]> = {
  staff: [
    {
      type: 'yuyue_order',
      from: lake,
      to: customer('沈女士', '平海路 21 号 3 单元 602', 30.2567, 120.1689),
      prolist: [serviceOf(1)],
      ticheng: 62,
      within: 50,
      more: { fwtype: 2, area: '浙江省杭州市上城区湖滨街道' },
    },
    {
      type: 'yuyue_order',
      from: { ...tea, tel: tea.tel ?? '', address: tea.address ?? '' },
      to: customer('何先生', '龙井路 1 号', 30.2334, 120.1189),
      prolist: [serviceOf(3)],
      ticheng: 118,
      within: 1500,
      more: { fwtype: 1, area: '浙江省杭州市西湖区西湖街道' },
    },
    {
      type: 'yuyue_order',
      from: lake,
      to: customer(
        '欧阳女士',
        '钱江新城富春路与民心路交叉口西北侧江畔云邸花园 12 幢 2 单元 2801 室',
        30.2443,
        120.2131,
      ),
      prolist: [serviceOf(2)],
      ticheng: 186.5,
      within: 180,
      more: { fwtype: 2, area: '浙江省杭州市上城区四季青街道', delayedtime: 2 },
    },
    {
      type: 'yuyue_order',
      from: { ...camp, tel: camp.tel ?? '', address: camp.address ?? '' },
      to: customer('陆先生', '庆春路 118 号地下停车场 B2 层 C036 车位', 30.2588, 120.1745),
      prolist: [serviceOf(5)],
      ticheng: 28,
      within: 35,
      more: { fwtype: 2, protype: 1, area: '浙江省杭州市上城区小营街道' },
    },
  ],
  riders: [
    {
      type: 'restaurant_takeaway_order',
      from: lake,
      to: customer('沈女士', '平海路 21 号 3 单元 602', 30.2567, 120.1689),
      prolist: [{ name: '桂花龙井', ggname: '大杯', sell_price: '18.00', num: 2 }],
      ticheng: 6.5,
      tip_fee: 2,
      within: 32,
      more: { area: '浙江省杭州市上城区湖滨街道' },
    },
    {
      type: 'shop_order',
      from: { ...tea, tel: tea.tel ?? '', address: tea.address ?? '' },
      to: customer('何先生', '龙井路 1 号', 30.2334, 120.1189),
      prolist: [{ name: '明前龙井', ggname: '100 克', sell_price: '168.00', num: 1 }],
      ticheng: 9,
      within: -4,
      more: { area: '浙江省杭州市西湖区西湖街道' },
    },
    {
      type: 'paotui_order',
      from: customer('陆先生', '庆春路 118 号 15 楼前台', 30.2588, 120.1745),
      to: customer('陆太太', '富春路 290 号 12 幢 801', 30.2443, 120.2131),
      prolist: [{ name: '文件', num: 1 }],
      ticheng: 12,
      within: 45,
      more: {
        area: '浙江省杭州市上城区四季青街道',
        take_tel: '13900000301',
        send_tel: '13900000302',
        totalprice: '15.00',
      },
    },
  ],
}

/**
 * Counts on for both crews, so samples put up within the same second still get different order
 * numbers, ending in 0001, 0002 and so on.
 */
let added = 0

/**
 * There is always something to do: whatever has been taken, somebody else wants again. What has just come stands first,
 * then what is wanted soonest.
 */
export function openJobs(crew: Crew): Job[] {
  // A function rather than a list, since the loop below adds jobs and the final sort must see
  // them.
  const open = () => jobs.rows.filter((job) => job.crew === crew && job.status === 0)
  for (const { within, more, ...sample } of samples[crew]) {
    // Only a job without a customer counts, so a member's order never stands in for a sample. Once
    // a sample is taken its status leaves 0, and the next call puts it up again.
    const isThere = open().some(({ customer, to }) => !customer && to === sample.to)
    if (isThere) continue
    const createtime = now()
    // A `within` of 50 gives 3000 seconds from now; -4 gives a job that is already four minutes
    // late.
    const yujitime = createtime + within * 60
    // Added directly instead of through `openJob`, which would send a message to the workers.
    // `more` is a new object for each job, because an extra charge is written into it; `from`,
    // `to` and `prolist` are shared with the sample.
    jobs.add({
      ...sample,
      crew,
      ordernum: `${createtime}${String(++added).padStart(4, '0')}`,
      createtime,
      yujitime,
      status: 0,
      times: {},
      more: { yydate: timeText(new Date(yujitime * 1000)).slice(0, 16), ...more },
    })
  }
  const isNew = ({ createtime }: Job) => Number(now() - createtime < 60)
  // A job 30 seconds old comes before one 5 minutes old, even if that one is wanted sooner.
  // `filter` has made a new array, so sorting leaves the order of `jobs.rows` alone.
  return open().sort((a, b) => isNew(b) - isNew(a) || a.yujitime - b.yujitime)
}
