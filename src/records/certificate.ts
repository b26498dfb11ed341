import type { Loose } from '@/records/loose'

/** A certificate with the papers that prove it. */
export interface CertificateRecord {
  id: Loose
  /** Its name, and whose it is. */
  cname: string
  name: string
  tel?: string
  /** Set: the member may open it. */
  auth?: unknown
  school?: string
  educationname?: string
  job_name?: string
  /** In lists one picture. */
  certificate_pic?: string[] | string
  idcard_pic_front?: string[] | ''
  idcard_pic_back?: string[] | ''
  /** 0 waiting, 1 under review, 2 rejected; the same in words. */
  ischecked?: Loose
  checkstatus?: string
  check_reason?: string
}
