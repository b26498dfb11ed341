import type { VisionRecord } from '@/records/vision'
import type { Ask } from '../ask'
import { ofMember } from '../records'

const types = ['', '近视', '远视', '远近两用']

/** What members have had measured. */
export const prescriptions = ofMember<VisionRecord & { id: number }>(() => [
  {
    name: '日常佩戴',
    type: 1,
    is_ats: 1,
    check_time: '2026-09-12',
    nickname: '小满',
    double_ipd: 0,
    degress_right: '-2.75',
    degress_left: '-3.00',
    ats_right: '-0.50',
    ats_left: '-0.75',
    ats_zright: '175',
    ats_zleft: '10',
    ipd: '62.00',
    correction_right: '1.0',
    correction_left: '1.0',
  },
])

/** With its type in words. */
export const shownPrescription = (record: VisionRecord) => ({
  ...record,
  typetxt: types[Number(record.type)],
})

/** What a line of an order tells of the prescription that it is made to, if any. */
export function madeTo(ask: Ask, id: number) {
  const record = prescriptions.of(ask).rows.find((one) => one.id === id)
  return record && { has_glassrecord: 1, glassrecord: shownPrescription(record) }
}
