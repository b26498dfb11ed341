import { refuse, type AnswerOf, type Ask } from '../ask'
import { goodWith } from './product'

/** A lamp without a ground, and rooms in which it can be tried. */
export function diylight({ data }: Ask): AnswerOf<'ApiShop/diylight'> {
  const { pic } = goodWith(data.id) ?? refuse('商品不存在或已下架')
  return {
    status: 1,
    diypics: [`/scene/alone/${pic}`, '/scene/alone/lantern.svg'],
    rooms: ['/upload/room-twin.svg', '/upload/room-tatami.svg'],
  }
}
