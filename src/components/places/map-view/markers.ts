import type { LayerGroup, Map } from 'leaflet'
import { hasPlace } from '@/app'
import type { MapMarker } from '@/records/store'

const [width, height] = [44, 54]

/** Puts these markers in the place of those that the layer had. */
export function drawMarkers(leaflet: typeof import('leaflet'), layer: LayerGroup, markers: MapMarker[]) {
  layer.clearLayers()
  for (const { latitude, longitude, pic, label } of markers.filter(hasPlace)) {
    const icon = leaflet.icon({
      iconUrl: pic || 'static/peisong/marker_kehu.png',
      iconSize: [width, height],
      iconAnchor: [width / 2, height],
    })
    const marker = leaflet.marker([Number(latitude), Number(longitude)], { icon }).addTo(layer)
    if (!label) continue
    // As an element: a text would be read as HTML.
    const words = document.createElement('span')
    words.textContent = label
    marker.bindTooltip(words, { permanent: true, direction: 'top', offset: [0, -height] })
  }
}

/** Zooms out as far as it takes to see all of them. */
export function bringInSight(leaflet: typeof import('leaflet'), map: Map, markers: MapMarker[]) {
  const places = markers.filter(hasPlace).map((spot) => leaflet.latLng(+spot.latitude, +spot.longitude))
  const bounds = leaflet.latLngBounds(places)
  if (!places.length || map.getBounds().pad(-0.2).contains(bounds)) return
  const maxZoom = map.getZoom()
  map.fitBounds(bounds, { paddingTopLeft: [width, height], paddingBottomRight: [width, 16], maxZoom })
}
