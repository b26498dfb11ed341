interface Tracked {
  express_com?: string
  express_no?: string
  express_type?: string
}

/** The page that follows a parcel; some lines have one of their own. */
export function trackLink(
  { express_com = '', express_no = '', express_type }: Tracked,
  page = '/pagesExt/order/logistics',
): string {
  const parcel = `express_com=${encodeURIComponent(express_com)}&express_no=${encodeURIComponent(express_no)}`
  return `${page}?${parcel}${express_type ? `&type=${express_type}` : ''}`
}
