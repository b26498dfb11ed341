import { toList } from '@/app'

/** The pictures of a product for its gallery: a list of them, or the one that lists show. */
export const picturesOf = ({ pics, pic }: { pics?: string[] | ''; pic?: string }): string[] =>
  toList(pics).length ? toList(pics) : toList(pic && [pic])
