import type { Ref } from 'vue'

type Controls = typeof import('./dialog-controls')
let loading: Promise<Controls> | undefined

/**
 * One way to tell or ask the member something. The controls are loaded when the first is needed, all by one
 * import: several could arrive out of turn, and an indicator be taken away before it was shown.
 */
function controls(): Promise<Controls> {
  loading ??= import('./dialog-controls').catch((failure) => {
    loading = undefined
    throw failure
  })
  return loading
}

/** Settles once the member has confirmed. A refusal may come without words. */
export async function alert(content: unknown, title = '提示信息'): Promise<void> {
  // A refused action loads its page anew, which may be refused for the same reason.
  if (told === text(content)) error(false)
  await inFront(({ tell }) => tell(title, text(content) || '操作失败'))
}

/** True when the member confirms. */
export function confirm(content: unknown, options: { title?: string; ok?: string } = {}): Promise<boolean> {
  const { title = '操作确认', ok = '确定' } = options
  return once(text(content), false, () => inFront(({ ask }) => ask(title, text(content), ok)))
}

/** A short choice; the index of the chosen item, or undefined. */
export function chooseItem(items: string[], description?: string): Promise<number | undefined> {
  return inFront((controls) => controls.chooseItem(items, description))
}

export interface TextQuestion {
  placeholder?: string
  /** What stands in the field at first. A ref also keeps what was typed when the member gives up. */
  value?: string | Ref<string>
  /** What the button says. */
  ok?: string
  /** A `count` has no decimals, an `amount` two at most. */
  type?: 'text' | 'amount' | 'count' | 'tel' | 'password' | 'textarea'
  /** An empty text isn't taken: the placeholder says once more what is wanted. */
  needed?: boolean
  /** What else is wrong with a text, in words or just true: the question stays open. */
  fault?: (text: string) => TextFault | Promise<TextFault>
}
export type TextFault = string | boolean

/** A question with one text field; undefined when the member cancels. */
export function askText(title: string, question: TextQuestion = {}): Promise<string | undefined> {
  const takes = async (text: string) => {
    const fault = (question.needed && !text && question.placeholder) || (await question.fault?.(text))
    if (typeof fault === 'string') error(fault)
    return !fault
  }
  return once(title, undefined, () => inFront((controls) => controls.askText(title, question, takes)))
}

/** What the member is being asked now. */
const asked = new Set<string>()

/** A hurried second tap doesn't ask the same again, which might then be done twice: it counts as a no. */
async function once<T>(question: string, no: T, ask: () => Promise<T>): Promise<T> {
  if (asked.has(question)) return no
  asked.add(question)
  try {
    return await ask()
  } finally {
    asked.delete(question)
  }
}

/** What blocks the page, the newest last. */
const marks: { words: string; questions: number }[] = []
/** Questions that wait for the member: no mark from before may cover them. */
let questions = 0
interface News {
  message: string
  icon?: 'success'
  duration: number
}
let toast: News | undefined
/** What the newest toast says. */
let told: string | undefined
let toasts = 0

const currentMark = () => marks.findLast((mark) => mark.questions >= questions)
export const isBlocking = () => !!currentMark()
export const isAsking = () => questions > 0

/**
 * Blocks the page while `step` runs, with "加载中" or other words. The mark belongs to its step: nothing else takes
 * it away, and it ends with the step however that ends. A long one `says` how it gets on.
 */
export async function showLoading<T>(
  step: (says: (words: string) => void) => Promise<T>,
  words = '加载中',
): Promise<T> {
  const mark = { words, questions }
  marks.push(mark)
  draw()
  const says = (news: string) => {
    if (news === mark.words) return
    mark.words = news
    draw()
  }
  try {
    return await step(says)
  } finally {
    marks.splice(marks.indexOf(mark), 1)
    draw()
  }
}

/** Without words of the server, which may send none, it says so in its own. */
export function success(words?: string) {
  const message = words || '操作成功'
  say({ message, icon: message.length <= 8 ? 'success' : undefined, duration: 2000 })
}

/** A plain toast, also for news that are no error; false takes the current one away. */
export function error(words?: string | false, duration = 2500) {
  say(words === false ? undefined : { message: words || '操作失败', duration: duration || 2500 })
}

function say(news?: News) {
  // The control gives the same words their full time again only when something differs.
  toast = news && { ...news, duration: news.duration + (++toasts % 2) }
  told = news?.message
  if (!isBlocking()) draw()
}

/** There is room for one toast: the waiting mark, and once that has ended what was said meanwhile. */
function draw() {
  const mark = currentMark()
  const news = mark ? undefined : toast
  if (!mark) toast = undefined
  // Nobody waits for a toast. A phone that lost the network before its first one goes without.
  controls().then(
    (controls) => {
      if (mark) controls.showLoadingToast({ message: mark.words, forbidClick: true, duration: 0 })
      else if (news) controls.showToast({ ...news, className: 'news', transition: 'van-slide-down' })
      else controls.closeToast()
    },
    () => {},
  )
}

const inFront = <T>(ask: (controls: Controls) => Promise<T>) => aside(async () => ask(await controls()))

/** What blocks the page makes room while `step` waits for the member. */
export async function aside<T>(step: () => Promise<T>): Promise<T> {
  questions++
  if (marks.length) draw()
  try {
    return await step()
  } finally {
    questions--
    if (marks.length) draw()
  }
}

function text(content: unknown): string {
  return String(content ?? '')
}
