/*
 * Checks that two members' records stay apart while their ids come from one shared counter.
 */
import { expect, test } from 'vitest'
import { Stop } from './ask'
import { memberWith } from './members'
import { ofMember } from './records'

test('records belong to their member, and no id is given twice', () => {
  const notes = ofMember<{ id: number; title: string }>(() => [{ title: '买茶' }])
  const [anna, ben] = ['13100000002', '13100000003'].map((tel) => notes.of(memberWith(tel)))
  const [sample] = anna.rows
  anna.remove(sample.id)
  const added = anna.add({ title: '浇花' })
  // The samples get 1 and 2 as each member is first asked for; the added record gets 3, although 1
  // has been removed.
  expect(new Set([sample.id, ben.rows[0].id, added.id]).size).toBe(3)
  expect(() => ben.change(added.id, { title: '' })).toThrow(Stop)
  anna.change(String(added.id), { title: '修灯' })
  expect(anna.rows).toEqual([{ id: added.id, title: '修灯' }])
})
