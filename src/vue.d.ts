export {}

declare module 'vue' {
  interface ComponentCustomProps {
    /** The element of a component takes a tap like any other; one with several roots passes its `$attrs` on. */
    onClick?: (event: MouseEvent) => unknown
  }
}
