import { onScopeDispose, ref, watch } from 'vue'
import { aheadOf, type JobClock } from './job-rules'

/** The server's clock on the page of one job, in Unix seconds. It goes on while somebody looks. */
export function useJobClock(answer: () => JobClock | undefined) {
  const now = ref(0)
  let ahead = 0
  const look = () => (now.value = Math.floor(Date.now() / 1000 + ahead))
  watch(answer, (found) => {
    ahead = aheadOf(found ?? {})
    look()
  })
  const timer = setInterval(look, 10_000)
  onScopeDispose(() => clearInterval(timer))
  return now
}
