import { isAsked, memberOf, oneOf, pageOf, type Answer, type Ask, type Fields } from './ask'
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
  find(id: unknown, missing?: string): T {
    return oneOf(this.rows, id, missing)
  }

  add(record: New<T>): T {
    const added = this.identified(record)
    this.rows.unshift(added)
    return added
  }

  change(id: unknown, change: Partial<New<T>>, missing?: string): T {
    return Object.assign(this.find(id, missing), change)
  }

  /** Changes the record with this id; without one it adds a record, which `fresh` completes. */
  save(id: unknown, entered: Partial<New<T>>, fresh?: Partial<New<T>>): T {
    return Number(id) ? this.change(id, entered) : this.add({ ...entered, ...fresh } as New<T>)
  }

  remove(id: unknown) {
    this.rows.splice(this.rows.indexOf(this.find(id)), 1)
  }

  private identified(record: New<T>): T {
    return { ...record, id: this.newId() } as unknown as T
  }
}

export function counter(last = 0): () => number {
  return () => ++last
}

/** Records that the platform has for everybody; the samples have the ids 1, 2, 3 ... */
export function ofAll<T extends { id: unknown }>(samples: New<T>[] = []): Records<T> {
  return new Records(samples, counter())
}

/** Records that every member has of their own. */
export function ofMember<T extends { id: unknown }>(
  samples: (member: Member) => New<T>[] = () => [],
  newId = counter(),
) {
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

/** The endpoint that makes one of a member's records their default; `key` is the name under which its id is sent. */
export const choiceOf =
  <T extends { id: unknown; isdefault: number }>(records: { of(ask: Ask): Records<T> }, key: string) =>
  (ask: Ask): Answer => {
    const own = records.of(ask)
    const chosen = own.find(ask.data[key])
    for (const row of own.rows) row.isdefault = row === chosen ? 1 : 0
    return { status: 1 }
  }

/**
 * What the app asks of records that members keep as they enter them: a list, whose tabs are the `status` of its rows, a
 * form, and to delete one. `key` is the name under which its id is sent then.
 */
export function answersOf<T extends { id: unknown }>(records: { of(ask: Ask): Records<T> }, key = 'id') {
  return {
    list(ask: Ask): Answer {
      const isFound = (row: Fields) => isAsked(ask, row.status, Object.values(row).join(' '))
      return { status: 1, datalist: pageOf(records.of(ask).rows.filter(isFound), ask) }
    },
    edit: {
      get(ask: Ask): Answer {
        const { id } = ask.data
        return { status: 1, data: Number(id) ? records.of(ask).find(id) : {} }
      },
      post(ask: Ask): Answer {
        const { id, ...entered } = ask.posted
        records.of(ask).save(id, entered as Partial<T>)
        return { status: 1, msg: '保存成功' }
      },
    },
    del(ask: Ask): Answer {
      records.of(ask).remove(ask.data[key])
      return { status: 1, msg: '删除成功' }
    },
  }
}
