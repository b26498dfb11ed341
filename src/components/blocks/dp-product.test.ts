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
    const wordsWith = (settings: object) =>
      drawForTest(DpProduct, { data: [product], params: { showstyle, ...settings } }).textContent
    // The code of a waterfall is fetched the first time.
    await expect.poll(() => wordsWith({ showbname: '1' })).toContain('溪口茶食铺')
    expect(wordsWith({})).not.toContain('溪口茶食铺')
  },
)
