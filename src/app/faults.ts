import { computed, markRaw, shallowReactive, shallowRef, toRaw } from 'vue'
import { error } from './dialogs'

/**
 * What keeps a form from being sent, in the words that tell it. The field whose name stands in them is meant:
 * "请输入手机号" marks 手机号. Where they don't name it, the name stands beside them, and so does the part of the page
 * where several have such a field.
 */
export type Fault = string | false | undefined | [words: string, field?: FieldName, part?: string]

/** A text, or the record that a field is drawn from: the operator may call two fields the same. */
export type FieldName = string | object

/** What is wrong in one part of the page, such as one shop of an order. */
export function inPart(part: string, fault: Fault): Fault {
  if (!fault) return fault
  const [words, field] = typeof fault === 'string' ? [fault] : fault
  return [words, field, part]
}

/** A field on the page. */
export interface Field {
  name: () => FieldName | undefined
  part?: string
}

/** A fault as its field shows it. */
export interface MarkedFault {
  words: string
  field: Field
  /** New each time that the member is told. */
  told: object
}

/** Tells the faults of a page's forms. The field of the last one stays marked until it is mended. */
export function createFaults() {
  const fields = shallowReactive(new Set<Field>())
  const last = shallowRef<{ check: () => Fault; name?: FieldName; part?: string }>()

  function read(fault: Fault) {
    if (!fault) return undefined
    const [words, name = nameIn(words), part] = typeof fault === 'string' ? [fault] : fault
    return { words, name: toRaw(name), part }
  }

  function nameIn(words: string): string | undefined {
    const names = [...fields].map(({ name }) => name()).filter((name) => typeof name === 'string')
    // "确认密码" rather than "密码".
    return names.filter((name) => name && words.includes(name)).sort((a, b) => b.length - a.length)[0]
  }

  /** One field alone. What lies in front has come last. */
  function find(wanted?: FieldName, part?: string): Field | undefined {
    const isMeant = (field: Field) => toRaw(field.name()) === wanted && (!part || field.part === part)
    return wanted === undefined ? undefined : [...fields].findLast(isMeant)
  }

  return {
    marked: computed((): MarkedFault | undefined => {
      const told = last.value
      const fault = told && read(told.check())
      const isSame = fault && fault.name === told.name && fault.part === told.part
      const field = isSame && find(fault.name, fault.part)
      return field ? markRaw({ words: fault!.words, field, told }) : undefined
    }),

    passes(check: () => Fault): boolean {
      const fault = read(check())
      last.value = fault && { check, ...fault }
      if (fault) error(fault.words)
      return !fault
    },

    /** The answer takes it back. */
    addField(field: Field): () => void {
      fields.add(field)
      return () => fields.delete(field)
    },
  }
}

/** The first name whose value is still empty. */
export function emptyOne(values: Record<string, string>): string | undefined {
  return Object.keys(values).find((name) => !values[name].trim())
}
