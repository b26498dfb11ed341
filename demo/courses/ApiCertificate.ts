/*
 * Serves a certificate register that anyone can search beside a member's own certificates, which
 * they can list, open and correct. Public answers read the shared `certificates`; personal ones go
 * through `ownCertificates.of(ask)`, so an edit touches that member's rows alone.
 */
import { pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { certificates, ownCertificates } from './certificates'

/**
 * The two names are joined without a gap, and an empty keyword matches every row.
 */
const names = ({ cname, name }: { cname: string; name: string }) => cname + name

export function getlist(ask: Ask): AnswerOf<'ApiCertificate/getlist'> {
  const found = certificates.rows.filter((one) => names(one).includes(ask.data.keyword ?? ''))
  const set = { uplevel_text: '升级为银卡会员后可查看证书详情', uplevel_url: '/pagesExt/my/levelinfo' }
  return { status: 1, data: pageOf(found, ask), set }
}

export function getmylist(ask: Ask): AnswerOf<'ApiCertificate/getmylist'> {
  const found = ownCertificates.of(ask).rows.filter((one) => names(one).includes(ask.data.keyword ?? ''))
  // The list carries just the first picture, or '' when there is none, while `detail` hands out
  // the whole array.
  const data = pageOf(found, ask).map((one) => ({ ...one, certificate_pic: one.certificate_pic[0] ?? '' }))
  return { status: 1, data }
}

export function detail(ask: Ask): AnswerOf<'ApiCertificate/detail'> {
  const { id, ismy } = ask.data
  // Number matters here, because the text '0' would count as true.
  if (Number(ismy)) return { status: 1, info: ownCertificates.of(ask).find(id) }
  const info = certificates.find(id)
  if (!info.auth) refuse('无权限查看，请先升级')
  return { status: 1, info, kfurl: '/pagesB/kefu/index?bid=0' }
}

export const edit: Endpoint = {
  get: (ask): AnswerOf<'ApiCertificate/edit'> => ({
    status: 1,
    info: ownCertificates.of(ask).find(ask.data.id),
  }),
  post(ask) {
    const { id, cname, name, tel, school, educationname, job_name } = ask.data
    const { certificate_pic, idcard_pic_front, idcard_pic_back } = ask.data
    if (!certificate_pic?.length) refuse('请上传证书图片')
    // Whatever its state was, an edited certificate goes back to 0 and loses its old reason for
    // rejection.
    ownCertificates.of(ask).change(id, {
      cname,
      name,
      tel,
      school,
      educationname,
      job_name,
      certificate_pic,
      idcard_pic_front,
      idcard_pic_back,
      ischecked: 0,
      checkstatus: '待审核',
      check_reason: '',
    })
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}
