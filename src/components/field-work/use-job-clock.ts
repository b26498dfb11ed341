import { onScopeDispose, ref, watch } from 'vue'
import { isSet } from '@/app'
import { aheadOf, type JobClock } from './job-rules'

/** The server's clock on the page of one job, in Unix seconds, 0 where it isn't known. It goes on while somebody looks. */
export function useJobClock(answer: () => JobClock | undefined) {
  const now = ref(0)
  let ahead: number | undefined
  const look = () => (now.value = ahead === undefined ? 0 : Math.floor(Date.now() / 1000 + ahead))
  watch(answer, (found) => {
    ahead = isSet(found?.nowtime) ? aheadOf(found) : undefined
    look()
  })
  const timer = setInterval(look, 10_000)
  onScopeDispose(() => clearInterval(timer))
  return now
}
