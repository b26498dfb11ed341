import { App, cents, isRefused, personName, since, t, toNumber, yuan, type OpenPage } from '@/app'
import { askAmount } from '@/components/wallets/ask-amount'
import type { MemberDetail } from '@/records/known-member'

interface Adjustment {
  fund: 'money' | 'score'
  endpoint: string
  title: () => string
  placeholder: () => string
  /** What the staff are asked before it is sent. */
  question: (name: string, amount: string) => string
  body: (amount: string) => object
  /** It takes something away. */
  takes?: boolean
  /** A negative amount takes back what was given. */
  signed?: boolean
}

/** What the staff give to a member or take from them. */
export const adjustments = {
  recharge: {
    fund: 'money',
    endpoint: 'ApiAdminMember/recharge',
    title: () => '充值',
    placeholder: () => '请输入充值金额',
    question: (name, amount) => `给“${name}”充值 ￥${yuan(amount)}，确定吗？`,
    body: (amount) => ({ rechargemoney: amount }),
  },
  consume: {
    fund: 'money',
    endpoint: 'ApiAdminMember/recharge',
    title: () => '消费',
    placeholder: () => '请输入消费金额',
    question: (name, amount) => `从“${name}”的${t('余额')}中扣除 ￥${yuan(amount)}，确定吗？`,
    body: (amount) => ({ rechargemoney: -Number(amount), type: 'consume' }),
    takes: true,
  },
  addscore: {
    fund: 'score',
    endpoint: 'ApiAdminMember/addscore',
    title: () => `加${t('积分')}`,
    placeholder: () => `请输入增加${t('积分')}数`,
    question: (name, amount) =>
      Number(amount) < 0
        ? `从“${name}”的${t('积分')}中扣除 ${-Number(amount)}，确定吗？`
        : `给“${name}”增加 ${amount} ${t('积分')}，确定吗？`,
    body: (amount) => ({ rechargescore: amount }),
    signed: true,
  },
} satisfies Record<string, Adjustment>

/** Asks for the amount, and once more with name and sum; then what the member owns tells whether it has been done. */
export async function adjustFund(
  page: OpenPage,
  { fund, endpoint, title, placeholder, question, body, takes, signed }: Adjustment,
  known: () => MemberDetail,
) {
  const wanted = signed
    ? (amount: string) => !(toNumber(amount) && /^-?\d+(\.\d{1,2})?$/.test(amount)) && '请输入不为0的数'
    : (amount: string) => !(toNumber(amount) > 0) && '请输入大于0的数'
  // The keys for amounts have no minus.
  const type = signed ? 'text' : 'amount'
  const amount = await askAmount(title(), wanted, { placeholder: placeholder(), type })
  if (amount === undefined) return
  const { mid } = page.opt
  const { realname, nickname, id } = known()
  await page.act(
    endpoint,
    { rechargemid: mid, ...body(amount) },
    {
      confirm: question(personName(realname, nickname, id), amount),
      lost: since(
        async () => {
          const now = await App.post('ApiAdminMember/detail', { mid })
          return now && !isRefused(now) ? cents(now.member?.[fund]) : undefined
        },
        (now, before) => now - before === (takes ? -1 : 1) * cents(amount) && { status: 1 },
      ),
      then: 'reload',
    },
  )
}
