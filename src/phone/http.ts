const longestWait = 60000

/** Sends a request and answers the body as text; fails when none arrives in time. */
export async function exchange(method: 'GET' | 'POST', address: string, body?: BodyInit): Promise<string> {
  const headers = typeof body === 'string' ? { 'Content-Type': 'application/json' } : undefined
  const limit = new AbortController()
  const answer = fetch(address, { method, body, headers, signal: limit.signal }).then((response) =>
    response.text(),
  )
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, fail) => {
    timer = setTimeout(() => {
      limit.abort()
      // The phone's shell sends what has a body by itself, and there nothing can be aborted.
      fail(new Error('No answer in time'))
    }, longestWait)
  })
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer))
}
