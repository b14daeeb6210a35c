import { readFileSync } from 'node:fs';

interface IconSet {
  icons: Record<string, { body: string }>;
}

let iconSet: IconSet | undefined;

/** A food icon placed in a bigger drawing; the set is read when the first picture is drawn. */
export function drawIcon(picture: string, x: number, y: number, size: number, turn = 0): string {
  iconSet ??= JSON.parse(
    readFileSync(require.resolve('@iconify-json/fluent-emoji-flat/icons.json'), 'utf8'),
  ) as IconSet;
  const middle = size / 2;
  const name = picture.split(/[ _]/).findLast((word) => iconSet?.icons[word]);
  const { body } = iconSet.icons[name ?? 'fork-and-knife-with-plate']!;
  return `<g transform="translate(${x - middle} ${y - middle}) rotate(${turn} ${middle} ${middle}) scale(${size / 32})">${body}</g>`;
}
