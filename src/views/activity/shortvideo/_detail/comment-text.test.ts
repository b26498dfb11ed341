/*
 * Checks how the parts of a comment become rich text, how typed words are recognised again and how
 * a name is veiled.
 */
import { expect, it } from 'vitest'
import { isWritten, partsToHtml, veiled } from './comment-text'

it('shows what somebody has typed as text, beside its small pictures', () => {
  const parts = [
    { type: 'text' as const, content: '<b>好 & "香"' },
    { type: 'image' as const, content: '/face/1.png" onerror="x' },
  ]
  // The > stays, as only &, < and the double quote are replaced; escaped quotes keep the whole
  // content inside src.
  expect(partsToHtml(parts)).toBe(
    '&lt;b>好 &amp; &quot;香&quot;<img src="/face/1.png&quot; onerror=&quot;x" alt="">',
  )
})

// Pictures always match, so the text part decides: 好香 is in the first input but not in the second.
it.each([
  ['好香😋', true],
  ['求配方', false],
])('knows from what it has become whether somebody has typed "%s"', (typed, known) => {
  const parts = [
    { type: 'text' as const, content: '好香' },
    { type: 'image' as const, content: '/face/1.png' },
  ]
  expect(isWritten(parts, typed)).toBe(known)
})

it('hides the beginning of a name', () => expect(veiled('abcd')).toBe('***cd'))
