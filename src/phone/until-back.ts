/**
 * Some phones lead back from another app without its report, and who declines the system's question whether it may be
 * opened never leaves. Settles with `otherwise` when none has come `patience` after the return, or after a touch.
 */
export function untilBack<T>(report: Promise<T>, otherwise: T, patience = 2000): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined
  let stop = () => {}
  const back = new Promise<T>((resolve) => {
    const listen = () => {
      clearTimeout(timer)
      if (!document.hidden) timer = setTimeout(() => resolve(otherwise), patience)
    }
    document.addEventListener('visibilitychange', listen)
    document.addEventListener('touchstart', listen, true)
    stop = () => {
      clearTimeout(timer)
      document.removeEventListener('visibilitychange', listen)
      document.removeEventListener('touchstart', listen, true)
    }
  })
  return Promise.race([report, back]).finally(stop)
}
