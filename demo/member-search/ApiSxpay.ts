/*
 * Takes a member's application and lists those made so far. They are kept per member, and a new
 * one starts with status 0.
 */
import { refuse, type Endpoint, type Fields } from '../ask'
import { answersOf, ofMember } from '../records'
import { timeText } from '../texts'

interface Application extends Fields {
  id: number
}
const applications = ofMember<Application>()

export const apply: Endpoint = {
  get: () => ({ status: 1, data: {} }),
  post(ask) {
    const { name, license } = ask.data
    // Checked before anything is stored, so an incomplete application leaves no entry.
    if (!name || !license) refuse('资料不完整')
    applications.of(ask).add({ name, status: 0, createtime: timeText() })
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}

export const { list: myapply } = answersOf(applications)
