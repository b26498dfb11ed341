import { unref, watch, type Ref } from 'vue'
import { windowStorage } from '@/phone/storage'
import { globalData } from './global-data'
import type { OpenPage } from './open-page'
import { thisPage } from './this-page'
import { isSet, same } from './values'

type Entry = Record<string, unknown>

/** Who has entered it, and what, by the name of each entry on the page. */
export interface Kept {
  mid: number | string
  entries: Record<string, Entry>
}

const pages = new WeakSet<OpenPage>()

/**
 * What has been entered outlasts the app's run: when the phone has ended it in the background, or the browser loads it
 * anew, the page comes back as it was. It is forgotten once the page closes, as after it was sent. Passwords, codes from
 * messages and numbers of cards are never kept. `untouched` is how an entry stands before anybody has begun it, where
 * that may have been on another page; else the page's first load tells.
 */
export function keepEntry<E extends object | Ref<object>>(name: string, entry: E, untouched?: object): E {
  const page = thisPage()
  const current = () => unref(entry) as Entry
  /** What a guest has entered is theirs once they have logged in. */
  function entries(): Kept['entries'] {
    const kept = windowStorage.read(page.key) as Kept | ''
    return kept && (!isSet(kept.mid) || same(kept.mid, globalData.mid)) ? kept.entries : {}
  }

  function begin() {
    const proposed = textsOf((untouched as Entry) ?? current())
    fill(current(), entries()[name] ?? {})
    // What the member hasn't touched is shown as it stands by then.
    const isTouched = ([key, value]: [string, unknown]) => JSON.stringify(value) !== proposed[key]
    watch(
      current,
      (entry) => {
        if (page.closed) return
        const touched = Object.fromEntries(Object.entries(entry).filter(isTouched))
        const kept: Kept = {
          mid: globalData.mid,
          entries: { ...entries(), [name]: withoutSecrets(touched) },
        }
        windowStorage.write(page.key, kept)
      },
      { deep: true, immediate: true },
    )
  }
  // Only the first answer tells who the member is, and what the page proposes.
  if (page.isload) begin()
  else watch(() => page.isload, begin, { once: true, flush: 'sync' })

  if (!pages.has(page)) page.onClose(() => windowStorage.remove(page.key))
  pages.add(page)
  return entry
}

const textsOf = (entry: Entry) =>
  Object.fromEntries(Object.entries(entry).map(([key, value]) => [key, JSON.stringify(value)]))

const secretNames = /pwd|password|smscode/i
/** Of a bank or a person: such a number may stand in any form. */
const cardNumber = /^\d{12,}x?$/i

function withoutSecrets(entry: Entry): Entry {
  const text = JSON.stringify(entry, function (this: unknown, name, value) {
    const isCard = typeof value === 'string' && cardNumber.test(value.replace(/\s/g, ''))
    if (!isCard && !secretNames.test(name)) return value
    return Array.isArray(this) ? '' : undefined
  })
  return JSON.parse(text)
}

const isPlain = (value: unknown): value is Entry =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

function fill(entry: Entry, kept: Entry) {
  for (const [key, value] of Object.entries(kept)) {
    const into = entry[key]
    if (isPlain(into) && isPlain(value)) fill(into, value)
    else entry[key] = value
  }
}
