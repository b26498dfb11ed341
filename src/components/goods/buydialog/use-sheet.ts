import { ref } from 'vue'
import { App, thisPage, type Answer } from '@/app'
import type { CartAddRecord } from '@/records/product'

/** How every purchase dialog ends: it slides away, then the page that opened it hears what was chosen. */
export function useSheet(emit: (event: 'done', chosen?: CartAddRecord) => void) {
  const page = thisPage()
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
  function addAndClose(endpoint: string, data: object, record: CartAddRecord, answers = false) {
    const then = ({ msg }: Answer) => {
      App.success((answers && msg) || '添加成功')
      close(record)
    }
    return page.act(endpoint, data, { success: '1', quiet: true, then })
  }
  return { page, show, close, addAndClose, closed: () => emit('done', chosen) }
}
