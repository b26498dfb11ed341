import { platform } from './device'

export type PermissionName =
  | 'WRITE_EXTERNAL_STORAGE'
  | 'READ_EXTERNAL_STORAGE'
  | 'CALL_PHONE'
  | 'READ_PHONE_STATE'
  | 'CAMERA'
  | 'ACCESS_FINE_LOCATION'
  | 'ACCESS_COARSE_LOCATION'

export type PermissionState = 'granted' | 'undetermined' | 'refused' | 'refused for good'

interface Guard {
  state(): Promise<PermissionState>
  ask(): Promise<PermissionState>
}

const states: Record<string, PermissionState> = {
  granted: 'granted',
  prompt: 'undetermined',
  'prompt-with-rationale': 'refused',
  denied: 'refused for good',
}

/** The approximate place will do where the member allows no more. */
async function locationState(question: 'checkPermissions' | 'requestPermissions'): Promise<PermissionState> {
  const { Geolocation } = await import('@capacitor/geolocation')
  return Geolocation[question]().then(
    ({ location, coarseLocation }) => states[coarseLocation === 'granted' ? coarseLocation : location],
    (failure: { code?: string }) => {
      // Location is switched off on the phone: that is told to who looks for the place.
      if (failure.code === 'OS-PLUG-GLOC-0007') return 'granted'
      throw failure
    },
  )
}

const location: Guard = {
  state: () => locationState('checkPermissions'),
  ask: () => locationState('requestPermissions'),
}

/** The phone's shell brings a plugin of this shape. */
interface CameraAccess {
  checkPermissions(): Promise<{ camera: string }>
  requestPermissions(): Promise<{ camera: string }>
}

/** In a record: a promise would take the plugin itself for another promise and wait for it. */
async function cameraAccess() {
  const { registerPlugin } = await import('@capacitor/core')
  return { plugin: registerPlugin<CameraAccess>('CameraAccess') }
}

const camera: Guard = {
  async state() {
    return states[(await (await cameraAccess()).plugin.checkPermissions()).camera]
  },
  async ask() {
    return states[(await (await cameraAccess()).plugin.requestPermissions()).camera]
  },
}

/**
 * What an Android app must ask for before it uses the facility. Everything else of the list is granted as it
 * stands: calls go through the dialler and pictures through the system's chooser, which need no permission.
 */
const guards: Partial<Record<PermissionName, Guard>> = {
  CAMERA: camera,
  ACCESS_FINE_LOCATION: location,
  ACCESS_COARSE_LOCATION: location,
}

const open: Guard = { state: async () => 'granted', ask: async () => 'granted' }

/** Browsers and iOS ask the member by themselves when the facility is used. */
export function guardOf(name: PermissionName): Guard {
  return (platform() === 'android' && guards[name]) || open
}

/** The system's settings of this app. */
export async function openAppSettings(): Promise<void> {
  const { AndroidSettings, IOSSettings, NativeSettings } = await import('capacitor-native-settings')
  await NativeSettings.open({
    optionAndroid: AndroidSettings.ApplicationDetails,
    optionIOS: IOSSettings.App,
  })
}
