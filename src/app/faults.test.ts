/*
 * Checks which field a fault gets pinned to, by the words or by a name given beside them, and when
 * that mark goes away.
 */
import { reactive } from 'vue'
import { expect, it, vi } from 'vitest'
import { createFaults, inPart, type Fault } from './faults'

vi.mock('./dialogs', () => ({ error: () => {} }))

/**
 * Reactive, so that the computed mark is worked out anew when an entry changes.
 */
const entry = reactive({ pwd: '', repwd: '', tel: '' })

it.each<[Fault, string | undefined]>([
  ['请输入手机号', '手机号'],
  ['请再次输入确认密码', '确认密码'],
  [['两次不一致', '确认密码'], '确认密码'],
  [inPart('4', '请输入手机号'), '手机号'],
  ['暂时不行', undefined],
])('%j is about %s', (fault, field) => {
  const faults = createFaults()
  // 密码 also stands in 确认密码, so the longer name has to win. The nameless field must not be taken
  // for a fault that names none.
  for (const name of ['密码', '确认密码', '手机号', undefined])
    faults.addField({ name: () => name, part: '4' })
  expect(faults.passes(() => fault)).toBe(false)
  expect(faults.marked.value?.field.name()).toBe(field)
})

it('marks a field until it is mended, and not the next one before that is told', () => {
  const faults = createFaults()
  for (const name of ['密码', '手机号']) faults.addField({ name: () => name })
  const check = () => (!entry.pwd && '请输入密码') || (!entry.tel && '请输入手机号')
  faults.passes(check)
  expect(faults.marked.value?.words).toBe('请输入密码')
  // The check now finds 手机号 empty, but the member hasn't been told of that yet.
  entry.pwd = 'secret'
  expect(faults.marked.value).toBeUndefined()
  entry.tel = '13800000001'
  expect(faults.passes(check)).toBe(true)
})
