type Loose = number | string

/** A question with the answers to choose from. */
export interface Question {
  id: Loose
  title: string
  options: { id: Loose; name: string }[]
}
