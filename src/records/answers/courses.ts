import type { Category } from '@/records/category'
import type { CertificateRecord } from '@/records/certificate'
import type {
  CourseEntry,
  QuizRecord,
  QuizFault,
  CourseRecord,
  CourseChapter,
  Lecturer,
} from '@/records/course'
import type { LineOrderRecord } from '@/records/line-order'
import type { Loose } from '@/records/loose'

export interface CoursesAnswers {
  'ApiCertificate/detail': {
    info: CertificateRecord
    kfurl?: string
  }
  'ApiCertificate/edit': {
    info: CertificateRecord
  }
  'ApiCertificate/getlist': {
    data: CertificateRecord[] | ''
    /** What is told to those whose level shows no details, and how they get another. */
    set?: { uplevel_text?: string; uplevel_url?: string }
  }
  'ApiCertificate/getmylist': { data: CertificateRecord[] | '' }
  'ApiKecheng/complete': {
    detail: QuizRecord
  }
  'ApiKecheng/error': { datalist: QuizFault[] | '' }
  'ApiKecheng/getlist': { data: CourseRecord[] | '' }
  'ApiKecheng/getmululist': { data: CourseEntry[] | '' }
  'ApiKecheng/lecturerapply': {
    info?: Lecturer | ''
    /** How an earlier application stands. */
    statustext?: string
    xieyi_show?: Loose
    /** Rich text. */
    xieyi?: string
  }
  'ApiKecheng/lecturercenter': {
    info: Lecturer
    /** What the lecturer teaches, each with a word on how it stands. */
    datalist?: (Pick<CourseRecord, 'id' | 'name'> & { statustext?: string })[] | ''
  }
  'ApiKecheng/lecturerlist': { datalist: Lecturer[] | '' }
  'ApiKecheng/lecturersend': { data?: Partial<CourseRecord> & { desc?: string } }
  'ApiKecheng/list': {
    clist?: Category[] | ''
  }
  'ApiKecheng/mldetail': {
    detail: CourseChapter
    /** 1: the member has taken the quiz of the course. */
    iskaoshi?: Loose
    /** The quiz follows a complete film by itself. */
    isauto?: Loose
    /** 0 no choice of speed, 1 a button, 2 the choice lies open. */
    showspeed?: Loose
    speedlist?: string[] | ''
    studylog?: { id: Loose } | ''
  }
  'ApiKecheng/orderlist': { datalist: CourseOrder[] | '' }
  'ApiKecheng/recordlog': { datalist: QuizRecord[] | '' }
}

export interface CourseOrder extends LineOrderRecord {
  /** Who has ordered it, as its lecturer sees it. */
  nickname?: string
}
