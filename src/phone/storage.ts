/** The phone's key-value storage: any JSON value, a missing key reads as "". */
export function readStored(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(key) ?? '""')
  } catch {
    return ''
  }
}

export function writeStored(key: string, value: unknown) {
  try {
    localStorage.setItem(key, JSON.stringify(value))
  } catch {
    // A full or forbidden storage costs the memory of this one value, not the action that wrote it.
  }
}

export function removeStored(key: string) {
  try {
    localStorage.removeItem(key)
  } catch {
    // A phone that forbids storage has nothing to remove.
  }
}

export function clearStored() {
  try {
    localStorage.clear()
  } catch {
    // As above.
  }
}
