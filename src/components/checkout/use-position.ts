import { shallowRef } from 'vue'
import { App, isOn } from '@/app'
import type { Position } from '@/phone/position'

/** Where the member is, once a checkout's answer has asked for it. The page doesn't wait for it. */
export function usePosition() {
  const position = shallowRef<Position>()
  /** Once is enough: where the phone can't tell, each question ends in words about it. */
  let isAsked = false

  async function locate({ needLocation }: { needLocation?: unknown }) {
    if (!isOn(needLocation) || isAsked) return
    isAsked = true
    position.value = await App.getLocation()
  }

  return { position, locate }
}
