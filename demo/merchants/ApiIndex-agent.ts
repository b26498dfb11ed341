import { block, pageOfBlocks } from '../pages/blocks'
import { merchants } from './merchants'

/** The shop of whoever has brought the member. */
export function agentCard() {
  const { name: shopname, latitude, longitude, address, tel, desc } = merchants[0]
  const text = block('text', { padding_x: 12, padding_y: 12, content: desc })
  return { status: 1, info: { shopname, latitude, longitude, address, tel }, pagecontent: pageOfBlocks(text) }
}
