/*
 * Turns a native view's image source into an address that the camera's page can ask for. The app's
 * own files come out under `OWN_FILES`, and other addresses stay as they are.
 */
import { readdirSync } from 'node:fs';

/** The app's own pictures lie there for whoever draws. */
export const OWN_FILES = 'http://phone/';

/** Android names a picture after its path, without signs. */
let byAndroidName: Map<string, string> | undefined;
function fileOf(androidName: string): string | undefined {
  // Read once, at the first need, and kept for the whole run. `src/assets/images/a-b.png` is found
  // under `src_assets_images_ab`.
  byAndroidName ??= new Map(
    readdirSync('src/assets', { recursive: true }).map((inside) => {
      const path = `src/assets/${inside}`;
      const name = path
        .replace(/\.\w+$/, '')
        .replaceAll('/', '_')
        .replace(/\W/g, '');
      return [name.toLowerCase(), path];
    }),
  );
  return byAndroidName.get(androidName);
}

export function imageAddress(source: any): string | undefined {
  // Of several sources the first is taken.
  const [first] = [source].flat();
  const address: string | undefined = typeof first === 'string' ? first : first?.uri;
  // Fits a bare name or one in a `drawable` folder, with or without an ending; a full web address
  // normally doesn't fit.
  const androidName = /(?:^|drawable[^/]*\/)(\w+)(?:\.\w+)?$/.exec(address ?? '')?.[1];
  if (androidName) return `${OWN_FILES}${fileOf(androidName)}`;
  return address?.replace('file:///app/assets/', OWN_FILES);
}
