import { App, same, toList, type Answer } from '@/app'
import type { CourseEntry } from '@/records/course'

/** How far the member is with a chapter. */
export interface StudyReport {
  /** The study record of the chapter. */
  logid: number | string
  currentTime: number
  playJd: number
}

interface StudyAnswer {
  jindu?: CourseEntry['jindu']
}

const key = 'study_reports'

/** What no answer has confirmed yet: the newest report of each chapter. It outlives the app. */
const unsent = () => toList(App.getCache(key) as StudyReport[])
const others = ({ logid }: StudyReport) => unsent().filter((other) => !same(other.logid, logid))

export const unsentReport = (logid: unknown) => unsent().find((report) => same(report.logid, logid))

let last: Promise<unknown> = Promise.resolve()

/**
 * Tells the server, and with it what didn't get through before. One report goes after the other: a slow one must not
 * take the member back to where they were.
 */
export function tellStudy(report: StudyReport): Promise<Answer<StudyAnswer> | undefined> {
  App.setCache(key, [report, ...others(report)])
  const told = last.then(async () => {
    const answer = await send(report)
    if (answer) for (const other of others(report)) if (!(await send(other))) break
    return answer
  })
  last = told
  return told
}

async function send(report: StudyReport) {
  const { answer } = await App.send<StudyAnswer>('ApiKecheng/addstudy', report)
  const isNewest = JSON.stringify(unsentReport(report.logid)) === JSON.stringify(report)
  if (answer && isNewest) App.setCache(key, others(report))
  return answer
}
