/*
 * Turns the groups of pictures into the source of a TypeScript module with a getter for each
 * picture, formats it and writes it over `registryFile`. File names come from `fileName`, which
 * `save` uses too, so the required paths agree with what is written to disk.
 */
import { writeFile } from 'node:fs/promises';

import { format, resolveConfig } from 'prettier';

import type { PictureGroup } from './picture';
import { fileName, registryFile } from './render';

/** Writes the app's image registry, so that it can't name a picture that was not drawn. */
export async function writeRegistry(groups: PictureGroup[]) {
  // The path is put in as a finished string because React Native's bundler resolves `require` only
  // for literals. The key stands unquoted and all folders share one object, so a key has to be a
  // valid property name and unique across the groups.
  const entries = groups.flatMap(({ folder, pictures }) => [
    `\n// ${folder}`,
    ...pictures.map(
      (picture) =>
        `get ${picture.key}() {\n return require('../assets/images/${folder}/${fileName(picture)}');\n  },`,
    ),
  ]);
  const source = `
    // Written by drawing/pictures/draw.ts: change the drawings there and run it again.
    import type { ImageSourcePropType } from 'react-native';

    // Looked up when first used: the first screen needs ten of them.
    const pictures = {
      ${entries.join('\n')}
    };

    export type ImageKey = keyof typeof pictures;

    /** Every picture that is part of the app. A text that is no \`ImageKey\` gives \`undefined\`. */
    export const images: Readonly<
      Record<ImageKey, ImageSourcePropType> & Record<string, ImageSourcePropType | undefined>
    > = pictures;
  `;
  // Prettier takes the parser from the `.ts` in `filepath`. Without a config `resolveConfig` gives
  // null, which spreads to nothing. The formatting is awaited before `writeFile` is called, so
  // source that can't be parsed leaves the old registry in place.
  const options = await resolveConfig(registryFile);
  await writeFile(registryFile, await format(source, { ...options, filepath: registryFile }));
}
