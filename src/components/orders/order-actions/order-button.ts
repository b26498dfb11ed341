/** One thing that can be done with an order. Without `run` the button only tells. */
export interface OrderButton {
  text: string
  look: 'primary' | 'plain'
  run?: () => void
}
