/**
 * Types the parsed capacitor.config.json and the check that lists its faults.
 */
export interface Settings {
  appId: string
  appName: string
  shop: Record<string, string | number | undefined>
  plugins: Record<string, object>
}

export function faultsOf(settings: Settings): string[]
export function readSettings(): Settings
