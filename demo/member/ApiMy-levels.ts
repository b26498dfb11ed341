/*
 * Shows a member's level and lets them move to another. The level is stored as an id in `levelOf`,
 * and the handlers look its details up in `levels`.
 */
import { memberOf, oneOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { levelOf, levels } from './levels'

/**
 * The `!` relies on every stored `levelid` being in `levels`; `levelup` keeps to that by storing
 * only ids it has found there.
 */
const currentOf = (ask: Ask) => levels.find(({ id }) => id === levelOf.of(ask).levelid)!

export const levelup: Endpoint = {
  get(ask): AnswerOf<'ApiMy/levelup'> {
    memberOf(ask)
    const { levelid } = levelOf.of(ask)
    return {
      status: 1,
      userinfo: { levelid },
      userlevel: currentOf(ask),
      sysset: { name: '小满生活' },
      aglevelList: levels.filter(({ id }) => id >= levelid),
    }
  },
  // Whether a level can be reached is marked on the level itself. Nothing is stored until both
  // checks have passed.
  post(ask) {
    const level = oneOf(levels, ask.data.levelid, '等级不存在')
    if (!level.applytj_reach) refuse('暂未达到申请条件')
    levelOf.of(ask).levelid = level.id
    return { status: 1, msg: `恭喜您成为${level.name}`, url: '/pagesExt/my/levelinfo' }
  },
}

export function levelinfo(ask: Ask): AnswerOf<'ApiMy/levelinfo'> {
  const { nickname, headimg } = memberOf(ask)
  const userlevel = currentOf(ask)
  // Takes the next level to be the id plus one, so ids must run without gaps. At the top it finds
  // none, and `hasnext` is 0.
  const next = levels.find(({ id }) => id === userlevel.id + 1)
  return {
    status: 1,
    userinfo: { nickname, headimg },
    userlevel,
    hasnext: next ? 1 : 0,
    showprogress: 1,
    nextlevel: next && { name: next.name, progress: 36, up_team_yeji: 5000, now_team_yeji: 1799.99 },
  }
}
