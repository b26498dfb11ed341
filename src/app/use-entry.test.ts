/*
 * Feeds a form and a choice with successive answers, set by hand in place of loads, and checks
 * what survives them.
 */
import { shallowRef } from 'vue'
import { expect, it } from 'vitest'
import { useChoice, useEntry } from './use-entry'

it('renews what the member has not touched, and nothing else', () => {
  const answer = shallowRef<{ name: string; tel: string; pics: string[] }>()
  const entry = useEntry(() => {
    const { name = '', tel = '', pics = [] } = answer.value ?? {}
    return { name, tel, pics }
  })
  answer.value = { name: '王', tel: '1', pics: ['a'] }
  expect(entry).toEqual({ name: '王', tel: '1', pics: ['a'] })
  entry.name = ''
  entry.pics.push('b')
  // Name and pictures now differ from what was last proposed, so only `tel` is renewed. The
  // watcher is synchronous, so nothing has to be awaited.
  answer.value = { name: '李', tel: '2', pics: ['c'] }
  expect(entry).toEqual({ name: '', tel: '2', pics: ['a', 'b'] })
})

it('keeps a choice as long as it is offered', () => {
  const ways = shallowRef(['wechat', 'alipay'])
  const way = useChoice(
    () => ways.value[0],
    (choice) => ways.value.includes(choice),
  )
  expect(way.value).toBe('wechat')
  way.value = 'alipay'
  ways.value = ['bank', 'alipay']
  expect(way.value).toBe('alipay')
  // The member's choice is passed over once it isn't offered.
  ways.value = ['bank']
  expect(way.value).toBe('bank')
})
