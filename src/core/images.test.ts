/*
 * Parses the registry's source as text, checks its keys against the live `images` object, then
 * hashes each file so that two keys with byte-identical pictures fail.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { images } from './images';

/** The file behind each key, as the registry's source names it. */
function pictureFiles() {
  const source = readFileSync(path.join(__dirname, 'images.ts'), 'utf8');
  // Only whitespace may stand between the brace and `return`: a comment there hides the key from
  // this match.
  return [...source.matchAll(/get (\w+)\(\) {\s*return require\('([^']+)'\)/g)].map(
    ([, key = '', file = '']) => ({
      key,
      content: readFileSync(path.join(__dirname, file)),
    }),
  );
}

test('every key has a picture of its own', () => {
  const files = pictureFiles();
  // Order counts too: `Object.keys` lists these names as they were defined, without running a
  // getter.
  expect(files.map(({ key }) => key)).toEqual(Object.keys(images));

  const keysByDrawing = new Map<string, string[]>();
  for (const { key, content } of files) {
    const drawing = createHash('sha1').update(content).digest('hex');
    keysByDrawing.set(drawing, [...(keysByDrawing.get(drawing) ?? []), key]);
  }
  expect([...keysByDrawing.values()].filter((keys) => keys.length > 1)).toEqual([]);
});
