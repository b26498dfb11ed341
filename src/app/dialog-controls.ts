/*
 * Draws the app's messages, questions, item list and text field with Vant, and passes on its toast
 * functions. Each question gives choose a control and a function that makes its props; a handler
 * among them calls done to hand over the answer. A text question closes on a yes only once takes
 * has accepted the text.
 */
import { ActionSheet } from 'vant/es/action-sheet'
import { Dialog } from 'vant/es/dialog'
import { Field } from 'vant/es/field'
import 'vant/es/action-sheet/style/index'
import 'vant/es/dialog/style/index'
import 'vant/es/field/style/index'
import 'vant/es/toast/style/index'
import { h, ref } from 'vue'
import type { TextQuestion } from './dialogs'
import { choose } from './overlay'
import { amountMeant, amountTyped } from './typed'

export { closeToast, showLoadingToast, showToast } from 'vant/es/toast'

/**
 * Messages still waiting to be confirmed, by title and text.
 */
const telling = new Map<string, Promise<unknown>>()

/** Settles once the member has confirmed. The same words are told once at a time. */
export async function tell(title: string, message: string): Promise<void> {
  const words = title + message
  if (!telling.has(words)) {
    const props = { title, message, confirmButtonText: '确定' }
    const confirmed = choose(Dialog, (done) => ({ ...props, onConfirm: done }), { isNews: true })
    // Callers with the same words share this promise. The entry is gone before any of them goes
    // on, so the same words told afterwards open a new dialog.
    telling.set(
      words,
      confirmed.finally(() => telling.delete(words)),
    )
  }
  await telling.get(words)
}

export async function ask(title: string, message: string, ok: string): Promise<boolean> {
  const answer = await choose<boolean>(Dialog, (done) => ({
    title,
    message,
    confirmButtonText: ok,
    showCancelButton: true,
    onConfirm: () => done(true),
    onCancel: () => done(false),
  }))
  // The back key or the end of the page leaves no answer, which counts as a no.
  return !!answer
}

export function chooseItem(items: string[], description = ''): Promise<number | undefined> {
  return choose(ActionSheet, (done) => ({
    description,
    actions: items.map((name) => ({ name })),
    cancelText: '取消',
    closeOnClickAction: true,
    // The index tells items with the same name apart.
    onSelect: (_item: unknown, index: number) => done(index),
  }))
}

export function askText(
  title: string,
  { value = '', placeholder = '', type = 'text', ok = '确定' }: TextQuestion,
  takes: (text: string) => Promise<boolean>,
) {
  // Given a ref, Vue hands back that same ref, so typing writes straight into the caller's and
  // stays there after a cancel.
  const text = ref(value)
  const isAmount = type === 'amount' || type === 'count'
  // Where amountTyped gives nothing for the typed text, the field goes back to the last one.
  const amountNow = (typed: string) => amountTyped(typed, type === 'count') ?? text.value
  const field = () =>
    h(Field, {
      modelValue: text.value,
      'onUpdate:modelValue': (typed: string) => (text.value = typed),
      ...(isAmount
        ? { inputmode: type === 'count' ? 'numeric' : 'decimal', formatter: amountNow }
        : { type }),
      rows: 5,
      placeholder,
      autofocus: true,
      clearable: true,
      inputAlign: type === 'textarea' ? 'left' : 'center',
      // "Done" on the keyboard says yes, but not to an amount: that is looked at first.
      onKeypress({ key, target }: KeyboardEvent) {
        // Enter in a textarea is a line break.
        if (key !== 'Enter' || type === 'textarea') return
        // Types other than an amount press the confirm button itself, so that Enter goes through
        // beforeClose and its check too.
        const field = target as HTMLInputElement
        if (type === 'amount') field.blur()
        else field.closest('.van-dialog')!.querySelector<HTMLElement>('.van-dialog__confirm')!.click()
      },
    })
  return choose<string>(
    Dialog,
    (done) => ({
      title,
      confirmButtonText: ok,
      showCancelButton: true,
      async beforeClose(action: string) {
        if (action !== 'confirm') return true
        // The text that takes checks is the very one the caller gets, not the raw input.
        const answer = isAmount ? amountMeant(text.value) : text.value.trim()
        const isTaken = await takes(answer)
        if (isTaken) done(answer)
        // False keeps the dialog open with its text, for another try.
        return isTaken
      },
    }),
    { slots: () => ({ default: field }) },
  )
}
