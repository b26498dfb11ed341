/** Tells the height that the keyboard leaves of the screen, whenever that changes. */
export function onScreenHeight(listener: (height: number) => void) {
  const screen = window.visualViewport
  screen?.addEventListener('resize', () => {
    // Who looks closer at a part of the screen hasn't opened a keyboard.
    if (screen.scale < 1.01) listener(screen.height)
  })
}
