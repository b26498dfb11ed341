import { onScopeDispose, reactive, ref, shallowRef, watch } from 'vue'
import {
  App,
  isRefused,
  onShow,
  refuseLoad,
  same,
  thisPage,
  toList,
  toNumber,
  useLoad,
  type Answer,
} from '@/app'
import type { KefuMessage } from '@/records/chat'
import { isNews, placeOfSent, unknownOf } from './arrivals'

/** One side of a conversation; the other side swaps what is mine. */
interface ChatSide<T> {
  /** The endpoint that opens the conversation and tells the server's clock, with what it is asked. */
  start: [endpoint: string, keys?: object]
  started?: (start: T) => void
  /** Lists messages, the newest page first. */
  history: string
  /** Names the conversation in the list, and in what arrives. */
  partner: { bid: unknown } | { mid: unknown }
  /** The type under which this side sends. */
  type: 'tokefu' | 'tokehu'
  /** Who sends, and to whom. */
  sender: (start: T) => object
  /** What proves that, where the member's own login doesn't. */
  token?: (start: T) => string | undefined
  isMine: (message: KefuMessage) => boolean
  /** Hears that the messages have been seen. */
  read?: string
}

/** A message on its way. The server sends it back once it has arrived. */
interface Outgoing {
  key: number
  msgtype: string
  content: string
  /** When it was written, by the server's clock. */
  since: number
  /** It is kept until there is a connection, and sent by itself then. */
  kept: boolean
  /** Nobody has confirmed it for a while. */
  failed: boolean
}

type Start<T> = Answer<T & { nowtime?: number | string }>
interface History {
  data?: KefuMessage[]
}

const longEnough = 10_000
const breath = 1000

/**
 * The messages of a conversation: older ones on demand, new ones as they are pushed, and one's own until they have
 * arrived. What was missed while the phone slept is fetched when it wakes. A search field in the title bar searches
 * them.
 */
export function useChat<T extends object = object>(side: ChatSide<T>) {
  const { history, partner, type, isMine } = side
  const page = thisPage()
  const start = shallowRef<Start<T>>()
  const messages = shallowRef<KefuMessage[]>([])
  const outgoing = ref<Outgoing[]>([])
  const keyword = ref('')
  const nomore = ref(false)
  const loading = ref(false)
  /** Older messages didn't come. */
  const lost = ref(false)
  /** The server's time, for what the messages tell of theirs. */
  const now = ref(0)
  /** How far the server's clock is ahead of the phone's. */
  let ahead = 0
  let pagenum = 1
  let sent = 0
  /** Only what the newest search finds counts. */
  let search = 0

  const keys = (pagenum: number, word = keyword.value) => ({
    ...partner,
    pagenum,
    ...(page.row.titleNView && { keyword: word }),
  })
  const ask = (pagenum: number, word?: string) => App.post<History>(history, keys(pagenum, word))

  const serverTime = () => phoneTime() + ahead
  const tick = () => void (now.value = serverTime())
  const ticking = setInterval(tick, 60_000)
  onScopeDispose(() => clearInterval(ticking))

  useLoad(async () => {
    const [answer, newest] = await Promise.all([App.get<Start<T>>(...side.start), ask(1)])
    const refusal = [answer, newest].find((answer) => answer && isRefused(answer))
    if (refusal) return refuseLoad(page, refusal, 'back unless loaded')
    if (!answer || !newest) return
    start.value = answer
    side.started?.(answer)
    ahead = (toNumber(answer.nowtime) || phoneTime()) - phoneTime()
    tick()
    takeNewest(toList(newest.data))
    await page.loaded()
  })

  /** Goes on where the list ends, or begins it anew where more was missed than one page tells. */
  function takeNewest(newest: KefuMessage[]) {
    const unknown = unknownOf(newest, messages.value)
    if (unknown.length < newest.length) unknown.forEach(take)
    else {
      unknown.forEach(settle)
      begin(newest)
    }
    tellRead()
  }

  function begin(newest: KefuMessage[]) {
    // What was pushed while the list was on its way stays.
    const end = toNumber(newest.at(-1)?.createtime)
    const later = messages.value.filter(({ createtime }) => !keyword.value && toNumber(createtime) >= end)
    messages.value = [...newest, ...unknownOf(later, newest)]
    nomore.value = !newest.length
    lost.value = false
    pagenum = 2
  }

  /** The page before the oldest message; one at a time. */
  async function loadOlder() {
    if (loading.value || nomore.value || !page.isload) return
    const asked = search
    loading.value = true
    const answer = await ask(pagenum)
    if (asked !== search) return
    loading.value = false
    lost.value = !answer || isRefused(answer)
    if (lost.value) return
    const older = toList(answer!.data)
    nomore.value = !older.length
    messages.value = [...unknownOf(older, messages.value), ...messages.value]
    pagenum++
  }

  async function searchConfirm(word: string) {
    const asked = ++search
    loading.value = true
    const answer = await ask(1, word.trim())
    if (asked !== search) return
    loading.value = false
    if (!answer) return
    if (isRefused(answer)) return refuseLoad(page, answer)
    keyword.value = word.trim()
    begin(toList(answer.data))
  }
  if (page.row.titleNView) page.searchConfirm = searchConfirm

  /** What a search has found stays until the next one. */
  async function catchUp() {
    if (!page.isload || keyword.value) return
    const answer = await App.report<History>(history, keys(1), 'POST')
    if (answer && !isRefused(answer) && !keyword.value) takeNewest(toList(answer.data))
  }
  let first = true
  onShow(() => {
    if (!first) catchUp()
    first = false
  })
  watch(
    () => App.globalData.socketOpen,
    (open) => {
      if (!open) return
      for (const message of outgoing.value.filter(({ kept }) => kept)) {
        Object.assign(message, { kept: false, failed: false })
        awaitArrival(message)
      }
      // What was kept is on its way now, and may not come back by itself.
      page.after(breath, catchUp)
    },
  )

  function take(message: KefuMessage) {
    messages.value = [...messages.value, message]
    settle(message)
    // A moment later it is one of the past.
    setTimeout(tick, breath)
  }

  /** One's own message is no longer on its way. */
  function settle(message: KefuMessage) {
    const place = isMine(message) ? placeOfSent(outgoing.value, message) : -1
    if (place >= 0) outgoing.value.splice(place, 1)
  }

  const tellRead = () => void (side.read && App.report(side.read, partner, 'POST'))

  /** Whether the service has written it. */
  const isReply = (message: KefuMessage) => isMine(message) === (type === 'tokehu')

  const [[key, id]] = Object.entries(partner)
  page.receiveMessage = ({ type, data }) => {
    if (!['tokefu', 'tokehu'].includes(type) || !same(data?.[key] ?? 0, id)) return false
    if (isNews(data, messages.value)) take(data)
    tellRead()
    return true
  }

  function send(msgtype: string, content: string) {
    const words = { key: ++sent, msgtype, content, since: serverTime() }
    const message = reactive<Outgoing>({ ...words, kept: false, failed: false })
    outgoing.value.push(message)
    post(message)
  }

  function post(message: Outgoing) {
    const { msgtype, content } = message
    const { platform, pre_url } = App.globalData
    const data = { ...side.sender(start.value!), msgtype, content, platform, pre_url }
    message.kept = !App.globalData.socketOpen
    App.sendSocketMessage({ type, token: side.token?.(start.value!), data })
    awaitArrival(message)
  }

  /** It may arrive without a word: that is looked up before it counts as lost. */
  const awaitArrival = (message: Outgoing) =>
    setTimeout(async () => {
      await catchUp()
      message.failed = true
    }, longEnough)

  /** Nothing is sent twice. */
  async function sendAgain(message: Outgoing) {
    message.failed = false
    if (message.kept) return void awaitArrival(message)
    const answer = await ask(1, '')
    if (!answer || isRefused(answer)) {
      message.failed = true
      return
    }
    const isIt = (other: KefuMessage) =>
      isMine(other) && toNumber(other.createtime) >= message.since - 5 && placeOfSent([message], other) >= 0
    unknownOf(toList(answer.data), messages.value).filter(isIt).slice(0, 1).forEach(take)
    if (outgoing.value.includes(message)) post(message)
  }

  return reactive({
    messages,
    outgoing,
    keyword,
    nomore,
    loading,
    lost,
    now,
    isMine,
    isReply,
    faceOf: (message: KefuMessage) => (isReply(message) ? message.uheadimg : message.headimg),
    loadOlder,
    send,
    sendAgain,
  })
}

export type Chat = ReturnType<typeof useChat>

const phoneTime = () => Math.round(Date.now() / 1000)
