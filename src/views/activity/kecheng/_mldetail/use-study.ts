import { watch } from 'vue'
import { App, isOn, isRefused, same, thisPage, toNumber } from '@/app'
import { watchPercent } from '@/components/player/progress'
import { usePlayer } from '@/components/player/use-player'
import type { CourseChapter, CourseEntry } from '@/records/course'
import { isComplete } from '../_course/gates'
import { heard, tellStudy, unsentReport } from '../_course/study-reports'
import { isFilm, isSkip, previewEnd } from './study-rules'

interface Study {
  chapter: () => CourseChapter
  /** The chapter in the catalogue, once that has loaded so far. */
  entry: () => CourseEntry | undefined
  /** A complete film leads to the quiz of the course. */
  quizFollows: () => boolean
}

/** Plays a chapter by the rules of its course, and tells the server how far the member is. */
export function useStudy({ chapter, entry, quizFollows }: Study) {
  const page = thisPage()
  let logid: number | string | undefined
  let hasBegun = false
  /** How far the member has come, in seconds and in whole percent. */
  let seen = 0
  let percent = 0
  let told: Promise<void> | undefined
  let isAsking = false
  let hasLed = false

  const player = usePlayer({
    report: tell,
    renew: page.getdata,
    locked(position) {
      const isDone = percent === 100 || isComplete(entry()?.jindu)
      if (isDone || !isSkip(chapter(), seen, position)) return false
      App.error(isFilm(chapter()) ? '未完整看完该视频，不能快进' : '未完整听完该音频，不能快进', 2000)
      return true
    },
    moved(position, length) {
      const end = previewEnd(chapter())
      if (end && position > end) return void offer(end)
      seen = Math.max(seen, position)
      percent = Math.max(percent, watchPercent(position, length))
      const own = entry()
      if (own && !isComplete(own.jindu) && percent > toNumber(own.jindu)) own.jindu = percent.toFixed(1)
    },
    async ended() {
      if (!isFilm(chapter())) return
      const { id, kcid, is_give_score } = chapter()
      if (isOn(is_give_score)) void award(id)
      if (hasLed || percent < 100 || !quizFollows()) return
      // The server offers the quiz to those who have studied.
      await told
      if (unsentReport(logid)) return
      hasLed = true
      page.goto(`tiku?id=${kcid}`)
    },
  })

  function tell() {
    if (logid === undefined) return
    told = tellStudy({ logid, currentTime: player.position, playJd: percent })
  }

  // The catalogue may come later than the answer.
  watch([heard, entry], ([answer, own], [before]) => {
    const isNews = answer !== before
    if (!answer || !own || !same(answer.logid, logid) || !(isNews || !isOn(own.study_status))) return
    if (answer.jindu !== undefined) own.jindu = answer.jindu
    if (!isComplete(own.jindu) || isOn(own.study_status)) return
    own.study_status = 1
    // It may have been the last one before the quiz of the course.
    if (isNews && isOn(chapter().isdt)) page.getdata()
  })

  async function offer(end: number) {
    player.stopAt(end)
    if (isAsking) return
    isAsking = true
    const wants = await App.confirm('试看时长已结束，前去开通继续观看')
    isAsking = false
    if (wants) page.goto(`/activity/kecheng/product?id=${chapter().kcid}`)
  }

  async function award(kccid: number | string) {
    const { answer, isLost } = await App.send('ApiKecheng/givescore', { kccid }, 'GET')
    if (isLost) page.after(10_000, () => award(kccid))
    if (answer && !isRefused(answer)) App.success(answer.msg)
  }

  return {
    player,
    /** Goes on where the member has stopped, which the server may not know yet. Later calls change nothing. */
    begin(id: number | string | undefined) {
      if (logid !== undefined) return
      const unsent = unsentReport(id)
      if (!hasBegun) player.position = seen = unsent?.currentTime ?? toNumber(chapter().startTime)
      hasBegun = true
      if (id === undefined) return
      logid = id
      percent = Math.max(percent, unsent?.playJd ?? 0)
      tell()
    },
  }
}
