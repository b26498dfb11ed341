import { computed } from 'vue'
import { App, findOutcome, same, thisPage, toNumber, useAnswer } from '@/app'
import type { DrawGame, DrawnPrize } from '@/records/draw'

export type DrawModule = 'ApiXydzp' | 'ApiGgk'

/** Not every draw wins. */
export const isPrize = ({ iswin }: DrawnPrize) => !same(iswin, 0)

/**
 * A game of prizes. `draw` answers what the server has drawn for the member; one draw at a time, and one whose answer
 * got lost is looked for and not taken again.
 */
export function useDraw(module: DrawModule) {
  const page = thisPage()
  const keys = { id: page.opt.id }
  const game = useAnswer<DrawGame>(`${module}/index`, () => keys, { refused: 'back', needs: ['info'] })
  const newestOf = ({ record }: Pick<DrawGame, 'record'>) => toNumber(record ? record.id : 0)
  const remain = computed(() => toNumber(game.value?.remain))

  async function draw(): Promise<DrawnPrize | undefined> {
    const before = newestOf(game.value!)
    const look = async () => {
      const answer = await App.get<DrawGame>(`${module}/index`, keys)
      return answer?.info && (newestOf(answer) > before ? answer : false)
    }
    const drawn = await page.act<Pick<DrawGame, 'remain' | 'record'>>(`${module}/draw`, keys, {
      waiting: '抽奖中',
      quiet: true,
      lost: () => findOutcome(look),
    })
    if (!drawn?.record) return undefined
    game.value = { ...game.value!, remain: drawn.remain, record: drawn.record }
    return drawn.record
  }

  return { game, remain, draw }
}
