/*
 * Checks how the answers of the location plugin become a permission state and a position. Both
 * `guardOf` and `currentPosition` ask the same mocked `checkPermissions`, so one answer set in a
 * test reaches both. The platform must be Android: elsewhere the guard grants without asking, and
 * the position is sought without a check.
 */
import { expect, it, vi } from 'vitest'
import { guardOf } from './permissions'
import { currentPosition } from './position'

vi.mock('./device', () => ({ platform: () => 'android' }))
const phone = vi.hoisted(() => ({ checkPermissions: vi.fn(), getCurrentPosition: vi.fn() }))
vi.mock('@capacitor/geolocation', () => ({ Geolocation: phone }))

// A granted approximate place outweighs the exact one, which alone would give `refused` in the
// first row.
it.each([
  ['prompt-with-rationale', 'granted', 'granted'],
  ['denied', 'denied', 'refused for good'],
  ['prompt', 'prompt', 'undetermined'],
] as const)('the exact place %s, the approximate one %s: %s', async (location, coarseLocation, state) => {
  phone.checkPermissions.mockResolvedValue({ location, coarseLocation })
  expect(await guardOf('ACCESS_FINE_LOCATION').state()).toBe(state)
})

it('looks no closer than the member allows, and tells when location is switched off', async () => {
  const coords = { latitude: 0, longitude: 0 } as GeolocationCoordinates
  phone.checkPermissions.mockResolvedValue({ location: 'prompt', coarseLocation: 'granted' })
  phone.getCurrentPosition.mockResolvedValue({ timestamp: 0, coords })
  await currentPosition()
  expect(phone.getCurrentPosition).toHaveBeenCalledWith(
    expect.objectContaining({ enableHighAccuracy: false }),
  )

  // One rejection, two readings: the guard lets the member through, and the search then names the
  // reason.
  phone.checkPermissions.mockRejectedValue({ code: 'OS-PLUG-GLOC-0007' })
  expect(await guardOf('ACCESS_FINE_LOCATION').state()).toBe('granted')
  await expect(currentPosition()).rejects.toMatchObject({ reason: 'off' })
})
