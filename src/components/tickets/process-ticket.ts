/*
 * Fetches the processing flows and hands them with the ticket's id to a dialog.
 */
import { App, isRefused, toList, type OpenPage } from '@/app'
import type { Loose } from '@/records/loose'
import ProcessSheet from './process-sheet.vue'

/** Lets the staff choose the next step of a ticket. */
export async function processTicket(page: OpenPage, id: Loose) {
  const answer = await App.showLoading(() => App.post('ApiAdminWorkorder/getliucheng'))
  if (!answer) return
  const flows = toList(answer.datalist)
  // A refusal and an empty list both end here, so the sheet opens only with something to choose
  // from.
  if (isRefused(answer) || !flows.length) return App.error(answer.msg || '还没有设置处理流程')
  await page.openDialog(ProcessSheet, { id, flows })
}
