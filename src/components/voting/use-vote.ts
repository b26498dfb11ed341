import { App, assumed, filled, findOutcome, isOn, same, t, thisPage, toNumber } from '@/app'
import type { ContestRecord, EntrantAnswer } from '@/records/vote'
import VoteCheck from './vote-check.vue'
import type { Loose } from '@/records/loose'

/** What the server wants before it counts a vote, by the status of its answer. */
const wantsConsent = 2
const isShort = 3
const wantsCheck = 4

type VoteAnswer = EntrantAnswer & {
  confirmmsg?: string
  paynotenoughtxt?: string
  paynotenoughurl?: string
}

/**
 * Casts votes, one at a time: asks whether the member will pay, lets them prove who they are, and sends. `voted` takes
 * the new figures. A vote whose answer got lost is looked for and never sent twice. What a vote costs is told in the
 * server's words, or in the page's `own` ones.
 */
export function useVote(contest: () => ContestRecord, voted: (answer: EntrantAnswer) => void, own = false) {
  const page = thisPage()
  /** 1 once the member has agreed to pay for votes. */
  let isconfirm = 0
  let underWay = false

  function send(joinid: Loose, step: 0 | 1, proof: object = {}) {
    const before = toNumber(contest().mynum)
    return page.act<VoteAnswer>(
      assumed.vote,
      { joinid, step, isconfirm, ...proof },
      { waiting: '投票中', quiet: true, lost: () => findOutcome(() => look(joinid, before)) },
    )
  }

  /** Whether the member has more votes than before; nothing when that can't be known now. */
  async function look(joinid: Loose, before: number) {
    const answer = await App.get<VoteAnswer>(assumed.entrant, { id: joinid })
    return answer?.info && (toNumber(answer.info.mynum) > before ? { ...answer, msg: '' } : false)
  }

  async function cast(joinid: Loose) {
    let answer = await send(joinid, 0)
    if (same(answer?.status, wantsConsent)) {
      const words = (!own && answer!.confirmmsg) || costWords(contest()) || answer!.confirmmsg
      if (!(await App.confirm(words, { ok: '继续投票' }))) return
      isconfirm = 1
      answer = await send(joinid, 0)
    }
    if (same(answer?.status, wantsCheck)) {
      const check = (proof: object) => send(joinid, 1, proof)
      answer = await page.openDialog<typeof answer>(VoteCheck, {
        byPhone: !isOn(contest().help_check),
        check,
      })
    }
    if (!answer) return
    if (same(answer.status, isShort)) return tellShortage(answer)
    App.success(answer.msg || '投票成功')
    voted(answer)
  }

  async function tellShortage({ confirmmsg, paynotenoughtxt: ok, paynotenoughurl: url }: VoteAnswer) {
    if (!ok || !url) await App.alert(confirmmsg)
    else if (await App.confirm(confirmmsg, { title: '提示信息', ok })) page.goto(url)
  }

  return async function vote(joinid: Loose) {
    if (underWay) return
    underWay = true
    try {
      await cast(joinid)
    } finally {
      underWay = false
    }
  }
}

/** "" when the contest tells no price. */
function costWords({ pay_type, pay_score, pay_money }: ContestRecord): string {
  const cost = same(pay_type, 2)
    ? filled`扣除${pay_money}元${t('余额')}`
    : isOn(pay_type) && filled`消耗${pay_score}${t('积分')}`
  return cost ? `投票需要${cost}，是否继续投票?` : ''
}
