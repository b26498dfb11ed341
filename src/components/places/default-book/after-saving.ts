import type { OpenPage } from '@/app'

/** Where the form of a book leads once it has saved: a book that adds a row for an order chooses it. */
export function afterSaving(page: OpenPage) {
  return page.opt.fromPage ? () => page.handBack({ isSaved: true }) : ('back and refresh' as const)
}
