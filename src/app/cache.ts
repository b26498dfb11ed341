import { clearStored, readStored, removeStored, writeStored } from '@/phone/storage'
import { isNull } from './checks'

/** A lifetime in minutes slides: every read that finds the value alive starts it anew. */
export function setCache(key: string, value: unknown, minutes: number | string = 0) {
  const lifetime = (parseInt(String(minutes)) || 0) * 60000
  if (lifetime > 0) {
    writeStored(key + '_expiretime_second', lifetime)
    writeStored(key + '_expiretime', Date.now() + lifetime)
  }
  writeStored(key, value)
}

export function getCache(key: string): unknown {
  const value = readStored(key)
  if (!value) return value
  const expiry = readStored(key + '_expiretime')
  if (!expiry) return value
  if (Number(expiry) < Date.now()) {
    removeCache(key)
    return ''
  }
  writeStored(key + '_expiretime', Date.now() + Number(readStored(key + '_expiretime_second')))
  return value
}

/** Without a key the whole storage goes, the session included. */
export function removeCache(key?: string) {
  if (!key || isNull(key)) return clearStored()
  removeStored(key)
  removeStored(key + '_expiretime')
}
