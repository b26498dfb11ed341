/*
 * Compiles small templates with the transform in place and compares the role, tabindex and alt in
 * the resulting code with what is expected, in their order.
 */
import { expect, it } from 'vitest'
import { compileTemplate } from 'vue/compiler-sfc'
import { tappable } from './tappable'

it.each([
  ['<img alt="" @click="open">', ['role: "button"', 'tabindex: "0"', 'alt: "图片"']],
  ['<div @click="open">全部</div>', ['role: "link"', 'tabindex: "0"']],
  ['<div role="tab" @click="open">全部</div>', ['role: "tab"']],
  ['<button @click="open">全部</button>', []],
  ['<div @click.capture="open">全部</div>', []],
])('%s has %j', (source, given) => {
  const compilerOptions = { nodeTransforms: [tappable] }
  const { code } = compileTemplate({ source, id: 'tapped', filename: 'tapped.vue', compilerOptions })
  // Without a match there is null, which has to count as an empty list.
  expect(code.match(/\b(role|tabindex|alt): "[^"]*"/g) ?? []).toEqual(given)
})
