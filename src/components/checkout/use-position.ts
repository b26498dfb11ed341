import { shallowRef } from 'vue'
import { isOn, placeFinder } from '@/app'
import type { Position } from '@/phone/position'

/** Where the member is, once a checkout's answer has asked for it. The page doesn't wait for it. */
export function usePosition() {
  const position = shallowRef<Position>()
  const findPlace = placeFinder()

  async function locate({ needLocation }: { needLocation?: unknown }) {
    if (isOn(needLocation) && !position.value) position.value = await findPlace()
  }

  return { position, locate }
}
