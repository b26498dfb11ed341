import { App } from '@/app'

const most = 5

/** The words searched before, the newest first, none twice. */
export function readHistory(key: string): string[] {
  return (App.getCache(key) || []) as string[]
}

export function remember(key: string, word: string): string[] {
  const known = readHistory(key)
  if (!word) return known
  const words = [word, ...known.filter((other) => other !== word)].slice(0, most)
  App.setCache(key, words)
  return words
}
