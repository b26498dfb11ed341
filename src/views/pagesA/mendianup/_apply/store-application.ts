/*
 * Takes a store's application from the kept record into the form and back. entryOf makes plain
 * text and lists of the record, faultOf looks for the first thing that is wrong, and recordOf
 * joins the pictures and splits the region again for sending. Commas part the values both ways.
 */
import { isSet, t, type Fault } from '@/app'
import { accountFault, isRejected } from '@/components/field-work/application/application'
import type { KeptStore } from '@/records/store'

/**
 * Null and undefined become "", but a 0 stays as "0".
 */
const text = (value: unknown) => String(value ?? '')
/**
 * Splitting "" gives one empty piece. The filter drops it, so that no picture means a length of 0,
 * which faultOf relies on.
 */
const listOf = (value: unknown) => text(value).split(',').filter(Boolean)

/** What stands in the form at first: what was sent before, but never a password. */
export function entryOf(info: KeptStore = {}) {
  return {
    name: text(info.name),
    tel: text(info.tel),
    pic: listOf(info.pic),
    pics: listOf(info.pics),
    region: [info.province, info.city, info.district].filter(Boolean).join(),
    xqname: text(info.xqname),
    latitude: text(info.latitude),
    longitude: text(info.longitude),
    address: text(info.address),
    subname: text(info.subname),
    cids: listOf(info.cids),
    un: text(info.un),
    pwd: '',
    repwd: '',
  }
}
export type Entry = ReturnType<typeof entryOf>

export function faultOf(entry: Entry, info: KeptStore | undefined, servesCommunity: boolean): Fault {
  const word = t('门店')
  const faults: Fault[] = [
    !entry.name && `请填写${word}名称`,
    !entry.tel && ['请填写手机号码', '联系电话'],
    !entry.pic.length && `请上传${word}主图`,
    !entry.pics.length && `请上传${word}图片`,
    !entry.region && `请选择${word}地址`,
    servesCommunity && !entry.xqname && '请输入社区名称',
    !entry.address && '请填写详细地址',
    accountFault(entry, !isSet(info?.id)),
  ]
  // The member is told one fault at a time, in the order above, and undefined means that the form
  // can go.
  return faults.find(Boolean)
}

/** The application as it is sent. */
export function recordOf({ region, pic, pics, ...entry }: Entry, info?: KeptStore): object {
  const [province = '', city = '', district = ''] = region.split(',')
  // A first application has no id: this is then false, and spreading false adds no key.
  const id = isSet(info?.id) && { id: info.id }
  return { ...entry, ...id, province, city, district, pic: pic.join(), pics: pics.join() }
}

/** Only one that was rejected can be sent again. */
export const isWaiting = (info?: KeptStore) => isSet(info?.id) && !isRejected(info)
