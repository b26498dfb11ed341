/*
 * Compiles one call at a time in memory and compares the type arguments that findRetoldAnswers
 * marks with those expected.
 */
import ts from 'typescript'
import { expect, it } from 'vitest'
import { findRetoldAnswers } from './known-answers.mjs'

/**
 * The overload with known endpoints must stay first: only the first signature is asked for them.
 */
const given = `
  interface Answers { 'ApiOrder/detail': { id: number }; 'ApiOrder/orderlist': object }
  declare function get<E extends keyof Answers>(endpoint: E): Answers[E]
  declare function get<T>(endpoint: string): T
  declare const other: string
`

it.each([
  ["get<{ id: string }>('ApiOrder/detail')", ['{ id: string }']],
  ["get<{ id: string }>('ApiOrder/other')", []],
  ['get<{ id: string }>(other)', []],
  ["get('ApiOrder/detail')", []],
])('%s', (code, faults) => {
  const file = ts.createSourceFile('code.ts', given + code, ts.ScriptTarget.Latest, true)
  const host = {
    ...ts.createCompilerHost({}),
    // The compiler finds no file but this one, hence noLib below.
    getSourceFile: (name) => (name === 'code.ts' ? file : undefined),
  }
  const program = ts.createProgram(['code.ts'], { noLib: true, strict: true }, host)
  const found = findRetoldAnswers(ts, program.getTypeChecker(), file)
  expect(found.map(({ start, length }) => file.text.slice(start, start + length))).toEqual(faults)
})
