interface Piece {
  text: string
  link?: string
}

/** A text cut into plain pieces and web addresses, which run up to the next white space. */
export function textWithLinks(text: string): Piece[] {
  return text
    .split(/((?:https?:\/\/|www\.)\S+)/gi)
    .map((piece, place) => {
      if (place % 2 === 0) return { text: piece }
      return { text: piece, link: /^https?:\/\//i.test(piece) ? piece : `http://${piece}` }
    })
    .filter(({ text }) => text)
}
