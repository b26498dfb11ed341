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

/** Nobody waits for a toast. A phone that lost the network before its first one goes without. */
function toast(step: (controls: Controls) => void) {
  controls().then(step, () => {})
}

/** Settles once the member has confirmed. */
export async function alert(content: unknown, title = '提示信息'): Promise<void> {
  await (await controls()).tell(title, text(content))
}

/** True when the member confirms. */
export async function confirm(content: unknown, options: { title?: string; ok?: string } = {}) {
  const { title = '操作确认', ok = '确定' } = options
  return (await controls()).ask(title, text(content), ok)
}

/** The blocking indicator is up. A toast takes its place. */
let blocking = false
export const isBlocking = () => blocking

/** Without words of the server, which may send none, it says so in its own. */
export function success(words?: string) {
  blocking = false
  const message = words || '操作成功'
  const icon = message.length <= 8 ? 'success' : undefined
  toast(({ showToast }) => showToast({ message, icon, duration: 2000 }))
}

/** A plain toast, also for news that are no error; false takes the current one away. */
export function error(words?: string | false, duration = 2500) {
  blocking = false
  toast(({ closeToast, showToast }) => {
    if (words === false) closeToast()
    else showToast({ message: words || '操作失败', duration: duration || 2500, wordBreak: 'break-word' })
  })
}

/** Blocks the page until `showLoading(false)`. */
export function showLoading(message: string | false = '加载中') {
  if (message === false && !blocking) return
  blocking = message !== false
  toast(({ closeToast, showLoadingToast }) => {
    if (message === false) closeToast()
    else showLoadingToast({ message, forbidClick: true, duration: 0 })
  })
}

/** A short choice; the index of the chosen item, or undefined. */
export async function chooseItem(items: string[], description?: string): Promise<number | undefined> {
  return (await controls()).chooseItem(items, description)
}

function text(content: unknown): string {
  return content === undefined || content === null ? '' : String(content)
}
