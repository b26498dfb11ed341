import { expect, it } from 'vitest'
import { partsToHtml, veiled } from './comment-text'

it('shows what somebody has typed as text, beside its small pictures', () => {
  const parts = [
    { type: 'text' as const, content: '<b>好 & "香"' },
    { type: 'image' as const, content: '/face/1.png" onerror="x' },
  ]
  expect(partsToHtml(parts)).toBe(
    '&lt;b>好 &amp; &quot;香&quot;<img src="/face/1.png&quot; onerror=&quot;x" alt="">',
  )
})

it('hides the beginning of a name', () => expect(veiled('abcd')).toBe('***cd'))
