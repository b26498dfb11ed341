/*
 * Lets staff look up members, with their coupons and submitted forms. Every handler starts from
 * the members known to whoever asks, so nobody outside that circle can be found, by id or by
 * number. Results are cut into pages last, after filtering and shaping.
 */
import type { FoundMember } from '@/records/found-member'
import { oneOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { countCardsOf } from '../coupons/coupons'
import { formRecords, forms } from '../forms/forms'
import type { Member } from '../members'
import { membersKnownTo, noteOf } from '../staff/known-members'
import { timeText } from '../texts'

/**
 * Picks single fields, so that passwords and the rest of the member stay out of the answer. The
 * note comes last and wins where names coincide.
 */
function shown(member: Member): FoundMember {
  const { id, nickname, headimg, tel } = member
  return { id, nickname, headimg, tel, ...noteOf(member) }
}

const memberIn = (ask: Ask) => oneOf(membersKnownTo(ask), ask.data.mid, '会员不存在')

export function searchmember(ask: Ask): AnswerOf<'ApiSearchmember/searchmember'> {
  const { keyword = '' } = ask.data
  // Shaped before filtering, because `realname` comes from the note and not from the member.
  const found = membersKnownTo(ask)
    .map(shown)
    .filter(({ nickname, realname, tel }) => `${nickname} ${realname} ${tel}`.includes(keyword))
  // `count` covers all matches, not just those on this page.
  return { status: 1, count: found.length, datalist: pageOf(found, ask) }
}

export function memberdetail(ask: Ask): AnswerOf<'ApiSearchmember/memberdetail'> {
  return { status: 1, member: shown(memberIn(ask)) }
}

export function couponrecord(ask: Ask): AnswerOf<'ApiSearchmember/couponrecord'> {
  return { status: 1, datalist: pageOf(countCardsOf(memberIn(ask)), ask) }
}

export function formlog(ask: Ask): AnswerOf<'ApiSearchmember/formlog'> {
  // Goes by phone number instead of id, since the records are matched by number, too.
  const { tel } = membersKnownTo(ask).find((member) => member.tel === ask.data.tel) ?? refuse('会员不存在')
  // A record belongs to the member if one of its values is exactly this number, whichever field it
  // was entered in.
  const found = formRecords.rows
    .filter((record) => Object.values(record).includes(tel))
    .map((record) => {
      const { name: title, content } = forms.find(record.formid)
      const formcontent = content.map((field) => ({ ...field, val12: 1 }))
      // Spread first, so that the form's title and the readable time replace what the record holds
      // under these names.
      return { ...record, status: 1, title, formcontent, createtime: timeText(new Date(record.created)) }
    })
  return { status: 1, datalist: pageOf(found, ask) }
}
