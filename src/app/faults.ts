import { computed, shallowReactive, shallowRef } from 'vue'
import { error } from './dialogs'

/**
 * What keeps a form from being sent, in the words that tell it. The field whose name stands in them is meant:
 * "请输入手机号" marks 手机号. Where they don't name it, the name stands beside them, and so does the part of the page
 * where several have such a field.
 */
export type Fault = string | false | undefined | [words: string, field?: string, part?: string]

/** What is wrong in one part of the page, such as one shop of an order. */
export function inPart(part: string, fault: Fault): Fault {
  if (!fault) return fault
  const [words, field] = typeof fault === 'string' ? [fault] : fault
  return [words, field, part]
}

/** A fault as its field shows it. */
export interface MarkedFault {
  words: string
  field: string
  part?: string
  /** New each time that the member is told. */
  told: object
}

/** Tells the faults of a page's forms. The field of the last one stays marked until it is mended. */
export function createFaults() {
  const fields = shallowReactive(new Set<() => string | undefined>())
  const last = shallowRef<{ check: () => Fault; field: string; part?: string }>()

  function read(fault: Fault): { words: string; field?: string; part?: string } | undefined {
    if (!fault) return undefined
    const [words, field = fieldIn(words), part] = typeof fault === 'string' ? [fault] : fault
    return { words, field, part }
  }

  function fieldIn(words: string): string | undefined {
    const named = [...fields].map((name) => name()).filter((name) => name && words.includes(name))
    // "确认密码" rather than "密码".
    return named.sort((a, b) => b!.length - a!.length)[0]
  }

  return {
    marked: computed((): MarkedFault | undefined => {
      const told = last.value
      const fault = told && read(told.check())
      const isSame = fault && fault.field === told.field && fault.part === told.part
      return isSame ? { ...fault, field: told.field, told } : undefined
    }),

    passes(check: () => Fault): boolean {
      const fault = read(check())
      last.value = fault?.field ? { check, field: fault.field, part: fault.part } : undefined
      if (fault) error(fault.words)
      return !fault
    },

    /** The name of a field on the page; the answer takes it back. */
    addField(name: () => string | undefined): () => void {
      fields.add(name)
      return () => fields.delete(name)
    },
  }
}

/** The first name whose value is still empty. */
export function emptyOne(values: Record<string, string>): string | undefined {
  return Object.keys(values).find((name) => !values[name].trim())
}
