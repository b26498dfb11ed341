/*
 * Draws store lists, taps in them and counts their radio rows once Vue has updated the screen. The
 * second test also writes the emitted choice back into reactive props, so that the component goes
 * on with it as it would under a page that binds the value.
 */
import { expect, it } from 'vitest'
import { h, nextTick, reactive } from 'vue'
import { drawForTest } from '@/app/draw-for-test'
import type { DeliveryChoice } from './delivery'
import StoreChoice from './store-choice.vue'

const storesOf = (...names: string[]) => names.map((name, place) => ({ id: place + 1, name }))
const rowsIn = (screen: HTMLElement) => screen.querySelectorAll('[role=radio]').length

it('shows all stores of the page after one tap for more', async () => {
  const options = [6, 7].map((count, id) => {
    const storedata = storesOf(...Array.from({ length: count }, (_, place) => `店${place}`))
    return { id, name: '', pstype: 1, freight_price: 0, storedata }
  })
  const both = () => options.map((option) => h(StoreChoice, { option, modelValue: {} }))
  const screen = drawForTest({ render: both }, {})
  expect(rowsIn(screen)).toBe(10)
  // One tap on the first button must open both options: 6 and 7 stores make 13 rows, of which 10
  // showed before.
  screen.querySelector<HTMLElement>('.more')!.click()
  await nextTick()
  expect(rowsIn(screen)).toBe(13)
})

it('begins every search with all stores', async () => {
  const option = { id: 1, name: '', pstype: 1, freight_price: 0, storedata: storesOf('湖滨店', '运河店') }
  const props = reactive({
    option,
    searched: true,
    modelValue: {} as DeliveryChoice,
    'onUpdate:modelValue': (choice: DeliveryChoice) => (props.modelValue = choice),
  })
  const screen = drawForTest(StoreChoice, props)
  const tap = async (selector: string) => {
    screen.querySelector<HTMLElement>(selector)!.click()
    await nextTick()
  }
  await tap('.label-row')
  const field = screen.querySelector('input')!
  field.value = '运河'
  field.dispatchEvent(new Event('input'))
  await nextTick()
  expect(rowsIn(screen)).toBe(1)
  await tap('[role=radio]')
  // Keyed by the option's id: store 2 is the second name in the list.
  expect(props.modelValue.stores).toEqual({ 1: 2 })
  await tap('.label-row')
  // The word typed before must not outlive the choice, or only one row would show.
  expect(rowsIn(screen)).toBe(2)
})
