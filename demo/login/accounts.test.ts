/*
 * Tests rules about accounts that span several modules: a number has one owner, a logout ends
 * staff access as well, and a deletion reaches every session. They call the real handlers and
 * expect a refusal as a thrown `Stop`. The tests use different phone numbers, because members are
 * shared state.
 */
import { expect, test } from 'vitest'
import { Stop } from '../ask'
import { asking } from '../ask-for-test'
import { settel } from '../member/ApiMy-passwords'
import { delaccount } from '../member/ApiMy-settings'
import { memberWith, sessionOf } from '../members'
import { staffOf } from '../staff/staff'
import { sendCode } from './accounts'
import { logout } from './ApiIndex-logout'

test('nobody takes the phone number of another member', () => {
  const owner = memberWith('13100000081')
  const other = asking('13100000082')
  // Each try gets a fresh code, so a refusal can only come from the number.
  const take = (tel: string) => settel(other({ tel, smscode: sendCode(tel) }))
  expect(() => take(owner.tel)).toThrow(Stop)
  take('13100000083')
  expect([memberWith('13100000081'), memberWith('13100000083')]).toEqual([owner, other().session.member])
})

test('whoever logs out has left the back office, too', () => {
  const ask = asking('13100000084', 'admin')()
  logout(ask)
  // The same request was made with staff rights, so the logout must have taken them away.
  expect(() => staffOf(ask)).toThrow(Stop)
})

test('a deleted account is gone from every phone, and its id isn’t given again', () => {
  const ask = asking('13100000085')()
  const { member } = ask.session
  // A second session with the same member plays the other phone.
  const otherPhone = Object.assign(sessionOf(''), { member })
  delaccount(ask)
  expect(otherPhone.member).toBeUndefined()
  // The new member is made after the deletion; a freed id that was given again would fail here.
  expect(memberWith('13100000086').id).toBeGreaterThan(member!.id)
})
