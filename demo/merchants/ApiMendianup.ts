import { refuse, type AnswerOf, type Ask } from '../ask'
import { stores } from './stores'

/** The community store that the member buys from: the one that their phone remembers, or the first. */
export function getmendian({ data }: Ask): AnswerOf<'ApiMendianup/getmendian'> {
  const own = stores.filter(({ xqname }) => xqname)
  return {
    status: 1,
    mendian: own.find(({ id }) => id === Number(data.mdid)) ?? own[0] ?? refuse('暂无社区门店'),
  }
}
