/*
 * Runs the search for raw flags over small pieces of code, with TypeScript's real checker behind
 * it. Each piece is put after the shared declarations and compiled in memory, and the texts at the
 * reported places are compared with those expected, in order.
 */
import ts from 'typescript'
import { expect, it } from 'vitest'
import { findRawFlags } from './raw-flags.mjs'

const given = `
  interface Order { paid?: number | string; invoice?: unknown; name?: string; count: number }
  declare const order: Order
  declare const orders: { some(test: (order: Order) => unknown): boolean }
  declare function isOn(value: unknown): boolean
  const { paid, invoice } = order
`

function faultsIn(code) {
  const file = ts.createSourceFile('code.ts', given + code, ts.ScriptTarget.Latest, true)
  const host = {
    ...ts.createCompilerHost({}),
    // Only the piece itself can be found, so nothing is read from disk as source.
    getSourceFile: (name) => (name === 'code.ts' ? file : undefined),
  }
  // With `noLib` there are no built-in array methods, which is why `given` declares `some` itself.
  const program = ts.createProgram(['code.ts'], { noLib: true, strict: true }, host)
  return findRawFlags(ts, program.getTypeChecker(), file).map(({ start, length }) =>
    file.text.slice(start, start + length),
  )
}

it.each([
  ['if (order.paid) order', ['paid']],
  ['order.name && (order.count || order.paid) ? 1 : 2', ['paid']],
  ['paid && order.name', ['paid']],
  ['!order.invoice', ['invoice']],
  ['invoice ? 1 : 2', ['invoice']],
  ['order.paid === 1', ['paid']],
  ["order.paid !== '0'", ['paid']],
  ['orders.some((order) => order.paid)', ['paid']],
  ['order.paid || 140', ['paid']],
  ['const html = { class: ({ red: order.paid }) }', ['paid']],
  // These are read, or do no harm.
  ['isOn(order.paid) && !order.name ? order.paid : order.count || 1', []],
  ["[order.paid || 0, order.paid || '', order.paid === '', order.paid ?? 1]", []],
])('%s', (code, faults) => {
  expect(faultsIn(code)).toEqual(faults)
})
