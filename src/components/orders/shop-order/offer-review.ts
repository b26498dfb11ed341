import { App, isOn, toList, type OpenPage } from '@/app'
import { showMessage } from '@/app/pushed-message'
import type { OrderRecord } from '@/records/order'

/** The news of the receipt stand in the same place. */
const timeToRead = 2000

/** What has been received leaves the tab that it stood in; the way to its review stays in sight for a while. */
export async function offerReview(page: OpenPage, { id }: OrderRecord) {
  const answer = await App.report('ApiOrder/detail', { id })
  const lines = toList(answer?.prolist).filter(({ iscomment }) => !isOn(iscomment))
  if (!isOn(answer?.shopset?.comment) || !lines.length) return
  const tourl =
    lines.length > 1 ? `/pagesExt/order/detail?id=${id}` : `/pagesExt/order/comment?ogid=${lines[0].id}`
  const data = { logo: lines[0].pic, title: '已经收货，商品还满意吗？', desc: '点这里写评价', tourl }
  page.after(timeToRead, () => showMessage({ type: 'notice', data }))
}
