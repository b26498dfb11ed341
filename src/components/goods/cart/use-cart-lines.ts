import { computed, shallowReactive, watch } from 'vue'
import { App, isRefused, same, thisPage, toNumber } from '@/app'
import { pause } from '@/app/in-doubt'
import { lookAgain } from '@/app/outcome'
import { lostWords, type Outcome } from '@/app/request'
import { asSender } from '@/app/sender'
import type { Loose } from '@/records/loose'

/** A quantity that the loaded cart doesn't know yet. */
interface Change<Line> {
  line: Line
  /** What the member wants. */
  num: number
  /** What the server has taken in. */
  held: number
  /** What became of it isn't known. */
  isLost?: boolean
}

interface CartOptions<Line> {
  /** The newest answer that holds the cart, and its lines. */
  answer: () => unknown
  lines: () => Line[]
  /** The same for lines that are one to the server. */
  keyOf: (line: Line) => string
  /** Tells the server how many there are to be, and how many more that is. */
  send: (line: Line, num: number, more: number) => Promise<Outcome<{ num?: Loose }>>
  /** Loads the cart anew. */
  load: () => Promise<unknown>
  /** The page knows by itself what a change comes to, and needn't load after it. */
  isPlain?: boolean
}

export type CartLines<Line extends { num: Loose }> = ReturnType<typeof useCartLines<Line>>

/**
 * A cart that the server keeps, as its member means it to be. A change shows at once; changes are sent one after
 * another, quick ones of a line together, and the cart loads after the last.
 */
export function useCartLines<Line extends { num: Loose }>(options: CartOptions<Line>) {
  const { answer, keyOf, isPlain } = options
  const page = thisPage()
  const changes = shallowReactive(new Map<string, Change<Line>>())
  const all = () => [...changes.values()]
  const numOf = (lines: Line[], key: string) => toNumber(lines.find((line) => keyOf(line) === key)?.num)

  const lines = computed(() => {
    const own = new Map(changes)
    const loaded = options.lines().map((line) => {
      const { num } = own.get(keyOf(line)) ?? line
      own.delete(keyOf(line))
      return { ...line, num: toNumber(num) }
    })
    const added = [...own.values()].map(({ line, num }) => ({ ...line, num }))
    return [...loaded, ...added].filter(({ num }) => num > 0)
  })

  // An answer knows of what the server had taken in when it was asked for, and of nothing later.
  let known: Change<Line>[] = []
  let isOld = false
  function begin() {
    isOld = true
    known = all().filter(({ num, held }) => num === held)
  }
  watch(() => page.loads, begin, { flush: 'sync' })
  watch(answer, take, { flush: 'sync' })

  function take() {
    isOld = false
    for (const [key, change] of changes) {
      if (known.includes(change)) changes.delete(key)
      else if (change.isLost)
        changes.set(key, { ...change, held: numOf(options.lines(), key), isLost: false })
    }
  }

  function load() {
    begin()
    isOutdated = false
    return options.load()
  }

  let working: Promise<void> | undefined
  /** How often a change didn't get into the cart, which the member is told. */
  let failures = 0
  /** What was wanted of lines whose answer got lost: the next load tells whether it got there. */
  const unsure = new Map<string, Pick<Change<Line>, 'line' | 'num'>>()
  /** After a refusal the cart isn't what the member sees: another phone of theirs may have changed it. */
  let isOutdated = false
  const isInDoubt = () => all().some(({ isLost }) => isLost)
  const next = () => all().find(({ num, held }) => num !== held)

  function set(line: Line, num: number) {
    const key = keyOf(line)
    const { held = numOf(options.lines(), key), isLost } = changes.get(key) ?? {}
    changes.set(key, { line, num, held, isLost })
    working ??= work().finally(() => (working = undefined))
  }

  async function work() {
    do {
      for (let change; !isInDoubt() && (change = next());) await send(change)
      if (page.closed) return
      // What became of a lost change has to be known before anything else is sent.
      if (isInDoubt() || isOutdated || !isPlain) await load()
      if (!isInDoubt() && missing().length) await loadLater()
      tellLost()
      if (!isInDoubt()) continue
      // The lost load has told why.
      if (next()) failures++
      all().forEach((change) => changes.set(keyOf(change.line), { ...change, num: change.held }))
    } while (next())
  }

  const missing = () =>
    [...unsure.values()].filter(({ line, num }) => numOf(options.lines(), keyOf(line)) !== num)

  /** The server may have been at work on it still. What is wanted meanwhile is sent once that is known. */
  async function loadLater() {
    for (const { line } of missing()) {
      const held = numOf(options.lines(), keyOf(line))
      changes.set(keyOf(line), { line, num: held, held, isLost: true })
    }
    await pause(lookAgain)
    await load()
  }

  function tellLost() {
    const isMissing = missing().length > 0
    unsure.clear()
    if (!isMissing) return
    failures++
    App.error(lostWords)
  }

  async function send({ line, num, held }: Change<Line>) {
    const key = keyOf(line)
    const { answer, isLost } = await asSender({ page }, () => options.send(line, num, num - held))
    if (answer && !isRefused(answer, '1')) return changes.set(key, { ...changes.get(key)!, held: num })
    // What was wanted since is sent once the cart tells where it stands.
    const wanted = changes.get(key)!.num
    const isNewer = isLost && wanted !== num
    if (!isLost) failures++
    else if (!isNewer) unsure.set(key, { line, num })
    if (answer) App.error(answer.msg)
    // With status 2 the server says how many it has put there instead.
    const instead = same(answer?.status, 2) && toNumber(answer!.num)
    isOutdated ||= !instead
    const kept = instead || held
    changes.set(key, { line, num: isNewer ? wanted : kept, held: kept, isLost })
  }

  const isOpen = () => isOld || (isPlain ? isInDoubt() : changes.size > 0)

  /** Waits for all changes and the newest cart, and tells whether these came. */
  async function settle() {
    const before = failures
    await working
    await page.settled()
    if (isOpen()) await load()
    return failures === before && !isOpen()
  }

  return {
    get lines() {
      return lines.value
    },
    /** The newest answer holds all of it. */
    get isLoaded() {
      return !changes.size
    },
    load,
    set,
    add: (line: Line, more: number) => set(line, numOf(lines.value, keyOf(line)) + more),
    /** To be awaited before the cart is ordered. When it answers false the member has been told why. */
    settled: async () => !(working || page.loading || isOpen()) || App.showLoading(settle),
    /** Takes `gone` out by a request of its own, which answers whether that is done. */
    async remove(gone: Line[], ask: () => Promise<unknown>) {
      await working
      if (await ask()) gone.forEach((line) => changes.set(keyOf(line), { line, num: 0, held: 0 }))
    },
  }
}
