/*
 * Gives members their notices, a page at a time or one by id, from sample rows made per member.
 */
import type { MemberNotice } from '@/records/notice'
import { pageOf, type AnswerOf, type Ask } from '../ask'
import { ofMember } from '../records'
import { now } from '../texts'

const day = 86400

/**
 * `age` is the index: the first notice is dated now, the second 9 * 86400 = 777600 seconds
 * earlier.
 */
const notices = ofMember<MemberNotice & { id: number }>(() =>
  [
    ['年检提醒', '您的车辆 浙A8M520 将于下月到期年检，请提前预约检测站。'],
    ['欢迎登记车辆', '设置好日期后，保险、年检和保养到期前都会通知您。'],
  ].map(([title, content], age) => ({
    title,
    content,
    createtime: now() - age * 9 * day,
  })),
)

export const list = (ask: Ask): AnswerOf<'ApiMemberNotice/list'> => ({
  status: 1,
  data: pageOf(notices.of(ask).rows, ask),
})

export const msgDetails = (ask: Ask): AnswerOf<'ApiMemberNotice/msgDetails'> => ({
  status: 1,
  data: notices.of(ask).find(ask.data.id),
})
