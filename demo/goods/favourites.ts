/** What members keep for later: "shop" goods, and those of other lines under their own word. */
interface Favourite {
  mid: number
  type: string
  proid: number
  time: Date
}

export let favourites: Favourite[] = []

export function isFavourite(mid: number, type: string, proid: number): boolean {
  return favourites.some((one) => one.mid === mid && one.type === type && one.proid === proid)
}

/** True when it is a favourite now. */
export function toggleFavourite(mid: number, type: string, proid: number): boolean {
  const was = isFavourite(mid, type, proid)
  if (!was) favourites.push({ mid, type, proid, time: new Date() })
  else favourites = favourites.filter((one) => !(one.mid === mid && one.type === type && one.proid === proid))
  return !was
}
