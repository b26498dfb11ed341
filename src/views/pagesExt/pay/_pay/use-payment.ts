import { watch } from 'vue'
import { App, isOn, isSet, priced, same, t, thisPage, toNumber } from '@/app'
import { standsAsSeen } from '@/app/as-seen'
import { forgetAttempt, keepAttempt } from '@/app/open-attempt'
import { keepActor } from '@/app/session'
import { payWithAlipay } from '@/phone/alipay'
import { NotAvailable } from '@/phone/not-available'
import { openInSystem } from '@/phone/outside'
import { payWithWechat, takeBrought } from '@/phone/wechat'
import { combinesOf, dueText, isCombined, mainWay, partOf, sumsOf } from './choice'
import PayPassword from './pay-password.vue'
import { outcomeOf, roadOf, type Sent } from './roads'
import type { Cashier } from './use-cashier'
import { useEnding } from './use-ending'
import { useWebPayment } from './use-web-payment'
import { waysOf } from './ways'
import YuanbaoPanel from './yuanbao-panel.vue'

interface Attempt extends Partial<Sent> {
  orderid: number | string
  typeid: string
}

/** What a payment app needs, or the link of another one that takes the payment. */
interface AppData extends Record<string, unknown> {
  is_jump?: number | string
  jump_link?: string
  wx_url?: string
}

/** Takes the member along the road of the chosen way. From the tap to its end no other payment begins. */
export function usePayment(cashier: Cashier) {
  const page = thisPage()
  const { finish } = useEnding(cashier)
  const { webPage, payOnWebPage } = useWebPayment(cashier, once)
  let paypwd = ''
  let cancelled: Promise<unknown> | undefined
  let isSameActor = keepActor(page)

  async function once(step: () => unknown) {
    if (page.acting) return
    page.acting = true
    isSameActor = keepActor(page)
    try {
      await cancelled
      if (!(await stands())) return
      await step()
    } finally {
      page.acting = false
    }
  }

  const record = () => cashier.record.value!
  /** Whoever has to log in for a load may be somebody else, whose money isn't taken. */
  const stands = async (loadsAnew = false) =>
    (await standsAsSeen(page, loadsAnew, () => {
      const { value: chosen } = cashier.chosen
      // All of the balance pays a part then.
      return [sumsOf(record()), chosen, isCombined(chosen) && record().userinfo.money]
    })) && isSameActor()
  /** What an attempt takes: what is due, the deposit that stands for it, or 元宝 and the rest. */
  function sumOf({ orderid, typeid, pay_type }: Attempt): string {
    if (pay_type) return record().yuanbao_msg ?? ''
    return same(orderid, record().payorder.id) ? dueText(record(), typeid) : priced(record().cod_frontmoney)
  }

  /** Nobody waits for its answer but the next payment, which shouldn't overtake it. */
  function cancel({ orderid, typeid }: Pick<Attempt, 'orderid' | 'typeid'>) {
    const second = new Promise((resolve) => setTimeout(resolve, 1000))
    cancelled = Promise.race([App.report('ApiPay/cancelpay', { orderid, typeid }, 'POST'), second])
  }

  /** The chosen way, for the pay order or for the deposit that stands for it. */
  async function payChosen(orderid = record().payorder.id) {
    const { chosen } = cashier
    const typeid = mainWay(chosen.value)
    if (!typeid) return App.error('请选择支付方式')
    if (typeid === 'yuanbao') return payBesideYuanbao(orderid)
    // What is confirmed is what is sent, whatever a load brings meanwhile.
    const attempt = { orderid, typeid, combines: combinesOf(chosen.value, record()) }
    const question = `确定选择组合支付${sumOf(attempt)}吗？组合支付将直接扣除${t('余额')}部分，剩余部分由其他支付方式支付。`
    if (isCombined(chosen.value) && !(await App.confirm(question))) return
    await walk(attempt)
  }

  async function payBesideYuanbao(orderid: Attempt['orderid']) {
    const { total_yuanbao, userinfo } = record()
    if (toNumber(total_yuanbao) > toNumber(userinfo.yuanbao)) return App.alert(t('元宝') + '不足')
    if (!waysOf(record(), true).length) return App.alert('暂无可用的支付方式')
    const typeid = await page.openDialog<string>(YuanbaoPanel, { record: record() })
    if (typeid) await walk({ orderid, typeid, pay_type: 'yuanbao' })
  }

  async function walk(attempt: Attempt) {
    const { orderid, typeid, pay_type = '', combines = combinesOf([typeid], record()) } = attempt
    if (typeid === '23' || typeid === '24') return (await stands(true)) && payOnWebPage(orderid, typeid)
    const road = roadOf(typeid)
    if (!road) return App.error('App暂不支持此支付方式')

    const isGuarded = isOn(record().userinfo.haspwd) && (road.ownMoney || isOn(combines.moneypay))
    if (isGuarded) paypwd ||= (await page.openDialog<string>(PayPassword)) ?? ''
    if (isGuarded && !paypwd) return
    if (road.asks && !(await App.confirm(road.asks(record(), sumOf(attempt))))) return cancel(attempt)
    if (!(await stands(true))) return

    keepAttempt(cashier.attempt)
    const sent = road.sends?.({ is_maidan: page.opt.is_maidan ?? 0, paypwd, pay_type, combines })
    const { answer, isLost } = await App.showLoading(
      () => App.send('ApiPay/pay', { op: 'submit', orderid, typeid, ...sent }),
      '提交中',
    )
    if (isLost) return findOut()
    forgetAttempt(cashier.attempt)
    if (!answer) return

    const { status, msg, data, url } = answer
    const outcome = outcomeOf(road, status)
    if ((outcome === 'app' || outcome === 'page') && !isSet(data)) {
      App.error(msg || '支付失败，请重试')
      return cancel(attempt)
    }
    switch (outcome) {
      case 'refused':
        paypwd = ''
        if (typeid === '51') await App.alert(msg)
        else App.error(msg)
        // It may have been paid, closed or made cheaper elsewhere.
        return void page.getdata()
      case 'paid':
        App.success(msg)
        return finish(road.extras, road.target?.(record(), status))
      case 'app':
        return payInApp(attempt, data as AppData | string)
      case 'page':
        webPage.value = String(data)
        return
      case 'told':
        await App.alert(msg)
        return page.goto(url)
      case 'unclear':
        return findOut()
    }
  }

  async function payInApp(attempt: Attempt, data: AppData | string) {
    const isAlipay = partOf(attempt.typeid) === 'alipay'
    try {
      if (typeof data === 'object' && isOn(data.is_jump) && data.jump_link) {
        return isAlipay && data.wx_url ? openInSystem(data.wx_url) : await payElsewhere(data.jump_link)
      }
      const report = await (isAlipay ? payWithAlipay(String(data)) : payWithWechat(data as AppData))
      if (report === 'unknown') return findOut()
      if (report === 'cancelled') return cancel(attempt)
      App.success('付款完成')
      await finish(roadOf(attempt.typeid)!.extras)
    } catch (failure) {
      if (!(failure instanceof NotAvailable)) throw failure
      App.error(failure.message)
      cancel(attempt)
    }
  }

  /** A mini program brings back how the payment went; any other page leads back here by itself. */
  async function payElsewhere(link: string) {
    if (!link.startsWith('miniProgram::')) return page.goto(link)
    await App.goto(link)
    const { payStatus } = App.parseJSON<{ payStatus?: number | string }>(takeBrought()) ?? {}
    if (String(payStatus) === '1') return finish(['gifts'])
    if (String(payStatus) === '0') return App.alert('支付失败，请重试')
    if (String(payStatus) === '3') return cancel({ orderid: page.opt.id, typeid: '0' })
    return findOut()
  }

  /** Only the server knows whether this was paid. Until it has told, nothing can be paid again. */
  async function findOut() {
    if (page.closed) return
    cashier.isUnsure.value = true
    await page.getdata()
  }
  watch(cashier.isUnsure, (isUnsure) => {
    if (!isUnsure) App.alert('还没有收到付款。如果已经付款，请稍后下拉刷新查看；否则请重新支付。')
  })

  return {
    webPage,
    pay: () => once(() => payChosen()),
    payDeposit: () => once(() => payChosen(record().cod_payorderid)),
    /** The ways that don't pay at once: 4, 41 and 5. */
    order: (typeid: string) => once(() => walk({ orderid: record().payorder.id, typeid })),
    findOut: () => once(findOut),
  }
}
