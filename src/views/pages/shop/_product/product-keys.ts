import { getCache } from '@/app/cache'
import type { Options } from '@/app/links'
import type { Loose } from '@/records/loose'

/** What the page of a product asks for. */
export function productKeys(opt: Options, { latitude, longitude }: { latitude: Loose; longitude: Loose }) {
  const { devicedata = '', id = 0 } = opt
  return { id, latitude, longitude, mendian_id: getCache('user_selected_mendianid') || '', devicedata }
}
