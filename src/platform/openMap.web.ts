/*
 * Searches Google Maps for the name around the coordinates, in a page that `openAddress` opens.
 */
import { openAddress } from './openAddress';
import type * as phone from './openMap';

export const openMap: typeof phone.openMap = (latitude, longitude, name) =>
  openAddress(
    `https://www.google.com/maps/search/${encodeURIComponent(name)}/@${latitude},${longitude},17z`,
  );
