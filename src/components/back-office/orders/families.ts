import type { Loose } from '@/records/loose'

/** The kinds of orders that the staff look after. */
export const families = {
  shop: { page: 'shoporder' },
  collage: { page: 'collageorder' },
  luckycollage: { page: 'luckycollageorder', type: 'lucky_collage' },
  kanjia: { page: 'kanjiaorder' },
  seckill: { page: 'seckillorder' },
  tuangou: { page: 'tuangouorder' },
  yueke: { page: 'yuekeorder' },
  scoreshop: { page: 'scoreshoporder' },
  cycle: { page: 'cycleorder' },
  yuyue: { page: 'yuyueorder' },
} satisfies Record<
  string,
  { page: string; /** The server's word for them in actions, unless their name. */ type?: string }
>

export type Family = keyof typeof families

export const staffList = (family: Family) => `ApiAdminOrder/${families[family].page}`
export const staffDetail = (family: Family) => `ApiAdminOrder/${families[family].page}detail`
export const orderLink = (family: Family, id: Loose) => `/admin/order/${families[family].page}detail?id=${id}`

/** How an action names an order. */
export function orderKeys(family: Family, orderid: Loose) {
  const { type = family }: { page: string; type?: string } = families[family]
  return { type, orderid }
}
