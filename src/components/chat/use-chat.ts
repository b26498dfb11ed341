import { computed, nextTick, onScopeDispose, reactive, ref, watch } from 'vue'
import { App, isSet, onShow, same, thisPage, toList, toNumber, useLoad } from '@/app'
import type { KefuMessage } from '@/records/chat'

/** One side of a conversation; the other side swaps what is mine. */
interface ChatSide {
  /** The endpoint that tells the server's clock, and the one that lists messages, the newest page first. */
  clock: string
  history: string
  /** Names the conversation in the list, and in what arrives. */
  partner: { bid: unknown } | { mid: unknown }
  /** The type under which this side sends. */
  type: 'tokefu' | 'tokehu'
  /** Who sends, and to whom. */
  sender: () => object
  isMine: (message: KefuMessage) => boolean
}

/** A message on its way. The server sends it back once it has arrived. */
interface Outgoing {
  key: number
  msgtype: string
  content: string
  /** Nobody has confirmed it for a while. */
  failed: boolean
}

const longEnough = 10_000

/**
 * The messages of a conversation: older ones on demand, new ones as they are pushed, and one's own until they have
 * arrived. What was missed while the phone slept is fetched when it wakes.
 */
export function useChat({ clock, history, partner, type, sender, isMine }: ChatSide) {
  const page = thisPage()
  const messages = ref<KefuMessage[]>([])
  const outgoing = ref<Outgoing[]>([])
  const nomore = ref(false)
  const loading = ref(false)
  const now = ref(0)
  let pagenum = 1
  let sent = 0

  const [[key, id]] = Object.entries(partner)
  const ask = (pagenum: number) =>
    App.post<{ data?: KefuMessage[] }>(history, { ...partner, pagenum }).then(
      (answer) => answer && toList(answer.data),
    )

  const ticking = setInterval(() => now.value++, 1000)
  onScopeDispose(() => clearInterval(ticking))

  useLoad(async () => {
    const [answer, newest] = await Promise.all([App.get<{ nowtime?: number | string }>(clock), ask(1)])
    if (!answer || !newest) return
    now.value = toNumber(answer.nowtime) || Math.round(Date.now() / 1000)
    messages.value = newest
    nomore.value = !newest.length
    pagenum = 2
    await page.loaded()
  })

  /** The page before the oldest message; one at a time. */
  async function loadOlder() {
    if (loading.value || nomore.value || !page.isload) return
    loading.value = true
    const older = await ask(pagenum)
    loading.value = false
    if (!older) return
    nomore.value = !older.length
    messages.value = [...older.filter(isNew), ...messages.value]
    pagenum++
  }

  async function catchUp() {
    const newest = await ask(1)
    newest?.filter(isNew).forEach(take)
  }
  let first = true
  onShow(() => {
    if (!first && page.isload) catchUp()
    first = false
  })
  watch(
    () => App.globalData.socketOpen,
    (open) => open && page.isload && catchUp(),
  )

  const isNew = (message: KefuMessage) => !messages.value.some((known) => isSame(known, message))

  function take(message: KefuMessage) {
    messages.value.push(message)
    if (!isMine(message)) return
    const place = outgoing.value.findIndex(({ content }) => content === message.content)
    if (place >= 0) outgoing.value.splice(place, 1)
  }

  page.receiveMessage = ({ type, data }) => {
    if (!['tokefu', 'tokehu'].includes(type) || !same(data?.[key] ?? 0, id)) return false
    if (isNew(data)) take(data)
    return true
  }

  function send(msgtype: string, content: string) {
    const message = reactive<Outgoing>({ key: ++sent, msgtype, content, failed: false })
    outgoing.value.push(message)
    post(message)
  }

  function post(message: Outgoing) {
    message.failed = false
    const { msgtype, content } = message
    const { platform, pre_url } = App.globalData
    App.sendSocketMessage({ type, data: { ...sender(), msgtype, content, platform, pre_url } })
    setTimeout(() => (message.failed = true), longEnough)
  }

  /** It may have arrived without a word: that is looked up before it is sent again. */
  async function sendAgain(message: Outgoing) {
    await catchUp()
    await nextTick()
    if (outgoing.value.includes(message)) post(message)
  }

  return reactive({
    messages,
    outgoing,
    nomore,
    loading,
    now: computed(() => now.value),
    isMine,
    loadOlder,
    send,
    sendAgain,
  })
}

export type Chat = ReturnType<typeof useChat>

/** Pushed messages may lack the id that the list gives them. */
function isSame(a: KefuMessage, b: KefuMessage): boolean {
  if (isSet(a.id) && isSet(b.id)) return same(a.id, b.id)
  return same(a.createtime, b.createtime) && a.content === b.content && same(a.isreply ?? 0, b.isreply ?? 0)
}
