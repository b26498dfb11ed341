/** One thing that can be done with an order. Without `run` it only tells. */
export interface OrderButton {
  text: string
  look: 'primary' | 'plain'
  run?: () => void
}
