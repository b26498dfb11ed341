import { createApp, h, ref } from 'vue'
import { ActionSheet } from 'vant/es/action-sheet'
import { showConfirmDialog, type DialogOptions } from 'vant/es/dialog'
import 'vant/es/action-sheet/style/index'
import 'vant/es/dialog/style/index'
import 'vant/es/toast/style/index'

export { showDialog } from 'vant/es/dialog'
export { closeToast, showLoadingToast, showToast } from 'vant/es/toast'

export async function ask(options: DialogOptions): Promise<boolean> {
  return showConfirmDialog(options).then(
    () => true,
    () => false,
  )
}

/** An action sheet over everything; it leaves nothing behind. */
export function chooseItem(items: string[]): Promise<number | undefined> {
  return new Promise((resolve) => {
    const show = ref(true)
    const place = document.createElement('div')
    const sheet = createApp({
      render: () =>
        h(ActionSheet, {
          show: show.value,
          'onUpdate:show': (value: boolean) => (show.value = value),
          actions: items.map((name) => ({ name })),
          cancelText: '取消',
          closeOnClickAction: true,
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
