declare global {
  interface Window {
    /** Put there by the phone's shell, absent in a browser. */
    Capacitor?: { getPlatform(): string }
  }
}

export type Platform = 'android' | 'ios' | 'web'

/** Where the app runs; a browser on a phone is "web". */
export function platform(): Platform {
  return (window.Capacitor?.getPlatform() as Platform | undefined) ?? 'web'
}

/** The phone's system as the server wants to know it, in a browser too. */
export function systemName(): 'android' | 'ios' | '' {
  const phone = platform()
  if (phone !== 'web') return phone
  if (/android/i.test(navigator.userAgent)) return 'android'
  return /iphone|ipad|ipod/i.test(navigator.userAgent) ? 'ios' : ''
}
