/*
 * Serves business cards: showing, editing, saving and collecting them, and asking an owner for the
 * hidden e-mail. Each card carries two visitor lists, readers and keepers, both filled by visit. A
 * request lives on the reader's entry: applySeeaddfields sets isapply to 1, agreeSeeaddfields sets
 * it back to 0 with maysee true, and from then on index adds the e-mail for that reader.
 */
import { memberOf, pageOf, refuse, Stop, type AnswerOf, type Ask } from '../ask'
import type { Member } from '../members'
import { answersOf, ofMember } from '../records'
import { now } from '../texts'
import { posterOf } from '../drawings/poster'
import { bglist, cardOf, cards, type Visitor } from './cards'

const fields = {
  tel: { name: '电话', icon: '', required: 1, isshow: 1 },
  weixin: { name: '微信', icon: '', required: 0, isshow: 1 },
  address: { name: '地址', icon: '', required: 0, isshow: 1 },
  email: { name: '邮箱', icon: '', required: 0, isadd: '1' },
}
/**
 * Split so that edit can put address last, while the views of a card name tel and address alone.
 */
const { tel, address, ...others } = fields
/**
 * What each member has collected, with mpid as the card's id. addfavorite notes the same on the
 * card itself, in keepers, for the owner's side.
 */
const kept = ofMember<{ id: number; mpid: number; createtime: number }>()

/**
 * Returns the stored entry and not a copy, because callers set isapply on it. Whoever comes again
 * keeps the first entry with its createtime; a new one goes to the front, which is why visitors[0]
 * is the one just added.
 */
function visit(visitors: Visitor[], { id, nickname, headimg }: Member): Visitor {
  const known = visitors.find((one) => one.id === id)
  if (!known) visitors.unshift({ id, nickname, headimg, createtime: now() })
  return known ?? visitors[0]
}

export function index(ask: Ask): AnswerOf<'ApiMingpian/index'> {
  const { member } = ask.session
  const id = Number(ask.data.id)
  const own = cardOf(member)
  const card = id ? cards.find(id, '名片不存在') : own
  // A member who names no id and has no card yet is sent to the page where one is made.
  if (!card) throw new Stop({ status: 0, msg: '您还没有名片，先创建一张吧', url: '/pagesExt/mingpian/edit' })
  // Compares objects, not ids, so both lookups have to give the stored row itself.
  const isOwner = card === own
  // For owners the check ends before visit, so they never become readers of their own card here.
  // Without a login no entry is made either, and the e-mail stays hidden.
  const maySee = isOwner || (!!member && visit(card.readers, member).maysee)
  const { pagecontent, readers, email } = card
  // The e-mail is blanked here because it goes out separately, in addfields, once maySee holds;
  // otherwise moreaddfields tells the page that there is more to ask for.
  const info = { ...card, email: undefined, readers: undefined, keepers: undefined, pagecontent: undefined }
  return {
    status: 1,
    info,
    pagecontent,
    field_list: fields,
    field_list2: { tel, address },
    mid: member?.id ?? 0,
    islogin: member ? 1 : 0,
    viewmymp: !!own && !isOwner,
    open_haibao: 1,
    ...(maySee ? { addfields: { email } } : { moreaddfields: true }),
    ...(isOwner && { applyseenum: readers.filter(({ isapply }) => isapply).length }),
    bgbtncolor: 1,
    businessurl: card.id === 1 ? '/pagesExt/business/index?id=1' : '',
  }
}

/**
 * Without a card the form starts from the member's nickname, face and phone.
 */
export function edit(ask: Ask): AnswerOf<'ApiMingpian/edit'> {
  const member = memberOf(ask)
  const info = cardOf(member)
  return {
    status: 1,
    info: info ?? { realname: member.nickname, headimg: member.headimg, tel: member.tel },
    field_list: { tel, ...others, address },
    bglist,
    pagecontent: info?.pagecontent ?? [],
  }
}

export function save(ask: Ask) {
  const member = memberOf(ask)
  const { info, pagecontent } = ask.data
  const own = cardOf(member)
  // A member has one card, so saving again changes it under the same id. For a new one, mid and
  // the empty visitor lists come after info and win over fields of the same name in it.
  if (own) cards.change(own.id, { ...info, pagecontent })
  else cards.add({ ...info, mid: member.id, pagecontent, readers: [], keepers: [] })
  return { status: 1, msg: '保存成功' }
}

export function addfavorite(ask: Ask) {
  const card = cards.find(ask.data.id)
  const own = kept.of(ask)
  // Checked before anything is written, so a second attempt leaves both the member's list and the
  // card's keepers as they were.
  if (own.rows.some(({ mpid }) => mpid === card.id)) refuse('已经保存过了')
  own.add({ mpid: card.id, createtime: now() })
  visit(card.keepers, memberOf(ask))
  return { status: 1, msg: '保存成功' }
}

export function favorite(ask: Ask): AnswerOf<'ApiMingpian/favorite'> {
  const rows = kept.of(ask).rows.map((entry) => ({ ...entry, info: cards.find(entry.mpid) }))
  return { status: 1, data: pageOf(rows, ask), field_list2: { tel, address } }
}

export const { del: delfavorite } = answersOf(kept)

export function applySeeaddfields(ask: Ask) {
  // visit also makes the entry for somebody who asks without having opened the card before.
  visit(cards.find(ask.data.id).readers, memberOf(ask)).isapply = 1
  return { status: 1, msg: '申请已发送' }
}

export function agreeSeeaddfields(ask: Ask) {
  // Searches only the readers of the asking member's own card, so nobody can agree on behalf of
  // another owner. The id is compared strictly and must arrive as a number.
  const visitor = cardOf(memberOf(ask))?.readers.find(({ id }) => id === ask.data.id)
  Object.assign(visitor ?? refuse('申请不存在'), { isapply: 0, maysee: true })
  return { status: 1, msg: '已同意' }
}

export function getposter(ask: Ask) {
  const { id } = cardOf(memberOf(ask)) ?? refuse('您还没有名片')
  return { status: 1, poster: posterOf(ask, 'mingpian', id) }
}

export const readlog = (ask: Ask) => ({ status: 1, datalist: pageOf(cards.find(ask.data.id).readers, ask) })

export const favoritelog = (ask: Ask) => ({
  status: 1,
  datalist: pageOf(cards.find(ask.data.id).keepers, ask),
})

export function checkapplylog(ask: Ask) {
  const readers = cardOf(memberOf(ask))?.readers ?? []
  // isapply is undefined for those who only looked, 1 while they wait and 0 once agreed, so
  // settled requests stay in this list, whereas applyseenum in index counts just the waiting ones.
  const asking = readers.filter(({ isapply }) => isapply !== undefined)
  return { status: 1, datalist: pageOf(asking, ask) }
}

export function list(ask: Ask): AnswerOf<'ApiMingpian/list'> {
  const datalist = pageOf(cards.rows, ask).map((card) => {
    const { id, realname, touxian1, headimg, bgpic, tel, address } = card
    return { id, realname, touxian1, headimg, bgpic, tel, address }
  })
  return { status: 1, field_list2: { tel, address }, datalist }
}
