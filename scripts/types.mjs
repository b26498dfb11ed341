// Looks at the types as vue-tsc does, and in the same go for what types alone can't forbid: see the files of the finders.
import { createRequire } from 'node:module'
import { findRetoldAnswers } from './known-answers.mjs'
import { findRawFlags } from './raw-flags.mjs'

const require = createRequire(import.meta.url)
const frame = createRequire(require.resolve('vue-tsc'))('@volar/typescript/lib/node/proxyCreateProgram')
const { proxyCreateProgram } = frame

// In here templates are code like any other; their faults are led back to their places afterwards.
frame.proxyCreateProgram = (ts, createProgram, plugins) =>
  proxyCreateProgram(ts, (...args) => withFinders(ts, createProgram(...args)), plugins)

function withFinders(ts, program) {
  const findFaults = program.getBindAndCheckDiagnostics
  program.getBindAndCheckDiagnostics = (file, ...more) => {
    const faults = findFaults(file, ...more)
    if (!/\/src\/(?!.*node_modules)/.test(file.fileName)) return faults
    const found = [findRawFlags, findRetoldAnswers].map((find) => find(ts, program.getTypeChecker(), file))
    return [...faults, ...found.flat()]
  }
  return program
}

require('vue-tsc').run()
