/** A storage of the phone, for any JSON value; a missing key reads as "". */
const storageIn = (area: () => Storage) => ({
  read(key: string): unknown {
    try {
      return JSON.parse(area().getItem(key) ?? '""')
    } catch {
      return ''
    }
  },
  write(key: string, value: unknown) {
    try {
      area().setItem(key, JSON.stringify(value))
    } catch {
      // A full or forbidden storage costs the memory of this one value, not the action that wrote it.
    }
  },
  remove(key: string) {
    try {
      area().removeItem(key)
    } catch {
      // A phone that forbids storage has nothing to remove.
    }
  },
  clear() {
    try {
      area().clear()
    } catch {
      // As above.
    }
  },
})

export const {
  read: readStored,
  write: writeStored,
  remove: removeStored,
  clear: clearStored,
} = storageIn(() => localStorage)

/** Outlasts a reload of the app, and ends with its window. */
export const windowStorage = storageIn(() => sessionStorage)
