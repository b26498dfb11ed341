import { toGcj } from './coordinates'
import { platform } from './device'

export interface Position {
  latitude: number
  longitude: number
}

export type PositionFailure = 'refused' | 'off' | 'network' | 'timeout' | 'other'

export class NoPosition extends Error {
  constructor(
    readonly reason: PositionFailure,
    message = '',
  ) {
    super(message)
  }
}

/** The phone's position in gcj02; fails with `NoPosition`. */
export async function currentPosition(): Promise<Position> {
  const { Geolocation } = await import('@capacitor/geolocation')
  try {
    // Android refuses to look closer than the member allows.
    const enableHighAccuracy =
      platform() !== 'android' || (await Geolocation.checkPermissions()).location === 'granted'
    const { coords } = await Geolocation.getCurrentPosition({ enableHighAccuracy, timeout: 15000 })
    const [latitude, longitude] = toGcj(coords.latitude, coords.longitude)
    return { latitude, longitude }
  } catch (failure) {
    const { code, message = '' } = failure as { code?: number | string; message?: string }
    throw new NoPosition(reasons[String(code)] ?? 'other', message)
  }
}

/** Browsers number their reasons, the phone's plugin has codes of its own. */
const reasons: Record<string, PositionFailure> = {
  1: 'refused',
  2: 'network',
  3: 'timeout',
  'OS-PLUG-GLOC-0003': 'refused',
  'OS-PLUG-GLOC-0007': 'off',
  'OS-PLUG-GLOC-0009': 'off',
  'OS-PLUG-GLOC-0017': 'off',
  'OS-PLUG-GLOC-0010': 'timeout',
}
