/*
 * Runs the voting contests for members: lists, ranking, entrants, votes, entries and posters.
 * Contests and entrants are reached through `contests`; the code here checks whether a request is
 * allowed and only then pays or stores. A vote may take several requests: toupiao answers with a
 * status that tells the client what is needed, and the client calls again with it. baoming also
 * remembers which entries their owners have looked at.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { pay, type Fund } from '../funds'
import { checkCode } from '../login/accounts'
import { checkCaptcha } from './captcha'
import * as contests from './contests'
import { now } from '../texts'
import { posterOf } from '../drawings/poster'

const { contestWith, entrantRow, entrantWith, entryOf, infoOf, rankingOf } = contests

/** The contest, and who takes part in the order of entering; searched by number or name. */
export function index(ask: Ask): AnswerOf<'ApiToupiao/index'> {
  const { id, keyword = '' } = ask.data
  const contest = contestWith(id)
  contest.readcount++
  // The NaN keeps an empty keyword from equalling number 0. A keyword of "7" finds number "007",
  // since both are compared as 7.
  const found = rankingOf(contest)
    .sort((one, other) => one.number.localeCompare(other.number))
    .filter(({ name, number }) => name.includes(keyword) || Number(number) === Number(keyword || NaN))
  const datalist = pageOf(found, ask).map(entrantRow)
  return { status: 1, info: infoOf(contest, ask.session.member), nowtime: now(), datalist }
}

export function phb(ask: Ask): AnswerOf<'ApiToupiao/phb'> {
  const ranking = rankingOf(contestWith(ask.data.id))
  // Places are given before paging, so the second page counts on instead of starting at 1 again.
  const rows = ranking.map((entrant, place) => ({ ...entrantRow(entrant), mingci: place + 1 }))
  return { status: 1, datalist: pageOf(rows, ask) }
}

export function detail({ data, session: { member } }: Ask): AnswerOf<'ApiToupiao/detail'> {
  const entrant = entrantWith(data.id, member)
  const contest = contestWith(entrant.contest)
  const { pics, videos, detail_txt, detail } = entrant
  // indexOf gives -1 for an entrant outside the ranking; that makes 0, which is falsy and shows as
  // "-".
  const mingci = rankingOf(contest).indexOf(entrant) + 1 || '-'
  return {
    status: 1,
    info: infoOf(contest, member),
    nowtime: now(),
    toupiao_type: contest.toupiao_type,
    detail: { ...entrantRow(entrant), mingci, pics, videos, detail_txt, detail },
  }
}

/** What a vote costs, and how the member is told. */
function costOf({ pay_type, pay_score, pay_money }: Fields): [fund: Fund, cost: number, words: string] {
  if (pay_type === 1) return ['score', pay_score, `${pay_score}积分`]
  // A `pay_type` other than 1 and 2 costs 0, and toupiao then doesn't ask for a confirmation.
  return ['money', pay_type === 2 ? pay_money : 0, `${pay_money}元余额`]
}

/**
 * A vote, in steps: 2 asks whether the member will pay, 3 tells that there isn't enough, 4 wants a code. It is cast
 * with 1.
 */
export function toupiao(ask: Ask) {
  const { joinid, step, isconfirm, captcha, tel, smscode } = ask.data
  const member = memberOf(ask)
  const entrant = entrantWith(joinid)
  const contest = contestWith(entrant.contest)
  // The time of voting includes `starttime` and excludes `endtime`.
  if (contest.starttime > now()) refuse('活动还没有开始')
  if (contest.endtime <= now()) refuse('活动已经结束')
  const today = contests.votesOf(member, contest).filter(({ day }) => day === contests.today())
  if (today.length >= contest.perday) refuse(`每天可以投${contest.perday}票，明天再来吧`)

  const [fund, cost, words] = costOf(contest)
  // Comes before the question below, so that nobody is asked to confirm what they can't pay.
  if (cost > member.funds[fund]) {
    const way = { paynotenoughtxt: '去逛逛', paynotenoughurl: '/pages/index/index' }
    return { status: 3, confirmmsg: `每票需要${words}，您的不够了`, ...way }
  }
  if (cost && !Number(isconfirm)) return { status: 2, confirmmsg: `投票需要消耗${words}，是否继续投票?` }
  if (contest.help_check && !Number(step)) return { status: 4 }
  // Codes are checked before pay, so a wrong one costs nothing, and after the questions above,
  // because a captcha is spent by a single check.
  if (contest.help_check === 1) checkCaptcha(ask.session, captcha)
  if (contest.help_check === 2) checkCode(tel, smscode)
  pay(member, fund, cost, `投票给${entrant.name}`)
  contests.countVote(member, contest, entrant)
  // detail reads `data.id` as an entrant, so the data is replaced by the `joinid`. It runs after
  // countVote to answer with the new state.
  return { ...detail({ ...ask, data: { id: joinid } }), msg: '投票成功' }
}

/** Who looks again after having entered finds that the entry has been reviewed. */
const seen = new WeakSet<object>()

export const baoming: Endpoint = {
  get(ask): AnswerOf<'ApiToupiao/baoming'> {
    const member = memberOf(ask)
    const contest = contestWith(ask.data.id)
    const own = entryOf(member, contest)
    // Stands before the add below: the first look only marks the entry, and the next one turns a
    // status of 0 into 1 with a `detail_txt` or 2 without.
    if (own && seen.has(own) && !own.status) own.status = own.detail_txt ? 1 : 2
    if (own) seen.add(own)
    const reason = own?.status === 2 ? '请补充作品简介后重新提交' : ''
    return {
      status: 1,
      info: infoOf(contest, member),
      toupiao_type: contest.toupiao_type,
      entry: own && { ...own, reason },
    }
  },
  post(ask) {
    const { id, name, tel, pics, videos, detail_txt } = ask.data
    const member = memberOf(ask)
    const contest = contestWith(id)
    if (!infoOf(contest).canapply) refuse('现在不能报名')
    // No entry counts as 2, so newcomers and rejected entrants pass, while 0 and 1 are refused.
    if ((entryOf(member, contest)?.status ?? 2) !== 2) refuse('您已经报过名了')
    if (!name || !pics?.length) refuse('请填写名称并上传图片')
    // The mark is taken off so that an entry handed in again is shown as waiting once more before
    // it is settled.
    seen.delete(contests.enter(member, contest, { name, tel, pics, videos, detail_txt }))
    return { status: 1, msg: '已提交，等待审核' }
  },
}

export function shuoming({ data }: Ask): AnswerOf<'ApiToupiao/shuoming'> {
  return { status: 1, guize: contests.rulesOf(contestWith(data.id)) }
}

/** Of an entrant or of the whole contest. */
export function getposter(ask: Ask) {
  const { id, joinid } = ask.data
  // A `joinid` makes it the entrant's poster even when `id` is sent too.
  const shared = joinid ? ['detail', entrantWith(joinid).id] : ['index', contestWith(id).id]
  return { status: 1, poster: posterOf(ask, 'toupiao', ...shared) }
}
