import { ref, type Ref } from 'vue'
import { App, type OpenPage } from '@/app'
import type { TextQuestion } from '@/app/dialogs'

/** What the server hasn't taken yet, by what was asked. */
const drafts = new WeakMap<OpenPage, Map<string, Ref<string>>>()

interface Question extends TextQuestion {
  value?: string
  /** The record that it is about, where the page has several. */
  id?: unknown
}

/**
 * Asks for a text and sends it. What was refused or got lost stands in the field when the same is asked again, unless
 * somebody else has written there meanwhile.
 */
export async function askAndSend(
  page: OpenPage,
  title: string,
  { id = '', ...question }: Question,
  send: (text: string) => Promise<object | undefined>,
) {
  const kept = drafts.get(page) ?? new Map<string, Ref<string>>()
  drafts.set(page, kept)
  const key = JSON.stringify([title, id, question.value])
  const value = kept.get(key) ?? ref(question.value ?? '')
  const text = await App.askText(title, { ...question, value })
  kept.set(key, value)
  if (text === undefined || (await send(text))) kept.delete(key)
}
