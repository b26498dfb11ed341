/*
 * Feeds `useDrag` handmade pointer events to check which finger ends a drag.
 */
import { expect, it, vi } from 'vitest'
import { useDrag } from './use-drag'

it('ends with the finger that it follows, not with another one', () => {
  const end = vi.fn()
  const drag = useDrag({ axis: 'y', move: () => {}, end })
  const event = (type: string, clientY: number, isPrimary = true) =>
    Object.assign(new Event(type), { clientX: 0, clientY, isPrimary }) as PointerEvent
  const move = event('pointermove', 20)
  Object.defineProperty(move, 'currentTarget', { value: { setPointerCapture: () => {} } })

  drag.pointerdown(event('pointerdown', 0))
  // 20 pixels down exceed the slip of 8.
  drag.pointermove(move)
  drag.pointerup(event('pointerup', 600, false))
  expect(end).not.toHaveBeenCalled()
  drag.pointerup(event('pointerup', 30))
  expect(end).toHaveBeenCalledExactlyOnceWith(30, expect.any(Number))
})
