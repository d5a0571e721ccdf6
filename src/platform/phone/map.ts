/*
 * Builds map links from one place and opens the one that suits the system.
 */
import { system } from '../system'

interface Place {
  latitude: number
  longitude: number
  address: string
}

/** Shows a place on the phone's map, which also leads there. */
export function openMap({ latitude, longitude, address }: Place) {
  // Encoded, or an & or # in the address would cut the query short.
  const [place, name] = [`${latitude},${longitude}`, encodeURIComponent(address)]
  const maps = {
    android: `geo:${place}?q=${place}(${name})`,
    ios: `https://maps.apple.com/?ll=${place}&q=${name}`,
    other: `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=16/${latitude}/${longitude}`,
  }
  // Systems without a link of their own get the web map, which drops the address.
  window.open(system.name === 'android' || system.name === 'ios' ? maps[system.name] : maps.other, '_blank', 'noopener')
}
