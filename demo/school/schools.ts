import type { Ask } from '../ask'
import type { Member } from '../members'

/** Schools by their area; all have the same grades and classes. */
const schools: Record<string, string[]> = {
  西湖区: ['文三街小学', '学军路小学'],
  上城区: ['湖滨第一小学'],
  滨江区: ['江畔实验学校', '闻涛小学'],
}
const grades = ['一年级', '二年级', '三年级', '四年级', '五年级', '六年级']
const classes = ['1 班', '2 班', '3 班', '4 班']

/** The choices of each level. Schools are asked for by the name of their area. */
export function levelOf({ data }: Ask): { id: number; name: string }[] {
  const names = [Object.keys(schools), schools[String(data.id)] ?? [], grades, classes]
  return (names[Number(data.type) - 1] ?? []).map((name, place) => ({ id: place + 1, name }))
}

const parents = new WeakSet<Member>()

/** Whoever orders for a pupil tells with an address who that is. */
export const noteParent = (member: Member) => parents.add(member)
export const isParent = (member?: Member) => !!member && parents.has(member)
