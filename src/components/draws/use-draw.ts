import { computed } from 'vue'
import { App, assumed, same, since, thisPage, toNumber, useAnswer } from '@/app'
import type { DrawGame, DrawnPrize } from '@/records/draw'

/** Where each game is asked. */
export const games = {
  wheel: {
    state: assumed.wheel,
    draw: assumed.wheelDraw,
    prizes: assumed.wheelPrizes,
    address: assumed.wheelAddress,
  },
  scratchCard: {
    state: assumed.scratchCard,
    draw: assumed.scratchDraw,
    prizes: assumed.scratchPrizes,
    address: assumed.scratchAddress,
  },
}
export type GameName = keyof typeof games

/** Not every draw wins. */
export const isPrize = ({ iswin }: DrawnPrize) => !same(iswin, 0)

/**
 * A game of prizes. `draw` answers what the server has drawn for the member; one draw at a time, and one whose answer
 * got lost is looked for and not taken again.
 */
export function useDraw(name: GameName) {
  const page = thisPage()
  const endpoints = games[name]
  const keys = { id: page.opt.id }
  const game = useAnswer<DrawGame>(endpoints.state, () => keys, { refused: 'back', needs: ['info'] })
  const newestOf = ({ record }: Pick<DrawGame, 'record'>) => toNumber(record ? record.id : 0)
  const remain = computed(() => toNumber(game.value?.remain))

  async function draw(): Promise<DrawnPrize | undefined> {
    const look = async () => {
      const answer = await App.get<DrawGame>(endpoints.state, keys)
      return answer?.info ? answer : undefined
    }
    const drawn = await page.act<Pick<DrawGame, 'remain' | 'record'>>(endpoints.draw, keys, {
      waiting: '抽奖中',
      quiet: true,
      lost: since(look, (now, before) => newestOf(now) > newestOf(before) && now),
    })
    if (!drawn?.record) return undefined
    game.value = { ...game.value!, remain: drawn.remain, record: drawn.record }
    return drawn.record
  }

  return { game, remain, draw }
}
