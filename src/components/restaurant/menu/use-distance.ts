import { shallowRef, watch } from 'vue'
import { App, toNumber } from '@/app'

interface Place {
  latitude?: number | string
  longitude?: number | string
}

/**
 * How far it is to places that the menu names, "" while nobody knows; the phone is asked where it is once such a
 * distance `shows`.
 */
export function useDistance(shows: () => boolean) {
  const kept = {
    latitude: toNumber(App.getCache('user_current_latitude')),
    longitude: toNumber(App.getCache('user_current_longitude')),
  }
  const here = shallowRef<Place>(kept)

  watch(
    shows,
    async (wanted) => {
      if (wanted && !(kept.latitude && kept.longitude)) here.value = (await App.getLocation()) ?? kept
    },
    { immediate: true },
  )

  return (place: Place = {}) => {
    const { latitude, longitude } = here.value
    const distance = App.getDistance(latitude, longitude, place.latitude, place.longitude)
    return distance && `${distance} km`
  }
}
