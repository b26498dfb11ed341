import { vi } from 'vitest'

// A worker takes one file after the other. Each finds the app and the phone as after a start.
vi.resetModules()
vi.useRealTimers()
vi.unstubAllGlobals()
localStorage.clear()
document.body.replaceChildren()
