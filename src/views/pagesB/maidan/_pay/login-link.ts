import type { OpenPage } from '@/app'

/** The login, which leads back to the till. */
export function loginLink({ path, query }: OpenPage): string {
  return `/pages/index/login?frompage=${encodeURIComponent(`/${path}${query}`)}`
}
