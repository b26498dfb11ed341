import { ref } from 'vue'
import { App, same, thisPage, type OpenPage } from '@/app'
import type { ActOptions } from '@/app/act'
import type { CartAddRecord, ProductRecord } from '@/records/product'
import type { ChosenSpec } from './use-spec-choice'

interface Choice extends ChosenSpec {
  /** Of a dialog with a row for each specification. */
  nums?: Record<string, number>
}
/** What was chosen last on a page, and of which product. */
const choices = new WeakMap<OpenPage, Choice & { proid: ProductRecord['id'] }>()

/** How every purchase dialog ends: it slides away, then the page that opened it hears what was chosen. */
export function useSheet(
  emit: (event: 'done', chosen?: CartAddRecord) => void,
  { id: proid }: ProductRecord,
) {
  const page = thisPage()
  const known = choices.get(page)
  /** Who comes back from the checkout, or whose answer got lost, finds it as it was. */
  const before: Choice | undefined = same(known?.proid, proid) ? known : undefined
  const remember = ({ ggid, num, nums }: Choice) => choices.set(page, { proid, ggid, num, nums })
  const show = ref(true)
  let chosen: CartAddRecord | undefined

  function close(record?: CartAddRecord) {
    chosen = record
    show.value = false
  }

  /**
   * Puts it into the server's cart first, and says so in the words of the `answers`, if these count. A refusal leaves
   * the dialog as it is.
   */
  async function addAndClose(
    endpoint: string,
    data: object,
    record: CartAddRecord & Choice,
    { answers, ...told }: { answers?: boolean } & Pick<ActOptions, 'lost' | 'proof'> = {},
  ) {
    remember(record)
    const then = () => {
      // Another time it may be for somebody else: one of them.
      remember({ ggid: record.ggid })
      close(record)
    }
    const answer = await page.act(endpoint, data, { success: '1', quiet: true, then, ...told })
    if (answer) App.success((answers && answer.msg) || '添加成功')
  }
  return { page, show, before, remember, close, addAndClose, closed: () => emit('done', chosen) }
}
