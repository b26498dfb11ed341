import { createApp, h, ref } from 'vue'
import { ActionSheet } from 'vant/es/action-sheet'
import { closeDialog, showConfirmDialog, type DialogOptions } from 'vant/es/dialog'
import 'vant/es/action-sheet/style/index'
import 'vant/es/dialog/style/index'
import 'vant/es/toast/style/index'
import { question } from './page-stack'

export { closeToast, showLoadingToast, showToast } from 'vant/es/toast'

/** True when confirmed. The back key leaves the question, not the page. */
export function ask(options: DialogOptions): Promise<boolean> {
  return new Promise((resolve) => {
    const end = openQuestion(() => {
      closeDialog()
      end()
      resolve(false)
    })
    showConfirmDialog({ ...options, closeOnPopstate: false })
      .then(
        () => resolve(true),
        () => resolve(false),
      )
      .finally(end)
  })
}

/** Answers how to tell that it has ended. */
function openQuestion(leave: () => void): () => void {
  question.leave = leave
  return () => {
    if (question.leave === leave) question.leave = undefined
  }
}

/** An action sheet over everything; it leaves nothing behind. */
export function chooseItem(items: string[], description = ''): Promise<number | undefined> {
  return new Promise((resolve) => {
    const show = ref(true)
    const close = () => {
      show.value = false
      end()
    }
    const end = openQuestion(close)
    const place = document.createElement('div')
    const sheet = createApp({
      render: () =>
        h(ActionSheet, {
          show: show.value,
          'onUpdate:show': close,
          description,
          actions: items.map((name) => ({ name })),
          cancelText: '取消',
          closeOnClickAction: true,
          closeOnPopstate: false,
          onSelect: (_item: unknown, index: number) => resolve(index),
          onClosed() {
            resolve(undefined)
            sheet.unmount()
            place.remove()
          },
        }),
    })
    document.body.append(place)
    sheet.mount(place)
  })
}
