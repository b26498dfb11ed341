interface Piece {
  text: string
  link?: string
}

/** White space, and Chinese letters and signs. */
const end = String.raw`\s\u2018-\u201f\u2026\u3000-\u303f\u4e00-\u9fff\uff00-\uffef`
const address = new RegExp(`((?:https?://|www\\.)[^${end}]+)`, 'gi')

/** A text cut into plain pieces and web addresses. */
export function textWithLinks(text: string): Piece[] {
  return text
    .split(address)
    .map((piece, place) => {
      if (place % 2 === 0) return { text: piece }
      return { text: piece, link: /^https?:\/\//i.test(piece) ? piece : `http://${piece}` }
    })
    .filter(({ text }) => text)
}
