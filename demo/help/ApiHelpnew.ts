/*
 * Serves the help pages from fixed tables: `lists` narrows the questions by category, topic and
 * keyword, and `detail` wraps one answer as a paragraph. The tables refer to each other by id, so
 * a new question needs an existing `cid`.
 */
import { oneOf, pageOf, type AnswerOf, type Ask } from '../ask'

const clist = [
  { id: 1, name: '购物' },
  { id: 2, name: '配送' },
  { id: 3, name: '售后' },
]
/**
 * Here `cid` is the category a topic belongs to; category 2 has no topics.
 */
const cidlist = [
  { id: 11, cid: 1, name: '支付' },
  { id: 12, cid: 1, name: '优惠券' },
  { id: 31, cid: 3, name: '退款' },
]
/**
 * `child` is the id of a topic, or 0 where the category has none.
 */
const questions = [
  {
    id: 1,
    cid: 1,
    child: 11,
    is_hot: 1,
    name: '付款后还能修改收货地址吗？',
    answer: '发货前可以联系客服修改；发货后请联系快递改派。',
  },
  {
    id: 2,
    cid: 1,
    child: 12,
    is_hot: 0,
    name: '优惠券为什么不能用？',
    answer: '请查看券上写明的门槛、商品范围和有效期。',
  },
  {
    id: 3,
    cid: 2,
    child: 0,
    is_hot: 1,
    name: '多久能送到？',
    answer: '江浙沪一般次日达，其他地区两到四天。',
  },
  {
    id: 4,
    cid: 3,
    child: 31,
    is_hot: 0,
    name: '退款什么时候到账？',
    answer: '审核通过后原路退回，余额即时到账，银行卡一到三个工作日。',
  },
]

export function lists(ask: Ask): AnswerOf<'ApiHelpnew/lists'> {
  const { cid, child_id, keyword = '' } = ask.data
  // A missing, zero or non-numeric id switches its filter off. Filters that are on must all match,
  // and the keyword is looked for in the title, not in the answer.
  const found = questions.filter(
    (question) =>
      (!Number(cid) || question.cid === Number(cid)) &&
      (!Number(child_id) || question.child === Number(child_id)) &&
      question.name.includes(keyword),
  )
  return {
    status: 1,
    pic: '/upload/banner-member.svg',
    clist,
    cidlist: cidlist.filter((topic) => !Number(cid) || topic.cid === Number(cid)),
    datalist: pageOf(found, ask),
  }
}

export function detail({ data }: Ask) {
  const { name, answer } = oneOf(questions, data.id, '问题不存在')
  return { status: 1, data: { name, content: `<p>${answer}</p>` } }
}
