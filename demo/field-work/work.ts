import { memberOf, pageOf, refuse, type Ask, type Fields } from '../ask'
import { qrPicture } from '../drawings/qr'
import { earn, type Fund } from '../funds'
import { kilometres } from '../merchants/distance'
import {
  jobs,
  lastState,
  stepJob,
  takeJob,
  workerOf,
  type Crew,
  type Job,
  type Place,
  type Worker,
} from './jobs'
import { openJobs } from './open-jobs'
import { setbankinfo } from '../wallets/ApiMy-accounts'
import { logOf, withdrawalOf } from '../wallets/withdrawals'
import { now } from '../texts'

const purses: Record<Crew, Fund> = { staff: 'staff_money', riders: 'rider_money' }

const opens = ({ createtime, more }: Job) => createtime + 60 * (more.delayedtime ?? 0)

function distance(from: Place | Worker, to: Place): [number: string, unit: string] {
  return from.latitude ? [kilometres(from, to).toFixed(1), 'km'] : ['', '']
}

/** A job as those see it who carry it out. */
export function jobRow(job: Job, worker: Worker): Fields {
  const { from, to, more, times, status, crew } = job
  const done = lastState[crew]
  const [juli, juli_unit] = distance(from, to)
  const [juli2, juli2_unit] = distance(worker, to)
  const minutes = (since: number) => Math.max(1, Math.round((times[done] - times[since]) / 60))
  return {
    id: job.id,
    type: job.type,
    ordernum: job.ordernum,
    status,
    createtime: job.createtime,
    yujitime: job.yujitime,
    delayedtime: more.delayedtime ?? 0,
    isqd: opens(job) <= now() ? 1 : 0,
    longitude: from.longitude,
    latitude: from.latitude,
    longitude2: to.longitude,
    latitude2: to.latitude,
    juli,
    juli_unit,
    juli2,
    juli2_unit,
    ticheng: job.ticheng.toFixed(2),
    tip_fee: job.tip_fee ?? 0,
    starttime: times[1] ?? 0,
    daodiantime: times[2] ?? 0,
    sign_time: times[5] ?? 0,
    quhuotime: crew === 'riders' ? (times[3] ?? 0) : 0,
    endtime: times[done] ?? 0,
    ...(status === done && { useminute: minutes(1), useminute2: minutes(status - 1) }),
    ...more,
    paycode: more.addmoneystatus === 0 ? qrPicture(`/pagesExt/pay/pay?id=${more.addmoneyPayorderid}`) : '',
    binfo: { name: from.name, address: from.address, tel: from.tel },
    orderinfo: {
      address: to.address,
      area: more.area ?? '',
      yydate: more.yydate ?? '',
      protype: more.protype ?? 0,
      totalprice: totalOf(job),
      tel: to.tel,
      tel_last4: to.tel.slice(-4),
    },
  }
}

const totalOf = ({ more, prolist }: Job): string =>
  more.totalprice ?? prolist.reduce((sum, { sell_price = 0, num }) => sum + sell_price * num, 0).toFixed(2)

/** Who takes no jobs now. */
const resting = new Set<Worker>()

/** What staff and riders ask alike. */
export function workOf(crew: Crew, mayRead: (job: Job, ask: Ask) => boolean = () => false) {
  const worker = (ask: Ask) => workerOf(memberOf(ask), crew)
  const purse = purses[crew]
  const done = lastState[crew]

  const answerWith = (rows: Job[], ask: Ask) => {
    const { keyword = '' } = ask.data
    const found = rows.filter(({ from, to }) => `${from.name}${to.address}`.includes(keyword))
    return {
      status: 1,
      nowtime: now(),
      datalist: pageOf(found, ask).map((job) => jobRow(job, worker(ask))),
    }
  }

  return {
    answerWith,
    dating: (ask: Ask) => ({ ...answerWith(openJobs(crew), ask), isdelayed: 1 }),

    orderlist(ask: Ask) {
      const own = jobs.rows.filter((job) => job.worker === worker(ask))
      const { st } = ask.data
      const isUnderWay = ({ status }: Job) => status > 0 && status < done
      return answerWith(
        own.filter((job) => (Number(st) === done ? job.status === done : isUnderWay(job))),
        ask,
      )
    },

    orderdetail(ask: Ask) {
      openJobs(crew)
      const job = jobs.find(ask.data.id, '订单不存在')
      if (job.status !== 0 && job.worker !== worker(ask) && !mayRead(job, ask)) refuse('订单已被抢走')
      const { binfo, orderinfo, ...psorder } = jobRow(job, worker(ask))
      const { to, ordernum, createtime, prolist } = job
      return {
        status: 1,
        nowtime: now(),
        isdelayed: 1,
        psorder: { ...psorder, binfo, orderinfo },
        orderinfo: { ...orderinfo, ordernum, createtime, linkman: to.name, procount: prolist.length },
        binfo,
        prolist: prolist.map((line, place) => ({ id: place + 1, ...line })),
        worker: { realname: worker(ask).realname, tel: worker(ask).tel },
      }
    },

    my(ask: Ask) {
      const { realname, tel } = worker(ask)
      const { headimg, funds } = memberOf(ask)
      const money = funds[purse].toFixed(2)
      return { status: 1, worker: { realname, tel, headimg, money, st: resting.has(worker(ask)) ? 0 : 1 } }
    },

    setpsst(ask: Ask) {
      if (Number(ask.data.st)) resting.delete(worker(ask))
      else resting.add(worker(ask))
      return { status: 1 }
    },

    updatemylocation(ask: Ask) {
      const { latitude, longitude } = ask.data
      Object.assign(worker(ask), { latitude: Number(latitude), longitude: Number(longitude) })
      return { status: 1 }
    },

    qiangdan(ask: Ask) {
      const { id } = ask.data
      if (opens(jobs.find(id, '订单不存在')) > now()) refuse('还没有到抢单时间')
      takeJob(id, worker(ask))
      return { status: 1, msg: '抢单成功' }
    },

    setst(ask: Ask) {
      const { id, st } = ask.data
      const job = stepJob(id, worker(ask), Number(st))
      if (job.status === done) earn(memberOf(ask), purse, job.ticheng, `订单 ${job.ordernum}`)
      return { status: 1, msg: '操作成功' }
    },

    withdraw: withdrawalOf(purse, '提现', (ask) => ({
      userinfo: { money: memberOf(ask).funds[purse].toFixed(2) },
    })),

    setinfo: setbankinfo,

    moneylog: logOf(purse, '2', 'money'),
  }
}
