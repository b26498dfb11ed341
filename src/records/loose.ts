/** The server sends the same value as a number here and as a text there. */
export type Loose = number | string
