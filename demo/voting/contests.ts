/*
 * Keeps photo and video contests, their entrants and the votes of members in shared lists that
 * last as long as the module is loaded. An entry starts under review in enter and reaches
 * rankingOf only once its status is 1; infoOf then builds the totals of a contest from that
 * ranking. countVote changes the same entrant and contest objects that these functions read, so
 * the next ranking shows a new vote at once.
 */
import type { ContestRecord, EntrantRecord } from '@/records/vote'
import { refuse, type Fields, type Own } from '../ask'
import type { Member } from '../members'
import { ofAll, ofMember } from '../records'
import { now } from '../texts'

const hour = 3600

interface Contest extends Own<ContestRecord> {
  id: number
  name: string
  starttime: number
  endtime: number
  /** How many votes a member has for each day. */
  perday: number
}

/**
 * Spread first into each contest, so a value written after it wins: the third contest has
 * help_check 2 instead of 0.
 */
const common = {
  color1: '#fff1e6',
  color1rgb: '255,241,230',
  color2: '#d9480f',
  color2rgb: '217,72,15',
  listtype: 0,
  helptext: '投票',
  help_check: 0,
  canapply: 1,
  pay_type: 0,
  toupiao_type: 0,
  perday: 3,
}

/**
 * The 3 votes a day are written into this text and do not follow perday, so a change to perday in
 * common needs the same change here.
 */
export const rulesOf = ({ name }: Fields) =>
  `<h3>${name}</h3><p>1. 每位会员每天可以投 <b>3</b> 票，可以投给同一位选手，也可以分开投。</p>` +
  '<p>2. 报名作品须为本人拍摄，审核通过后展示；盗用他人作品的，取消资格。</p>' +
  '<p>3. 活动结束后按票数排名，前三名各得一份小满礼盒，客服会在三个工作日内联系。</p>'

/**
 * Start and end are counted from the moment the module loads, which gives running, ended and
 * upcoming contests on whatever day that is.
 */
const contests = ofAll<Contest>([
  {
    ...common,
    name: '阳台小花园摄影大赛',
    banner: '/upload/banner-home.svg',
    starttime: now() - 48 * hour,
    endtime: now() + 75 * hour,
    readcount: 18362,
    help_check: 1,
  },
  {
    ...common,
    name: '春日茶席评选',
    banner: '/upload/banner-tea.svg',
    color1: '#eaf3ea',
    color1rgb: '234,243,234',
    color2: '#2b6a44',
    color2rgb: '43,106,68',
    listtype: 1,
    canapply: 0,
    starttime: now() - 900 * hour,
    endtime: now() - 30 * hour,
    readcount: 40518,
  },
  {
    ...common,
    name: '我的露营一分钟',
    banner: '/upload/banner-camp.svg',
    listtype: 1,
    helptext: '为TA加油',
    help_check: 2,
    toupiao_type: 1,
    pay_type: 1,
    pay_score: 500,
    starttime: now() - 3 * hour,
    endtime: now() + 200 * hour,
    readcount: 902,
  },
  {
    ...common,
    name: '书桌焕新计划',
    banner: '/upload/banner-desk.svg',
    starttime: now() + 30 * hour,
    endtime: now() + 300 * hour,
    readcount: 37,
  },
])

interface Entrant {
  id: number
  contest: number
  number: string
  name: string
  tel: string
  pics: string[]
  videos: string[]
  detail_txt: string
  detail: string
  helpnum: number
  /** Who has entered; the samples have nobody. */
  member?: Member
  /** 0 under review, 1 takes part, 2 refused. */
  status: number
}

/**
 * The number is padded to three digits, so place 2 becomes '002'. Only entrants of contest 3 carry
 * a video.
 */
const sample = (contest: number, place: number, name: string, pic: string, helpnum: number) => ({
  contest,
  number: String(place).padStart(3, '0'),
  name,
  tel: '',
  pics: [`/scene/table/${pic}.svg`, `/scene/close/${pic}.svg`],
  videos: contest === 3 ? ['/upload/film-tea.webm'] : [],
  detail_txt: '拍了好几天，最喜欢这一张。\n谢谢大家投我一票！',
  detail: '<p>拍摄于清晨六点，<b>没有修图</b>。</p>',
  helpnum,
  status: 1,
})

const entrants = ofAll<Entrant>([
  sample(1, 1, '龟背竹的夏天', 'plant', 1286),
  sample(1, 2, '住在六楼朝北小阳台却什么都想种一点的林小满和她的猫', 'vase', 1652),
  sample(1, 3, '老陈', 'orange', 873),
  sample(1, 4, '窗台上的橘子树', 'basket', 420),
  sample(1, 5, '午后三点', 'armchair', 1651),
  sample(2, 1, '一壶白茶', 'teapot', 5210),
  sample(2, 2, '山里来的茶席', 'teacake', 4876),
  sample(2, 3, '阿青', 'teacan', 3120),
  sample(3, 1, '溪边的早晨', 'tent', 96),
  sample(3, 2, '一家三口去露营', 'lantern', 131),
])

/** What a member has voted. */
const votes = ofMember<{ id: number; contest: number; day: string }>()

export const contestWith = (id: unknown) => contests.find(id, '活动不存在或已下架')
/**
 * A day is compared as text in the local time zone of the process, so votes must be stored and
 * looked up through this same function.
 */
export const today = () => new Date().toDateString()
/**
 * Takes in votes of every day; whoever needs those of one day must also compare day with today().
 */
export const votesOf = (member: Member, { id }: Contest) =>
  votes.of(member).rows.filter(({ contest }) => contest === id)

/** Those who take part, the first in the ranking first. */
export function rankingOf({ id }: Contest): Entrant[] {
  // filter makes a new array, so sort leaves the stored order alone. Equal vote counts stay in
  // that stored order.
  return entrants.rows
    .filter(({ contest, status }) => contest === id && status === 1)
    .sort((one, other) => other.helpnum - one.helpnum)
}

/** A contest as its pages receive it. */
export function infoOf(contest: Contest, member?: Member): ContestRecord {
  // The computed fields come after the spread and replace canapply, which drops to 0 once endtime
  // has passed. With the sample votes, contest 3 gets joinnum 2 and helpnum 96 + 131 = 227.
  const ranking = rankingOf(contest)
  return {
    ...contest,
    joinnum: ranking.length,
    helpnum: ranking.reduce((sum, { helpnum }) => sum + helpnum, 0),
    canapply: contest.endtime > now() ? contest.canapply : 0,
    mynum: member ? votesOf(member, contest).length : 0,
  }
}

export function entrantRow({ id, number, name, pics, helpnum }: Entrant): EntrantRecord {
  return { id, number, name, pic: pics[0], helpnum }
}

/** One who takes part; members also see their own entry before that. */
export function entrantWith(id: unknown, member?: Member): Entrant {
  const entrant = entrants.find(id, '选手不存在')
  // The test for member comes first because samples have no member: without it, a visitor who is
  // not known would match undefined with undefined and see entries that are not accepted.
  return entrant.status === 1 || (member && entrant.member === member) ? entrant : refuse('选手不存在')
}

export function entryOf(member: Member, { id }: Contest): Entrant | undefined {
  return entrants.rows.find((entrant) => entrant.contest === id && entrant.member === member)
}

/**
 * A member has one entry in a contest. Sending it again overwrites the existing one and puts it
 * back under review, while its number and votes stay.
 */
export function enter(
  member: Member,
  contest: Contest,
  entry: Pick<Entrant, 'name' | 'tel' | 'pics' | 'videos' | 'detail_txt'>,
) {
  const sent = { ...entry, status: 0 }
  const own = entryOf(member, contest)
  if (own) return Object.assign(own, sent)
  // Entries of any status are counted, so those under review or refused keep their numbers.
  // Contest 1 starts with five, and the next one gets '006'.
  const count = entrants.rows.filter((entrant) => entrant.contest === contest.id).length
  const number = String(count + 1).padStart(3, '0')
  return entrants.add({ ...sent, contest: contest.id, member, number, detail: '', helpnum: 0 })
}

/**
 * The stored vote feeds votesOf, while helpnum moves the entrant in the ranking.
 */
export function countVote(member: Member, contest: Contest, entrant: Entrant) {
  votes.of(member).add({ contest: contest.id, day: today() })
  entrant.helpnum++
  contest.readcount++
}
