import { Linking } from 'react-native';
import { platformName } from './platformName';

/** Opens the phone's maps at a place, with a search for a name there. */
export async function openMap(latitude: number, longitude: number, name: string): Promise<void> {
  const place = `${latitude},${longitude}`;
  const search = encodeURIComponent(name);
  await Linking.openURL(
    platformName === 'ios' ? `maps:?ll=${place}&q=${search}` : `geo:${place}?q=${search}`,
  );
}
