const longestWait = 60000

/** Sends a request and answers the body as text; fails when none arrives in time. */
export async function exchange(method: 'GET' | 'POST', address: string, body?: BodyInit): Promise<string> {
  const limit = new AbortController()
  const timer = setTimeout(() => limit.abort(), longestWait)
  try {
    const headers = typeof body === 'string' ? { 'Content-Type': 'application/json' } : undefined
    const response = await fetch(address, { method, body, headers, signal: limit.signal })
    return await response.text()
  } finally {
    clearTimeout(timer)
  }
}
