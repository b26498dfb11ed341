import { computed, reactive, toRef, watchEffect } from 'vue'
import { App, keepEntry, reloadOnShow, t, thisPage, useAnswer, type Answer as Sent } from '@/app'
import { tellRenewed } from '@/app/as-seen'
import type { Trace } from '@/app/outcome'
import { toldByRest } from '../fund-trace'
import { affordable, exceeds, faultOf, usualChecks, type Check } from './amount-checks'
import { hasAccount, type Way } from './payout-ways'

/** The least amount, the fee in percent, and what an amount must be a multiple of. */
interface Limits {
  min?: unknown
  /** The least amount that the form tells, where that is another field. */
  told?: unknown
  fee?: unknown
  mul?: unknown
  /** Percent that go into another fund of the member. */
  kept?: unknown
}

type Records = [text: string, link: string]

/** Back to where one came from, or a link and how it is opened. */
type Next = 'back' | (string & {}) | [link: string, mode: 'reLaunch']

/** The same on every load, or taken from it. */
type Told<Answer, T> = T | ((answer: Answer) => T)

interface Options<Answer> {
  /** Endpoints; it is sent to where it was loaded from, unless said. */
  load: string
  send?: string
  /** What both get beside their own. */
  keys?: object
  /** What the load must hold, where it isn't the member's record and the settings. */
  needs?: (keyof Answer)[]
  /** A load that counts, and a withdrawal that does: any but 0 unless said. */
  success?: '1'
  sent?: '1'
  /** What follows a refused load. */
  refused?: () => void
  /** What is taken out, and what is done with it: 余额 is withdrawn unless said. The operator's words come with the load. */
  word?: (answer: Answer) => string
  verb?: string
  /** The page's title, where it isn't those two. */
  title?: (answer: Answer) => string
  balance: (answer: Answer) => unknown
  /** What pays for it, where it isn't that balance. */
  payer?: (answer: Answer, way?: string) => unknown
  /** The way that only leads to the cashier: nothing is taken before that. */
  atCashier?: string
  limits?: (answer: Answer) => Limits
  ways: (answer: Answer) => Way[]
  /** The way of who hasn't chosen: the first on offer unless said. */
  first?: (answer: Answer) => Way | undefined
  checks?: Told<Answer, Check[]>
  /** All there is goes out at once. */
  whole?: boolean
  /** All that is sent, where it isn't `money`, `paytype` and the keys. */
  body?: (amount: number, way?: string) => object
  confirm?: string | ((amount: number, way?: Way) => string)
  /** A refusal is told in an alert. */
  refusal?: 'alert'
  /** The way to earlier withdrawals. */
  records?: Told<Answer, Records | false>
  /** Tells whether this one is among them, where the fund pays for other things too. */
  trace?: (amount: number) => Trace
  /** Where a success leads, if not to the records; without either the form loads anew. */
  then?: Next | ((answer: Sent) => Next)
}

/** A withdrawal, exchange or purchase, as the steps on its page show and change it. */
export interface Withdrawal<Answer extends object = object> {
  readonly answer?: Sent<Answer>
  money: string
  way?: Way
  readonly ways: Way[]
  readonly limits: Limits
  readonly balance: unknown
  readonly word: string
  readonly verb: string
  readonly records?: Records | false
  /** More is typed than there is. */
  readonly isTooMuch: boolean
  submit(): Promise<void>
}

/** Takes money out of a fund of the member. The page calls `usePage` first, and puts the steps together. */
export function useWithdrawal<Answer extends object>(options: Options<Answer>): Withdrawal<Answer> {
  const { load, keys = {}, word = () => t('余额'), verb = '提现', ways, whole } = options
  const { checks = usualChecks, payer = options.balance, first = (found) => ways(found)[0] } = options
  const page = thisPage()
  const entry = keepEntry('withdrawal', reactive<{ money: string; way?: string }>({ money: '' }))
  const money = toRef(entry, 'money')

  const answer = useAnswer<Answer>(load, () => keys, {
    success: options.success,
    refused: options.refused,
    needs: options.needs ?? (['userinfo', 'sysset'] as never[]),
  })
  // The operator's words may come after the page.
  watchEffect(() => {
    const found = answer.value
    if (found) page.title = options.title?.(found) ?? `${word(found)}${verb}`
  })
  // A withdrawal leads to the records; who comes back from there has another balance.
  reloadOnShow()

  const told = <T>(value: Told<Answer, T>): T =>
    typeof value === 'function' ? (value as (answer: Answer) => T)(answer.value!) : value

  const checksNow = computed(() => told(checks))
  // What it tells of the answer is asked for once that is there.
  const form: Withdrawal<Answer> = reactive({
    answer,
    money,
    way: computed({
      get: () => form.ways.find(({ value }) => value === entry.way) ?? first(answer.value!),
      set: (way) => (entry.way = way?.value),
    }),
    ways: computed(() => ways(answer.value!)),
    limits: computed(() => options.limits?.(answer.value!) ?? {}),
    balance: computed(() => options.balance(answer.value!)),
    word: computed(() => word(answer.value!)),
    verb,
    records: computed(() => told(options.records)),
    isTooMuch: computed(() => checksNow.value.includes(affordable) && exceeds(money.value, form.balance)),
    submit,
  }) as Withdrawal<Answer>

  function faultNow() {
    const { money, way, balance, word, limits } = form
    return !whole && faultOf(checksNow.value, { money, way: way?.value, balance, word, ...limits })
  }

  /** Where the money goes, and what that costs: an account may have been changed on another phone. */
  const terms = () => JSON.stringify([form.way?.value, form.way?.card, form.limits])

  async function submit() {
    const seen = terms()
    // An account that has just been entered on its own page comes with the load.
    if (page.loading && !(await App.showLoading(page.settled))) return
    if (terms() !== seen) return tellRenewed()
    if (!page.passes(faultNow)) return
    const { way } = form
    const amount = whole ? 0 : Number(money.value)
    const body = options.body?.(amount, way?.value) ?? { money: amount, paytype: way?.value, ...keys }
    const fundIn = (found: Answer) => payer(found, way?.value)
    const left = () =>
      toldByRest(
        () => App.get<Answer>(load, keys),
        fundIn,
        whole ? fundIn(answer.value!) : amount,
        async () => answer.value,
      )
    await page.act(options.send ?? load, body, {
      anew: terms,
      success: options.sent,
      refusal: options.refusal,
      // Something may be missing first, such as a contract with the payout service.
      refused: ({ url }) => (url ? page.goto(url) : page.getdata()),
      async confirm() {
        if (!(await hasAccount(page, way))) return false
        const question =
          typeof options.confirm === 'function' ? options.confirm(amount, way) : options.confirm
        return !question || App.confirm(question)
      },
      lost: way && way.value === options.atCashier ? 'again' : (options.trace?.(amount) ?? left()),
      records: form.records ? form.records[1] : undefined,
      then(answer) {
        money.value = ''
        const next = typeof options.then === 'function' ? options.then(answer) : options.then
        if (next === 'back') page.goback(true)
        else if (next) page.goto(...([next].flat() as [string, string?]))
        else if (form.records) page.goto(form.records[1])
        else page.getdata()
      },
    })
  }

  return form
}
