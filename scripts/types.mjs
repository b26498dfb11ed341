// Looks at the types as vue-tsc does, and in the same go for values of the server that are tested as they came.
import { createRequire } from 'node:module'
import { findRawFlags } from './raw-flags.mjs'

const require = createRequire(import.meta.url)
const frame = createRequire(require.resolve('vue-tsc'))('@volar/typescript/lib/node/proxyCreateProgram')
const { proxyCreateProgram } = frame

// In here templates are code like any other; their faults are led back to their places afterwards.
frame.proxyCreateProgram = (ts, createProgram, plugins) =>
  proxyCreateProgram(ts, (...args) => withRawFlags(ts, createProgram(...args)), plugins)

function withRawFlags(ts, program) {
  const findFaults = program.getBindAndCheckDiagnostics
  program.getBindAndCheckDiagnostics = (file, ...more) => {
    const faults = findFaults(file, ...more)
    if (!/\/src\/(?!.*node_modules)/.test(file.fileName)) return faults
    return [...faults, ...findRawFlags(ts, program.getTypeChecker(), file)]
  }
  return program
}

require('vue-tsc').run()
