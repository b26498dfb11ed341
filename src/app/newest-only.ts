/**
 * For a question that is asked anew whenever something changes: `take` gets the newest answer alone, however late an
 * older one arrives. Calling it without a question drops what is on its way.
 */
export function newestOnly<T>(take: (answer: T) => void) {
  let asked = 0
  return async (question?: () => Promise<T>) => {
    const number = ++asked
    if (!question) return
    const answer = await question()
    if (number === asked) take(answer)
  }
}
