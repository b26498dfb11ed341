import { App, assumed, filled, isOn, isRefused, same, since, t, thisPage, toNumber } from '@/app'
import type { ContestRecord, EntrantAnswer } from '@/records/vote'
import VoteCheck from './vote-check.vue'
import type { Loose } from '@/records/loose'

/** What the server wants before it counts a vote, by the status of its answer. */
const wantsConsent = 2
const isShort = 3
const wantsCheck = 4

/** A vote that counts may bring the new figures along. */
type VoteAnswer = Partial<EntrantAnswer> & {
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
    return page.act<VoteAnswer>(
      assumed.vote,
      { joinid, step, isconfirm, ...proof },
      { waiting: '投票中', quiet: true, lost: countVotes(joinid) },
    )
  }

  /** Whether the member has more votes than before. */
  function countVotes(joinid: Loose) {
    const votesOf = ({ info }: VoteAnswer) => toNumber(info?.mynum)
    return since(
      async () => {
        const answer = await App.get(assumed.entrant, { id: joinid })
        return answer?.info?.mynum === undefined ? undefined : answer
      },
      (now, before) => votesOf(now) > votesOf(before) && { ...now, status: 1, msg: '' },
    )
  }

  /** The code is asked for until it is right. */
  async function prove(joinid: Loose, proof: object) {
    const answer = await send(joinid, 1, proof)
    if (!same(answer?.status, wantsCheck)) return answer
    App.error(answer!.msg || '验证码不正确')
    return undefined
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
      answer = await page.openDialog<typeof answer>(VoteCheck, {
        byPhone: !isOn(contest().help_check),
        check: (proof: object) => prove(joinid, proof),
      })
    }
    if (!answer) return
    if (same(answer.status, isShort)) return tellShortage(answer)
    if (isRefused(answer, '1')) return App.error(answer.msg || '投票没有成功')
    App.success(answer.msg || '投票成功')
    const { info, detail } = answer
    if (info && detail) voted({ ...answer, info, detail })
    else page.getdata()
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
