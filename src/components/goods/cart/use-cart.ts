import { computed, reactive, type Ref } from 'vue'
import { App, isOn, thisPage, toList } from '@/app'
import { tellCorrection } from '@/app/correction'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import type { CartGroup, CartLineRecord } from '@/records/cart'
import type { Loose } from '@/records/loose'
import { faultOf, groupsOf, lineOf, typeOf, type CartName } from './cart-rules'
import { useCartLines } from './use-cart-lines'

/**
 * A cart that is ordered by ticked lines: that of the page's `answer`, which has its groups in `list`. Ticks stay as the
 * member has set them when it loads anew.
 */
export function useCart<T extends object>(
  name: CartName,
  answer: Ref<T | undefined>,
  list: (answer: T) => CartGroup[] | '' | undefined,
) {
  const page = thisPage()
  const line = lineOf(name)
  const type = typeOf(name)
  const loaded = computed(() => toList(answer.value && list(answer.value)))
  const cart = useCartLines<CartLineRecord>({
    answer: () => answer.value,
    lines: () => loaded.value.flatMap(({ prolist }) => toList(prolist)),
    keyOf: ({ id }) => String(id),
    send: ({ id }, num) => App.send(endpointOf(line, 'cartChangenum'), { id, num, type }),
    load: page.getdata,
    isPlain: true,
  })

  /** What the member has set counts until more of it is put into the cart elsewhere. */
  const ticks = reactive(new Map<string, { checked: boolean; most: number }>())
  function isTicked({ id, num, checked }: CartLineRecord) {
    const own = ticks.get(String(id))
    return own && num <= own.most ? own.checked : isOn(checked)
  }
  function change(line: CartLineRecord, num: number) {
    const own = ticks.get(String(line.id))
    if (own) own.most = Math.max(own.most, num)
    cart.set(line, num)
  }
  const groups = computed(() =>
    groupsOf(
      loaded.value,
      cart.lines.map((line) => ({ ...line, checked: isTicked(line) })),
    ),
  )

  const ticked = () => groups.value.flatMap(({ prolist }) => prolist.filter(({ checked }) => isOn(checked)))

  function tell(fault: string) {
    if (name === 'beside') App.alert(fault)
    else App.error(fault)
  }

  return {
    name,
    get groups() {
      return groups.value
    },
    get ticked() {
      return ticked()
    },

    /** Goes on with the ticked lines, as the server has them by then. */
    async order(step: (lines: CartLineRecord[]) => unknown) {
      if (!(await cart.settled())) return
      if (ticked().length) step(ticked())
      else App.error('请先选择产品')
    },

    tick(lines: CartLineRecord[], checked: boolean) {
      for (const { id, num } of lines) ticks.set(String(id), { checked, most: num })
    },

    step(line: CartLineRecord, more: 1 | -1) {
      const num = line.num + more
      const fault = num && faultOf(line, num, name)
      if (fault) tell(fault)
      else if (num) change(line, num)
    },

    enter(line: CartLineRecord, num: number) {
      if (num === line.num) return
      const fault = faultOf(line, num, name, true)
      if (fault) tellCorrection(fault)
      else change(line, num)
    },

    /** Takes lines out, one or with `bid` all of a merchant. The title of the question tells how much that is. */
    async remove(lines: CartLineRecord[], bid?: Loose, title?: string) {
      const question = `确定要从${name === 'purchaseorder' ? '采购单' : '购物车'}移除吗?`
      if (!(await App.confirm(question, { title }))) return
      const isGroup = bid !== undefined
      await cart.remove(lines, () =>
        page.act(
          endpointOf(line, 'cartdelete'),
          { ...(isGroup ? { bid } : { id: lines[0].id }), type },
          { then: 'reload', lost: 'again', ...(isGroup ? { message: '操作成功' } : { success: '1' }) },
        ),
      )
    },
  }
}

export type Cart = ReturnType<typeof useCart>
