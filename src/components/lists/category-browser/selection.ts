import { same, toList } from '@/app'
import type { Category } from '@/records/category'

/** How the levels of the category tree are laid out, and what a choice lists. */
export interface Levels {
  /** The first level stands in tabs at the top, the column shows what is below the chosen one, or all of it. */
  hasTabs: boolean
  /** What is below the chosen entry of the column stands in a strip over the list. */
  hasStrip: boolean
}

/** Two levels: the first in the column, the second in the strip. */
export const columnAndStrip: Levels = { hasTabs: false, hasStrip: true }

/** The places chosen on each level, -1 for "全部", and the category that is listed. */
export interface Selection {
  top: number
  left: number
  strip: number
  cid: Category['id']
}

const below = (category?: Category) => toList(category?.child)

export function columnOf(tree: Category[], { hasTabs }: Levels, top: number): Category[] {
  return hasTabs ? below(tree[top]) : tree
}

/** The category whose children stand in the strip, if there is a strip. */
export function stripOf(tree: Category[], levels: Levels, { top, left }: Selection): Category | undefined {
  const chosen = columnOf(tree, levels, top)[left]
  return levels.hasStrip && below(chosen).length ? chosen : undefined
}

export function chooseTop(tree: Category[], top: number): Selection {
  return { top, left: -1, strip: -1, cid: tree[top].id }
}

export function chooseLeft(tree: Category[], levels: Levels, top: number, left: number): Selection {
  const all = (levels.hasTabs && tree[top]?.id) || 0
  const cid = columnOf(tree, levels, top)[left]?.id ?? all
  return { top, left, strip: -1, cid }
}

export function chooseStrip(
  tree: Category[],
  levels: Levels,
  selection: Selection,
  strip: number,
): Selection {
  const parent = stripOf(tree, levels, selection)!
  return { ...selection, strip, cid: below(parent)[strip]?.id ?? parent.id }
}

/** The same choice in a tree that has changed since `before`. Where it is gone, what is above it is chosen. */
export function chosenIn(
  tree: Category[],
  before: Category[],
  levels: Levels,
  { top, left, strip }: Selection,
): Selection {
  const placeIn = (now: Category[], then: Category[], place: number) =>
    now.findIndex(({ id }) => same(id, then[place]?.id))
  const newTop = levels.hasTabs ? placeIn(tree, before, top) : 0
  if (newTop < 0) return openAt(tree, levels)
  const [now, then] = [columnOf(tree, levels, newTop), columnOf(before, levels, top)]
  const newLeft = placeIn(now, then, left)
  const chosen = chooseLeft(tree, levels, newTop, newLeft)
  if (!stripOf(tree, levels, chosen)) return chosen
  return chooseStrip(tree, levels, chosen, placeIn(below(now[newLeft]), below(then[left]), strip))
}

/** The page opens on the category of its link, when that stands on one of the first two levels. */
export function openAt(tree: Category[], levels: Levels, cid?: Category['id']): Selection {
  for (const [first, category] of tree.entries()) {
    const second = below(category).findIndex(({ id }) => same(id, cid))
    if (!same(category.id, cid) && second < 0) continue
    const [top, left, strip] = levels.hasTabs ? [first, second, -1] : [0, first, second]
    return { top, left, strip, cid: cid! }
  }
  return chooseLeft(tree, levels, 0, -1)
}
