import { onScopeDispose, ref } from 'vue'

/** Seconds that run down by the clock, so that a sleeping phone loses none. It ends with its component. */
export function useCountdown(atZero?: () => void) {
  const left = ref(0)
  let timer: ReturnType<typeof setInterval>

  function start(seconds: number | string) {
    clearInterval(timer)
    const end = Date.now() + Number(seconds) * 1000
    const tick = () => {
      left.value = Math.max(0, Math.round((end - Date.now()) / 1000)) || 0
      if (left.value) return
      clearInterval(timer)
      atZero?.()
    }
    left.value = Math.max(0, Math.round(Number(seconds))) || 0
    if (left.value) timer = setInterval(tick, 1000)
  }

  onScopeDispose(() => clearInterval(timer))
  return { left, start }
}

/** "01时02分03秒", the hours not capped. */
export function clockText(seconds: number, units = ['时', '分', '秒']): string {
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
  return parts.map((part, place) => String(part).padStart(2, '0') + units[place]).join('')
}
