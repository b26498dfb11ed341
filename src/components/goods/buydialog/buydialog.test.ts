/*
 * Draws the two buying dialogs with product details made here and reads the result from the DOM.
 * The first tests hand the same rich product to different lines, so that a line fails when it
 * shows something that belongs to another. The later ones look at the spec and quantity a dialog
 * starts with, and at which combinations of a dish can be reached by tapping.
 */
import { nextTick } from 'vue'
import { expect, it, vi } from 'vitest'
import { App } from '@/app'
import { drawForTest } from '@/app/draw-for-test'
import type { DialogLine } from '@/components/goods/selling-lines/buying'
import type { ProductDetail, SpecRecord } from '@/records/product'
import Buydialog from './buydialog.vue'
import DishDialog from './dish/buydialog-restaurant.vue'

// No member has a prescription.
vi.spyOn(App, 'post').mockResolvedValue(undefined)

/** A product with something of every line: glasses with a fee, in points, for which the seller is asked. */
function detailOf(own: Partial<SpecRecord>): ProductDetail {
  // The overrides come last and reach both specs, as the second is spread from this one. Both
  // carry id 2 here, so a test that must tell them apart has to change one.
  const spec = { id: 2, name: '', sell_price: 9, score_price: 50, service_fee: 3, ...own }
  const product = { id: 1, name: '', pic: '', sell_price: 9, stock: 8 }
  return {
    product: { ...product, product_type: 1, service_fee_switch: 1, price_type: 1 },
    // There was one between the two.
    guigedata: [
      { k: 0, title: '镜框', items: ['银', '金'].map((title, place) => ({ k: place * 2, title })) },
    ],
    guigelist: { 0: spec, 2: { ...spec, limit_start: 4 } },
    set: { yuyue_numtext: '上门次数' },
  }
}

const open = (line: DialogLine, own: Partial<SpecRecord> = {}) =>
  drawForTest(Buydialog, { line, proid: 1, detail: detailOf(own) })

it.each<[DialogLine, Partial<SpecRecord>, string]>([
  ['shop', {}, '服务费 镜框 视力档案 联系TA'],
  ['seckill', {}, '镜框 联系TA'],
  ['tuangou', {}, '购买数量 确定'],
  ['collage', { stock: 2, market_price: 12 }, '￥12.00 剩余2件 镜框 购买数量 确定'],
  ['yuyue', {}, '镜框 上门次数 立即预约'],
  ['yuyue', { stock: 0 }, '镜框 上门次数 库存不足'],
  ['huodongbaoming', { stock: 0 }, '50积分 镜框 确定'],
  ['purchaseorder', { stock: 0 }, '镜框 购买数量 确定'],
  ['scoreshop', { market_price: 12 }, '50积分 ￥12.00 购买数量'],
])('%s %j shows only its own: %s', (line, own, shown) => {
  // The words found come out in the order of this list, not of the screen, so the expected texts
  // above must follow it. A word that shows without being expected fails the case as well.
  const words =
    '50积分 服务费 ￥12.00 剩余2件 镜框 视力档案 购买数量 上门次数 联系TA 库存不足 立即预约 确定'.split(
      / (?!定)/,
    )
  const text = open(line, own).textContent!
  expect(words.filter((word) => text.includes(word)).join(' ')).toBe(shown)
})

// The second spec has a limit_start of 4, which one line takes over as the quantity and the other
// leaves at 1.
it.each<[DialogLine, string]>([
  ['purchaseorder', '4'],
  ['yuyue', '1'],
])('%s: choosing a spec with a minimum of 4 makes the quantity %s', async (line, num) => {
  const screen = open(line)
  const gold = [...screen.querySelectorAll('button')].find(({ textContent }) => textContent?.trim() === '金')
  gold!.click()
  // Vue draws the change after the click in a later tick; read at once, the field would still hold
  // the old quantity.
  await nextTick()
  expect(screen.querySelector('input')!.value).toBe(num)
})

it('begins with a spec that is there, and with as many as must be taken', () => {
  const detail = detailOf({})
  const { 0: silver, 2: gold } = detail.guigelist!
  // Silver is sold out and gets its own id, while the chosen ggid 9 matches neither spec, so gold
  // must be picked. The chosen quantity of 1 has to rise to the minimum of 3.
  detail.guigelist = { 0: { ...silver, id: 1, stock: 0 }, 2: gold }
  detail.product.minbuynum = 3
  const screen = drawForTest(Buydialog, { line: 'yuyue', proid: 1, detail, chosen: { ggid: 9, num: 1 } })
  expect(screen.querySelector('[aria-checked="true"]')!.textContent?.trim()).toBe('金')
  expect(screen.querySelector('input')!.value).toBe('3')
})

// Each key is the place of the staple, then of the portion: "1,0" is 面条 with 大份. In the first case
// tapping 面条 would lead there, so the choice must stay as it was. In the second, "1,1" is served
// but both single steps from "0,0" are not, so the tap has to get through.
it.each([
  ['one combination is not served', ['1,0'], '米饭 大份'],
  ['the other can only be reached through some that are not', ['1,0', '0,1'], '面条 小份'],
  ['only the last one is served', ['0,0', '1,0', '0,1'], '面条 小份'],
])('dishes: when %s', async (_, not_selected, chosen) => {
  const items = (titles: string[]) => titles.map((title, k) => ({ k, title }))
  const spec = { id: 1, name: '', sell_price: 9, stock: 9 }
  const detail = {
    product: { id: 1, name: '', pic: '', sell_price: 9 },
    guigedata: [
      { k: 0, title: '主食', items: items(['米饭', '面条']) },
      { k: 1, title: '份量', items: items(['大份', '小份']) },
    ],
    guigelist: { '0,0': spec, '0,1': spec, '1,0': spec, '1,1': spec },
    not_selected,
  }
  const screen = drawForTest(DishDialog, { line: 'restaurant_shop', proid: 1, detail })
  const chips = [...screen.querySelectorAll<HTMLElement>('[role="radio"]')]
  const tap = async (title: string) => {
    chips.find(({ textContent }) => textContent?.trim() === title)!.click()
    await nextTick()
  }
  await tap('面条')
  // With just one combination missing, the first tap alone is judged.
  if (not_selected.length > 1) await tap('小份')
  const marked = chips.filter((chip) => chip.getAttribute('aria-checked') === 'true')
  expect(marked.map(({ textContent }) => textContent?.trim()).join(' ')).toBe(chosen)
})
