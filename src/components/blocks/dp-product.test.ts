/*
 * Draws one product in three forms and checks that the shop's name appears only when showbname
 * asks for it.
 */
import { expect, it } from 'vitest'
import { drawForTest } from '@/app/draw-for-test'
import DpProduct from './dp-product.vue'

it.each(['2', 'list', 'waterfall'])(
  "goods in the form %s show what their block's settings ask for",
  async (showstyle) => {
    const product = {
      id: 7,
      name: '马克杯',
      pic: '',
      sell_price: 39,
      stock: 860,
      binfo: { name: '溪口茶食铺' },
    }
    // Waits for the product's name before reading, so that a missing shop name can't pass just
    // because nothing was drawn yet.
    const wordsWith = async (settings: object) => {
      const screen = drawForTest(DpProduct, { data: [product], params: { showstyle, ...settings } })
      // The code of a waterfall is fetched when it is needed.
      await expect.poll(() => screen.textContent).toContain('马克杯')
      return screen.textContent
    }
    expect(await wordsWith({ showbname: '1' })).toContain('溪口茶食铺')
    expect(await wordsWith({})).not.toContain('溪口茶食铺')
  },
)
