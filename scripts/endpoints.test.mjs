/*
 * Writes right and misspelt endpoint names into one planted page, one to a line, and compares the
 * lines that findUnknownEndpoints reports with those of the misspelt ones.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { expect, it } from 'vitest'
import { findUnknownEndpoints } from './endpoints.mjs'

const right = [
  "useAnswer('ApiOrder/detail')",
  "module: 'ApiShop'",
  'get(`${book.module}/setdefault`)',
  'get(`ApiIndex/${provider}login`)',
  "crewEndpoint('staff', 'orderdetail')",
]
const wrong = [
  "useAnswer('ApiOrder/detial')",
  "useAnswer('AipOrder/detail')",
  '<RecordList endpoint="ApiAdminCoupon/indx" />',
  "module: 'ApiShpo'",
  'get(`${book.module}/setdefalt`)',
  'get(`ApiIndx/${provider}login`)',
  "crewEndpoint('staff', 'orderdetial')",
]

it('each line with a misspelt endpoint is named', () => {
  const folder = '.cache/planted-endpoints'
  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  writeFileSync(`${folder}/page.vue`, [...right, ...wrong].join('\n'))

  const lines = findUnknownEndpoints([folder]).map((fault) => Number(/page\.vue:(\d+)/.exec(fault)[1]))
  // Faults come pattern by pattern, so they are sorted first. After five right lines the wrong
  // ones are 6 to 12.
  expect(lines.sort((a, b) => a - b)).toEqual(wrong.map((_, place) => right.length + place + 1))
})
