/** One block of a page that the operator has arranged in the platform's designer. */
export interface PageBlock {
  id: string
  /** Which block it is: "notice" is `components/dp-notice`. */
  temp: string
  params: BlockParams | ''
  /** Its items, its one record, or "". */
  data: unknown
  content?: string
}

type Text = number | string

/** Settings that every block has; each adds its own. Lengths are the designer's. */
export interface BlockParams {
  bgcolor?: string
  color?: string
  margin_x?: Text
  margin_y?: Text
  padding_x?: Text
  padding_y?: Text
  fontsize?: Text
  borderradius?: Text
}

/** A picture, often with words, that leads somewhere. */
export interface PictureItem {
  id?: Text
  imgurl?: string
  hrefurl?: string
  text?: string
}
