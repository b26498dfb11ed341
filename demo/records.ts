import { memberOf, refuse, type Ask } from './ask'
import type { Member } from './members'

/** A record that has no id yet. */
type New<T> = Omit<T, 'id'>

/** Records of one kind, the newest first. Each keeps its id, which no other one ever gets. */
export class Records<T extends { id: unknown }> {
  readonly rows: T[]

  constructor(
    samples: New<T>[],
    private readonly newId: () => number,
  ) {
    this.rows = samples.map((sample) => this.identified(sample))
  }

  /** Refuses an id that isn't there; `rows.find` doesn't. */
  find(id: unknown, missing = '记录不存在'): T {
    return this.rows.find((row) => row.id === Number(id)) ?? refuse(missing)
  }

  add(record: New<T>): T {
    const added = this.identified(record)
    this.rows.unshift(added)
    return added
  }

  change(id: unknown, change: Partial<New<T>>, missing?: string): T {
    return Object.assign(this.find(id, missing), change)
  }

  remove(id: unknown) {
    this.rows.splice(this.rows.indexOf(this.find(id)), 1)
  }

  private identified(record: New<T>): T {
    return { ...record, id: this.newId() } as unknown as T
  }
}

function counter(): () => number {
  let last = 0
  return () => ++last
}

/** Records that the platform has for everybody; the samples have the ids 1, 2, 3 ... */
export function ofAll<T extends { id: unknown }>(samples: New<T>[] = []): Records<T> {
  return new Records(samples, counter())
}

/** Records that every member has of their own. */
export function ofMember<T extends { id: unknown }>(samples: (member: Member) => New<T>[] = () => []) {
  const newId = counter()
  return oneOfMember((member) => new Records(samples(member), newId))
}

/** One thing that every member has of their own, made when it is first asked for. */
export function oneOfMember<T>(make: (member: Member) => T) {
  const kept = new Map<Member, T>()
  return {
    /** Of the member who asks, or of a certain one. */
    of(owner: Ask | Member): T {
      const member = 'session' in owner ? memberOf(owner) : owner
      if (!kept.has(member)) kept.set(member, make(member))
      return kept.get(member)!
    },
    /** What all members have, for those who look after them. */
    get all(): T[] {
      return [...kept.values()]
    },
    /** The same with its owners. */
    get entries(): [Member, T][] {
      return [...kept]
    },
  }
}
