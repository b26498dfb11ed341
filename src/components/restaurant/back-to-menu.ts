import type { OpenPage } from '@/app'
import { closeAbove, stack, topPage } from '@/app/page-stack'
import { linkOf } from '@/components/goods/selling-lines/lines'
import type { Loose } from '@/records/loose'
import type { Family } from './family'

/** The menu that the guest has come from still knows of a booking, or of the waiter; the link of a new one doesn't. */
export function backToMenu(page: OpenPage, { line }: Family, bid: Loose, mode?: 'redirect') {
  const link = linkOf(line, 'index', { bid })
  const below = stack.findLastIndex(({ path }) => link.startsWith(`/${path}?`))
  if (below < 0) page.goto(link, mode)
  else if (topPage() === page) closeAbove(below)
}
