/** The server sends the same value as a number here and as a text there. */
export type Loose = number | string

/** A switch may come as true or false too. */
export type Flag = Loose | boolean
