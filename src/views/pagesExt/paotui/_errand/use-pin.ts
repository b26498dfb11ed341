import { computed, ref, shallowRef } from 'vue'
import { App, isSet, newestOnly, type Answer } from '@/app'
import type { Position } from '@/phone/position'
import { ownEnd, type Errand } from './errand'
import { foundPlace, noPlace, unknownPlace, type End } from './places'
import type { FoundAddress } from '@/records/address'

/** The pin in the middle of the map chooses where the customer is. */
export function usePin(errand: Errand) {
  const middle = shallowRef<Position>()
  /** Nobody knows where the phone is: there is nothing to show on a map. */
  const isNowhere = computed(() => hasAsked.value && !middle.value)
  const hasAsked = ref(false)
  /** A chosen address stays while the customer looks around once; the next move replaces it. */
  const mayLook = ref(false)
  const hasLooked = ref(false)

  const lookUp = newestOnly<Answer<FoundAddress> | undefined>((answer) => {
    const found = answer && foundPlace(answer)
    if (answer && !found) App.alert(answer.msg || unknownPlace)
    errand[ownEnd(errand)] = found ?? { ...noPlace }
  })

  async function locate() {
    const position = await App.getLocation()
    const isFirst = !hasAsked.value
    hasAsked.value = true
    if (middle.value) return
    const end = ownEnd(errand)
    // It was chosen before the phone ended the app.
    if (isSet(errand[end].id)) follow(end)
    else if (position) movedTo(position)
    else if (isFirst) App.alert('未获取到定位信息')
  }

  function movedTo(place: Position) {
    middle.value = place
    const end = ownEnd(errand)
    hasLooked.value = mayLook.value && isSet(errand[end].id)
    mayLook.value = false
    if (hasLooked.value) return
    // Nobody is known at the new place, and nothing can be ordered from the old one.
    errand[end] = { ...errand[end], id: 0, name: '', tel: '' }
    const { latitude, longitude } = place
    lookUp(() => App.post('ApiPaotui/get_address', { latitude, longitude }))
  }

  /** An address has been chosen elsewhere; for the customer's own end the map shows it. */
  function follow(end: End) {
    mayLook.value = true
    if (end !== ownEnd(errand)) return
    lookUp()
    hasLooked.value = false
    const { latitude, longitude } = errand[end]
    middle.value = { latitude: Number(latitude), longitude: Number(longitude) }
  }

  const words = computed(() => {
    if (hasLooked.value) return '再次拖动可更换地址'
    return ownEnd(errand) === 'take' ? '在这里取件' : '送到这里'
  })

  return { middle, isNowhere, words, locate, movedTo, follow }
}
