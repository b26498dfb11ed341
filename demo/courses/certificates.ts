/*
 * Keeps the certificates: one list for everybody and one for each member, which starts with a
 * rejected example. `giveCertificate` adds to the member's list when a course is passed and
 * returns the link to the new entry.
 */
import { memberOf, type Ask, type Fields } from '../ask'
import { ofMember, ofAll } from '../records'
import { courseWith } from './courses'

interface Certificate extends Fields {
  id: number
  cname: string
  name: string
  tel: string
  /**
   * 0 waits to be checked, 2 is rejected, 3 is approved or issued.
   */
  ischecked: number
}

/**
 * Spreading copies the references alone, so all rows share these arrays. Replace a picture list as
 * a whole; pushing into one would change every certificate.
 */
const papers = {
  certificate_pic: ['/upload/certificate.svg'],
  idcard_pic_front: [] as string[],
  idcard_pic_back: [] as string[],
}

/** What everybody can look up. */
export const certificates = ofAll<Certificate>([
  {
    cname: '高级茶艺师',
    name: '沈清',
    tel: '0571-88880001',
    ischecked: 3,
    auth: 1,
    school: '浙江农林大学',
    educationname: '本科',
    job_name: '茶艺讲师',
    ...papers,
  },
  {
    cname: '整理收纳师',
    name: '周小木',
    tel: '0571-88880002',
    ischecked: 3,
    auth: 0,
    school: '',
    educationname: '大专',
    job_name: '整理师',
    ...papers,
  },
])

/** What a member has handed in or earned. */
export const ownCertificates = ofMember<Certificate>(({ nickname, tel }) => [
  {
    cname: '咖啡师（初级）',
    name: nickname,
    tel,
    ischecked: 2,
    checkstatus: '审核驳回',
    check_reason: '证书图片不清晰，请重新上传',
    school: '',
    educationname: '本科',
    job_name: '店员',
    ...papers,
  },
])

/** Who passes the quiz of a course has its certificate at once; answers where it is. */
export function giveCertificate(ask: Ask, kcid: number): string {
  const member = memberOf(ask)
  // Keeps what stands before the full-width colon: '在家泡好一杯茶：从选茶到出汤' becomes '在家泡好一杯茶'. A name
  // without one stays whole.
  const course = courseWith(kcid).name.split('：')[0]
  const { id } = ownCertificates.of(ask).add({
    cname: `《${course}》结业证书`,
    name: member.nickname,
    tel: member.tel,
    ischecked: 3,
    checkstatus: '已颁发',
    school: '',
    educationname: '',
    job_name: '',
    ...papers,
  })
  // `ismy=1` makes the detail page look among the member's own certificates, where this id
  // belongs.
  return `/pagesA/certificate/detail?ismy=1&id=${id}`
}
