import { isOn, same, toList } from '@/app'
import type { CertificateRecord } from '@/records/certificate'

export const isRejected = ({ ischecked }: CertificateRecord) => same(ischecked, 2)

/** What has become of a certificate that was handed in, in a word and in its colour. */
export function reviewState(certificate: CertificateRecord): { text: string; look?: 'good' | 'bad' } {
  const { ischecked, checkstatus = '', check_reason = '' } = certificate
  if (isOn(ischecked)) return { text: '审核中', look: 'good' }
  if (isRejected(certificate))
    return { text: ['审核驳回', check_reason].filter(Boolean).join(','), look: 'bad' }
  return { text: same(ischecked, 0) ? '待审核' : checkstatus }
}

/** Pictures come as a list, or as one alone. */
export const picsOf = (pics: CertificateRecord['certificate_pic']) =>
  (typeof pics === 'string' ? [pics] : toList(pics)).filter(Boolean)
