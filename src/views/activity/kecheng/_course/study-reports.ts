import { shallowRef } from 'vue'
import { App, isRefused, same, toList } from '@/app'
import { onOnline } from '@/phone/app-events'
import type { CourseEntry } from '@/records/course'

/** How far the member is with a chapter. */
interface StudyReport {
  /** The study record of the chapter. */
  logid: number | string
  currentTime: number
  playJd: number
}

/** The newest progress that the server has told in return. */
export const heard = shallowRef<{ logid: StudyReport['logid']; jindu?: CourseEntry['jindu'] }>()

/** Each member's own. A guest has none. */
const key = () => `study_reports_${App.globalData.mid}`
const pause = 10_000

/** What no answer has confirmed yet: the newest report of each chapter. It outlives the app. */
const unsent = () => toList(App.getCache(key()) as StudyReport[])
const others = ({ logid }: StudyReport) => unsent().filter((other) => !same(other.logid, logid))

export const unsentReport = (logid: unknown) => unsent().find((report) => same(report.logid, logid))

let last: Promise<void> = Promise.resolve()
let again: ReturnType<typeof setTimeout>

/** Tells the server, and again until it has heard. */
export function tellStudy(report: StudyReport): Promise<void> {
  App.setCache(key(), [report, ...others(report)])
  return tellUnsent()
}

/** One report goes after the other: a slow one must not take the member back to where they were. */
export const tellUnsent = () => (last = last.then(send))
onOnline(tellUnsent)

async function send() {
  clearTimeout(again)
  for (const report of unsent()) {
    const { answer, isLost } = await App.send<{ jindu?: CourseEntry['jindu'] }>('ApiKecheng/addstudy', report)
    if (isLost) again = setTimeout(tellUnsent, pause)
    if (!answer) return
    if (JSON.stringify(unsentReport(report.logid)) === JSON.stringify(report))
      App.setCache(key(), others(report))
    if (!isRefused(answer, '1')) heard.value = { logid: report.logid, jindu: answer.jindu }
  }
}
