/**
 * Draws the motivators: those that are missing, or those of the given ids again.
 *
 *   npx tsx drawing/pictures/reading/drawMotivations.ts 701 724
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { type Motivation, motivations } from '../../../server/features/motivations/motivations';
import { save } from '../render';
import { circle, text } from '../shapes';
import { thing } from '../thing';
import { breakLines } from './breakLines';
import { ground } from './ground';

const folder = path.resolve(__dirname, '../../../server/features/motivations/pictures');
/**
 * Units of the drawing, not pixels; the width of the file comes from the motivator's own size.
 */
const WIDTH = 360;

const tones = ['#2f6fd0', '#d9573f', '#1f9e78', '#8a5bd0', '#d98a1c', '#c2417c', '#2790a8'];

/** A letter of the heaviest cut is about half as wide as high. */
const LETTER = 0.48;

function poster({ id, title, things, size }: Motivation): string {
  // Keeps the proportions of the file. The view passed to save repeats this formula, so both must
  // change together.
  const height = (WIDTH * size[1]) / size[0];
  const letters = title.length > 36 ? 30 : 36;
  // Leaves 28 units free on each side. Letters of 36 allow floor(304 / 17.28) = 17 per line,
  // letters of 30 allow 21.
  const lines = breakLines(title, Math.floor((WIDTH - 56) / (letters * LETTER)));
  // Baseline of the first line, counted up from the last, which stays 34 above the bottom however
  // many lines there are.
  const textTop = height - 34 - (lines.length - 1) * letters * 1.08;
  const middle = (textTop - letters) / 2 + 6;
  // The things take up to 86% of the space above the text, but at most 190 units.
  const main = Math.min(190, (textTop - letters) * 0.86);
  // Several things are spread evenly about the centre: two at main 190 stand 58.9 to each side,
  // drawn at 148.2, with the second 19 lower.
  const step = things.length > 1 ? main * 0.62 : 0;
  return (
    ground(WIDTH, height, tones[id % tones.length]!) +
    circle(WIDTH / 2, middle, main * 0.72, '#fff', 'opacity=".16"') +
    circle(WIDTH / 2, middle, main * 0.95, '#fff', 'opacity=".08"') +
    things
      .map((name, index) =>
        thing(
          name,
          WIDTH / 2 + (index - (things.length - 1) / 2) * step,
          middle + (index % 2 ? main * 0.1 : 0),
          things.length > 1 ? main * 0.78 : main,
        ),
      )
      .join('') +
    lines
      .map((line, index) =>
        text(line, WIDTH / 2, textTop + index * letters * 1.08, letters, { color: '#fff' }),
      )
      .join('')
  );
}

async function draw() {
  const again = process.argv.slice(2).map(Number);
  for (const motivation of motivations) {
    const { id, size } = motivation;
    // Given ids force a redraw but don't narrow the run: missing pictures of other motivators are
    // drawn as well.
    if (existsSync(path.join(folder, `${id}.webp`)) && !again.includes(id)) continue;
    await save(folder, {
      key: String(id),
      view: [WIDTH, (WIDTH * size[1]) / size[0]],
      pixels: size[0],
      format: 'webp',
      svg: poster(motivation),
    });
  }
}

void draw();
