/*
 * Plants a faulty component in a small project of its own, runs the type check on it as a separate
 * process and looks for the finding in its output.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { expect, it } from 'vitest'
import { run } from './run.mjs'

// The check reaches into the type checker, where an update may shut it out without a word.
it('a raw value is found in the template of a component', async () => {
  const project = '.cache/planted'
  rmSync(project, { recursive: true, force: true })
  mkdirSync(`${project}/src`, { recursive: true })
  const settings = {
    extends: '../../tsconfig.json',
    include: ['src'],
    compilerOptions: { incremental: true },
  }
  writeFileSync(`${project}/tsconfig.json`, JSON.stringify(settings))
  // The text "0" is truthy, so this v-if would show an unpaid order as paid.
  writeFileSync(
    `${project}/src/order.vue`,
    `<script setup lang="ts">defineProps<{ paid: number | string }>()</script>
    <template><p v-if="paid">已付款</p></template>`,
  )

  // Output comes in pieces that may break anywhere, so they are joined before the search.
  const words = []
  await run(['node', 'scripts/types.mjs', '--noEmit', '-p', project], (part) => words.push(part))
  expect(words.join('')).toContain('It may come as the text "0"')
})
