/** One thing that can be done with an order. Without `run` it only tells. */
export interface OrderButton {
  text: string
  /** Some have the operator's second colour. */
  look: 'primary' | 'second' | 'plain'
  run?: () => void
}
