/*
 * Clicks through the company picker and checks that a company is reported only after the confirm
 * button.
 */
import { expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import { drawForTest } from '@/app/draw-for-test'
import CompanyChoice from './company-choice.vue'

it('takes the company that is marked once the member confirms it', async () => {
  const onChoose = vi.fn()
  const companies = ['甲', '乙'].map((name) => ({ name, price: 1 }))
  const screen = drawForTest(CompanyChoice, { companies, place: -1, onChoose })
  for (const selector of ['.label-row', '[role=radio]:nth-child(2)', '.sheet-buttons button']) {
    // Holds before each of the three clicks, so neither of the first two may report a company.
    expect(onChoose).not.toHaveBeenCalled()
    screen.querySelector<HTMLElement>(selector)!.click()
    await nextTick()
  }
  expect(onChoose).toHaveBeenCalledWith('乙')
})
