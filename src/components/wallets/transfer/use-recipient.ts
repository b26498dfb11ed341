import { reactive, watch } from 'vue'
import { App, isRefused, isSet, keepEntry, same, thisPage, useLoad } from '@/app'
import type { FoundMember } from '@/records/found-member'

/** Who gets something: named by phone number or id, and shown by name, so that it goes to nobody else. */
export interface Recipient {
  readonly by: 'tel' | 'mid'
  typed: string
  found?: FoundMember
  /**
   * Who is meant; nothing when there is nobody, which is told. Nothing may be sent before this has answered. `quietly`
   * leaves the page free meanwhile: a mark would swallow the tap with which the field is left.
   */
  find(quietly?: boolean): Promise<FoundMember | undefined>
}

/** `typed` is somebody that the link names. */
export function useRecipient(by: Recipient['by'], typed = ''): Recipient {
  const page = thisPage()
  let search: { typed: string; answer: Promise<FoundMember | undefined> } | undefined

  const entry = keepEntry(`to ${by}`, reactive({ typed }))
  const recipient: Recipient = reactive({
    by,
    get typed() {
      return entry.typed
    },
    set typed(typed) {
      entry.typed = typed
    },
    found: undefined,
    async find(quietly) {
      const { typed, found } = recipient
      if (found) return found
      if (!typed) return void App.error(by === 'tel' ? '请输入手机号' : '请输入会员ID')
      // The tap that leaves the field may be on the button that needs to know as well.
      if (search?.typed !== typed) search = { typed, answer: look(typed) }
      const { answer } = search
      const member = await (quietly ? answer : App.showLoading(() => answer))
      search = undefined
      if (recipient.typed === typed) recipient.found = member
      return recipient.found
    },
  })
  watch(
    () => recipient.typed,
    () => (recipient.found = undefined),
    { flush: 'sync' },
  )

  async function look(typed: string) {
    const answer = await App.get('ApiMy/getMemberBase', { [by]: typed })
    if (answer && (isRefused(answer, '1') || !isSet(answer.data?.id))) App.error('未查询到此会员！')
    else return answer?.data
  }

  useLoad(async () => {
    if (typed && recipient.typed === typed) await recipient.find(true)
    await page.loaded()
  })
  return recipient
}

/** Whom several fields mean together; nothing when one of them names nobody, or somebody else. */
export async function findOne(named: (Recipient | '' | undefined)[]): Promise<FoundMember | undefined> {
  const found = await Promise.all(named.flatMap((recipient) => (recipient ? [recipient.find()] : [])))
  const [first] = found
  if (!found.every((member) => member)) return undefined
  if (found.every((member) => same(member!.id, first!.id))) return first
  return void App.error('手机号和ID不是同一位会员')
}
