import type { FoundMember } from '@/records/found-member'
import { oneOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { countCardsOf } from '../coupons/coupons'
import { formRecords, forms } from '../forms/forms'
import { members, type Member } from '../members'
import { timeText } from '../texts'

const shown = ({ id, nickname, headimg, tel }: Member): FoundMember => ({
  id,
  nickname,
  headimg,
  tel,
  sex: (id % 2) + 1,
  realname: ['周小兰', '林晓夏', '陈一舟'][id % 3],
  createtime: '2026-03-08 10:20:00',
  remark: id % 3 ? '' : '对花生过敏，请提前告知师傅',
})

const memberOfId = (mid: unknown) => oneOf(members, mid, '会员不存在')

export function searchmember(ask: Ask): AnswerOf<'ApiSearchmember/searchmember'> {
  const { keyword = '' } = ask.data
  const found = members
    .map(shown)
    .filter(({ nickname, realname, tel }) => `${nickname} ${realname} ${tel}`.includes(keyword))
  return { status: 1, count: found.length, datalist: pageOf(found, ask) }
}

export function memberdetail(ask: Ask): AnswerOf<'ApiSearchmember/memberdetail'> {
  return { status: 1, member: shown(memberOfId(ask.data.mid)) }
}

export function couponrecord(ask: Ask): AnswerOf<'ApiSearchmember/couponrecord'> {
  return { status: 1, datalist: pageOf(countCardsOf(memberOfId(ask.data.mid)), ask) }
}

export function formlog(ask: Ask): AnswerOf<'ApiSearchmember/formlog'> {
  const found = formRecords.rows
    .filter((record) => Object.values(record).includes(ask.data.tel))
    .map((record) => {
      const { name: title, content } = forms.find(record.formid)
      const formcontent = content.map((field) => ({ ...field, val12: 1 }))
      return { ...record, status: 1, title, formcontent, createtime: timeText(new Date(record.created)) }
    })
  return { status: 1, datalist: pageOf(found, ask) }
}
