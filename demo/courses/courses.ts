/*
 * Holds the courses with their chapters and the category tree, together with the lookups the
 * endpoints share. A course points to its category through `cid`, and chapters live inside their
 * course, so `chapterWith` searches through all courses and returns both. The records are shared
 * and live: a change to one, such as its read count, is seen by every later request.
 */
import type { CourseRecord } from '@/records/course'
import { oneOf, refuse, type Fields, type Own } from '../ask'
import { block, pageOfBlocks } from '../pages/blocks'

/** A chapter as the operator has made it. */
export interface Chapter {
  /**
   * Must be unique across all courses, since `chapterWith` and the study records know a chapter by
   * this id alone.
   */
  id: number
  name: string
  /** 1 text, 2 sound, 3 film. */
  kctype: 1 | 2 | 3
  /** Of a sound or film, in seconds. */
  length?: number
  /**
   * Each entry becomes a paragraph of its own.
   */
  text?: string[]
  /** Open to those who haven't bought the course; of a film only so many seconds. */
  free?: boolean | number
  isjinzhi?: 1
}

export interface Course extends Fields {
  id: number
  name: string
  pic: string
  /**
   * An amount as text, such as '39.00'. Turn it into a number before testing for zero, because
   * '0.00' is true as text.
   */
  price: string
  cid: number
  chapters: Chapter[]
}

/**
 * Length of the sample film in seconds, shared by the chapters that play it.
 */
const film = 5

/**
 * The second entry also serves as the example in the lecturer's pages, which take it by position,
 * so the order matters.
 */
export const courses: Course[] = [
  {
    id: 1,
    cid: 111,
    name: '在家泡好一杯茶：从选茶到出汤',
    pic: '/upload/teapot.svg',
    price: '39.00',
    market_price: '99.00',
    readnum: 1286,
    isdt: 1,
    about: '三节课，说清楚水温、投茶量和出汤时间。学完答题，合格即发结业证书。',
    chapters: [
      {
        id: 11,
        name: '认识六大茶类',
        kctype: 1,
        free: true,
        text: [
          '绿茶、白茶、黄茶、青茶、红茶、黑茶，差别在于发酵的程度。',
          '第一次喝茶，可以从清淡的白茶开始。',
        ],
      },
      { id: 12, name: '水温与出汤', kctype: 3, length: film, free: 2, isjinzhi: 1 },
      { id: 13, name: '听一壶水开：分辨蟹眼与鱼眼', kctype: 2, length: 60 },
    ],
  },
  {
    id: 2,
    cid: 211,
    name: '每天五分钟整理术',
    pic: '/upload/basket.svg',
    price: '0.00',
    market_price: '0.00',
    readnum: 3520,
    orderlearn: 1,
    learnhg: 1,
    about: '从一个抽屉开始。按顺序学习，每章答题合格后进入下一章。',
    chapters: [
      {
        id: 21,
        name: '先清空，再分类',
        kctype: 1,
        text: ['把抽屉里的东西全部拿出来，擦干净抽屉。', '一年没有用过的，放进“待送走”的盒子。'],
      },
      { id: 22, name: '边听边整理', kctype: 2, length: 60 },
      { id: 23, name: '三步叠好一件衣服', kctype: 3, length: film },
    ],
  },
]

/**
 * Three levels deep, with the courses filed under the lowest. Ids must not repeat between levels,
 * since a search goes through the whole tree and stops at the first match.
 */
export const categories: Fields[] = [
  {
    id: 1,
    name: '茶与咖啡',
    child: [
      {
        id: 11,
        name: '茶',
        child: [
          { id: 111, name: '泡茶', pic: '/upload/teapot.svg' },
          { id: 112, name: '茶点', pic: '/upload/cake.svg' },
        ],
      },
      {
        id: 12,
        name: '咖啡',
        ishide: 1,
        child: [{ id: 121, name: '手冲', pic: '/upload/coffee.svg' }],
      },
    ],
  },
  {
    id: 2,
    name: '居家',
    child: [{ id: 21, name: '整理', child: [{ id: 211, name: '收纳', pic: '/upload/basket.svg' }] }],
  },
]

export const courseWith = (id: unknown): Course => oneOf(courses, id, '课程不存在')

export function chapterWith(id: unknown): [Course, Chapter] {
  // Ids from a request may be text, so '12' finds chapter 12 and brings course 1 with it. The
  // refusal comes after every course has been searched.
  for (const course of courses)
    for (const chapter of course.chapters) if (chapter.id === Number(id)) return [course, chapter]
  return refuse('章节不存在')
}

/**
 * Joins the lines into a single rich text block; an empty list gives a block without content.
 */
export const textBlocks = (lines: string[]) =>
  pageOfBlocks(
    block('richtext', { padding_x: 10, padding_y: 8 }, '', lines.map((line) => `<p>${line}</p>`).join('')),
  )

/** As lists show it. */
export const courseRow = ({
  id,
  name,
  pic,
  price,
  market_price,
  readnum,
  chapters,
}: Course): Own<CourseRecord> => ({
  id,
  bid: 0,
  name,
  pic,
  price,
  market_price,
  readnum,
  kcnum: chapters.length,
})
