import { isOn, same, toNumber } from '@/app'
import type { CourseChapter } from '@/records/course'

export const isFilm = ({ kctype }: CourseChapter) => same(kctype, 3)

const hasPlace = ({ learnkey }: CourseChapter) => toNumber(learnkey) >= 0

/** After how many seconds of a film it has to be bought; 0: it may be seen as a whole. */
export function previewEnd(chapter: CourseChapter): number {
  return isFilm(chapter) && hasPlace(chapter) && isOn(chapter.ismianfei) ? toNumber(chapter.mianfei_time) : 0
}

/** So little further isn't a skip. */
const step = 2

/** Whether a move leaves out what must be studied; `seen` is how far the member has come. */
export function isSkip(chapter: CourseChapter, seen: number, position: number): boolean {
  return isOn(chapter.isjinzhi) && hasPlace(chapter) && position > seen + step
}
