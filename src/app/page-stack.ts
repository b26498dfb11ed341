import { shallowReactive } from 'vue'
import type { OpenPage } from './open-page'

/** The open pages, the visible one last. The ones below stay alive; the same path can stand here twice. */
export const stack = shallowReactive<OpenPage[]>([])

/** How the last change came about, for the animation. */
export const lastMove = shallowReactive({ kind: 'none' as 'push' | 'pop' | 'none' })

export function topPage(): OpenPage | undefined {
  return stack.at(-1)
}

/** Closes the pages above the place `index`. */
export function closeAbove(index: number) {
  changeStack('pop', index + 1)
}

/** Keeps the first pages and puts `opened` on them. */
export function changeStack(kind: typeof lastMove.kind, keep: number, ...opened: OpenPage[]) {
  lastMove.kind = kind
  stack.splice(Math.max(keep, 0), Infinity, ...opened).forEach((page) => page.close())
}
