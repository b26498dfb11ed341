import type { Component } from 'vue'

/**
 * Every page but the first lies at its own path; folders with a leading "_" hold the parts of one page. The
 * list alone is large, so it is fetched after the home page has drawn.
 */
export const files = import.meta.glob<{ default: Component }>([
  './**/*.vue',
  '!./**/_*/**',
  '!./pages/index/index.vue',
])
