interface Drag {
  axis: 'x' | 'y'
  /** Where the finger is, seen from where it went down, in screen pixels. */
  move: (distance: number) => void
  /** It has been lifted; the speed is in pixels per millisecond. Without a distance the drag doesn't count. */
  end: (distance: number, speed: number) => void
}

const slip = 8

/**
 * Follows a finger along one axis: `<div v-on="drag">`. One that sets out along the other axis, or only taps, is left to
 * others. What is dragged wants `touch-action: none`.
 */
export function useDrag({ axis, move, end }: Drag) {
  let from: { x: number; y: number; at: number } | undefined
  let isOurs = false

  const lift = (event: PointerEvent) => {
    // Another finger, such as one that rested on the edge, says nothing about this one.
    if (!event.isPrimary) return
    if (from && isOurs) {
      const distance = event.type === 'pointerup' ? along(event, from) : 0
      end(distance, distance / (event.timeStamp - from.at))
    }
    from = undefined
  }
  const along = (event: PointerEvent, { x, y }: { x: number; y: number }) =>
    axis === 'x' ? event.clientX - x : event.clientY - y

  return {
    pointerdown(event: PointerEvent) {
      if (!event.isPrimary) return
      from = { x: event.clientX, y: event.clientY, at: event.timeStamp }
      isOurs = false
    },
    pointermove(event: PointerEvent) {
      if (!from || !event.isPrimary) return
      if (!isOurs) {
        const [x, y] = [event.clientX - from.x, event.clientY - from.y].map(Math.abs)
        if (Math.max(x, y) < slip) return
        if (x > y !== (axis === 'x')) return (from = undefined)
        isOurs = true
        // What lies under the finger in the end isn't tapped.
        ;(event.currentTarget as HTMLElement).setPointerCapture(event.pointerId)
      }
      move(along(event, from))
    },
    pointerup: lift,
    pointercancel: lift,
    // A quick swipe is no scroll either: the next tap would only stop it.
    touchmove: (event: TouchEvent) => event.preventDefault(),
  }
}
