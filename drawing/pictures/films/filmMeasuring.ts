/*
 * Draws instruction clips as SVG frames, turns them into pixels with Resvg, has a Chromium page
 * encode them, and writes an MP4 and a JPEG poster per entry of measuredPeople. scenesOf gives the
 * script, cameraOf and between the view, and drawFrame the whole picture for a scene number and a
 * time within that scene. drawFrame keeps nothing between calls, so the poster can ask for a
 * single moment. Scene order matters, because a scene's camera sets off from the previous scene's
 * position.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { joinClips } from '../../../server/features/movara/joinClips';
import { encodeFilm } from '../../atlas/encodeFilm';
import { brandTile } from '../brand';
import { figure, type Look } from '../figure';
import { measuredPeople, measuringPoints, tape } from '../groups/measurements';
import { circle, clip, colors, group, rect, stroke, text } from '../shapes';

/**
 * Films how to measure oneself, a man and a woman: `npx tsx drawing/pictures/films/filmMeasuring.ts`.
 * The camera goes from place to place, the tape closes around each, and a caption says how.
 */

const [WIDTH, HEIGHT, FRAMES_PER_SECOND] = [640, 360, 15];
const folder = path.resolve(__dirname, '../../../server/features/measurements/films');
const fonts = ['Regular', 'SemiBold', 'Black'].map((cut) =>
  path.resolve(__dirname, `../../../src/assets/fonts/SourceSansPro-${cut}.ttf`),
);

type Scene = {
  seconds: number;
  title: string;
  /** By lines. */
  hint: string[];
  /**
   * Left out in the opening and closing scenes, which then show the whole body without a tape.
   */
  part?: keyof ReturnType<typeof measuringPoints>;
};

const scenesOf = ({ gender }: Look): Scene[] => [
  {
    seconds: 4,
    title: 'Jak się mierzyć?',
    hint: ['Rano, przed śniadaniem,', 'zawsze w tych samych', 'miejscach.'],
  },
  {
    seconds: 5,
    part: 'Arm',
    title: 'Ramię',
    hint: ['W połowie między barkiem', 'a łokciem. Ręka zwisa', 'luźno.'],
  },
  {
    seconds: 5,
    part: 'Chest',
    title: 'Klatka piersiowa',
    hint:
      gender === 'female'
        ? ['W najszerszym miejscu', 'biustu, po spokojnym', 'wydechu.']
        : ['Na wysokości sutków,', 'po spokojnym wydechu.'],
  },
  {
    seconds: 5,
    part: 'Belly',
    title: 'Brzuch',
    hint: ['Na wysokości pępka.', 'Nie wciągaj brzucha.'],
  },
  {
    seconds: 5,
    part: 'Hips',
    title: 'Biodra',
    hint: ['W najszerszym miejscu', 'pośladków, ze złączonymi', 'stopami.'],
  },
  {
    seconds: 5,
    part: 'Thigh',
    title: 'Udo',
    hint: ['W połowie między biodrem', 'a kolanem.'],
  },
  {
    seconds: 5,
    part: 'Calf',
    title: 'Łydka',
    hint: ['W najszerszym miejscu,', 'gdy stoisz prosto.'],
  },
  {
    seconds: 4,
    title: 'Gotowe!',
    hint: ['Zapisz wyniki i porównaj', 'je za miesiąc.'],
  },
];

type Camera = { x: number; y: number; scale: number };
const WHOLE: Camera = { x: 0, y: 110, scale: 1.42 };

/**
 * Clamps first, so times before a movement give 0 and times after it give 1, then starts and stops
 * softly: 0.25 becomes 0.0625 * 2.5 = 0.156.
 */
const ease = (share: number) => {
  const inside = Math.min(1, Math.max(0, share));
  return inside * inside * (3 - 2 * inside);
};
const between = (from: Camera, to: Camera, share: number): Camera => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
  scale: from.scale + (to.scale - from.scale) * share,
});

const cameraOf = (look: Look, { part }: Scene): Camera => {
  if (!part) return WHOLE;
  const { x, y, span } = measuringPoints(look)[part];
  // Halving x leaves a limb partly off centre, with the body still beside it. A span of 70 units
  // gets scale 3 and so covers 210 of the panel's 336 pixels.
  return { x: x / 2, y, scale: 210 / span };
};

function drawFrame(look: Look, body: string, scenes: Scene[], index: number, time: number): string {
  const scene = scenes[index]!;
  // The first scene has no predecessor, so it starts from its own camera and stands still.
  const from = cameraOf(look, scenes[index - 1] ?? scene);
  const { x, y, scale } = between(from, cameraOf(look, scene), ease(time / 0.9));
  // The tape waits for the 0.9 second camera move and is closed at 1.6 seconds; at 1.25 seconds it
  // is half way.
  const isClosed = ease((time - 0.9) / 0.7);
  const point = scene.part && measuringPoints(look)[scene.part];
  // The tape is drawn whole, and a clip rectangle widening from its left edge uncovers it, with 4
  // units to spare on either side. These are body coordinates, so the band must share the body's
  // transform below.
  const band =
    point && isClosed > 0
      ? clip(
          rect(
            point.x - point.halfWidth - 4,
            point.y - 20,
            (2 * point.halfWidth + 8) * isClosed,
            50,
            0,
            '#000',
          ),
          tape(point.x, point.y, point.halfWidth),
        )
      : '';
  const seen = ease((time - 0.25) / 0.5);
  const lines = scene.hint
    .map((line, row) =>
      text(line, 356, 190 + row * 28, 22, { anchor: 'start', weight: 400, color: '#33415c' }),
    )
    .join('');
  // One dot per measured part, six in all; the opening and closing scenes light none. The
  // comparison is by identity, so scene has to come from this same array.
  const places = scenes.filter(({ part }) => part);
  const dots = places
    .map((place, dot) =>
      circle(
        360 + dot * 20,
        318,
        place === scene ? 6 : 4,
        place === scene ? colors.brand : '#b9c8dc',
      ),
    )
    .join('');
  // Later pieces cover earlier ones. The camera transform reads from right to left: its point goes
  // to the origin, is scaled, then lands at (170, 180), about the middle of the panel that clips
  // the body.
  return (
    rect(0, 0, WIDTH, HEIGHT, 0, '#e8f1fc') +
    circle(170, 190, 150, '#d6e6fa') +
    clip(
      rect(0, 0, 336, HEIGHT, 0, '#000'),
      group(`translate(170 180) scale(${scale}) translate(${-x} ${-y})`, body + band),
    ) +
    stroke('M336 0V360', 2, '#fff') +
    rect(337, 0, 303, HEIGHT, 0, '#f7fafe') +
    group('translate(590 20) scale(.5)', brandTile(colors.brand)) +
    `<g opacity="${seen}">${text(scene.title, 356, 148, 32, { anchor: 'start', color: colors.brand })}${lines}</g>` +
    dots
  );
}

/**
 * System fonts are off, so lettering comes from the three files in fonts and not from what the
 * machine has installed.
 */
const render = (svg: string) =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${svg}</svg>`,
    { font: { fontFiles: fonts, loadSystemFonts: false, defaultFontFamily: 'Source Sans Pro' } },
  ).render();

async function film() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage();
  // tsx marks functions with a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = (made) => made');
  for (const [suffix, look] of Object.entries(measuredPeople)) {
    // The empty suffix means the man and any other the woman, so a second non-empty key would
    // write to the same file.
    const file = path.join(folder, `video-info-${suffix === '' ? 'man' : 'woman'}.mp4`);
    const body = figure({ ...look, flat: true }); // light and shade fail beyond the frame's edge
    const scenes = scenesOf(look);
    const parts = [];
    for (const [index, { seconds }] of scenes.entries()) {
      // A 5 second scene makes 75 raw pictures of 921,600 bytes, about 69 MB, so encoding scene by
      // scene avoids holding a whole film at once.
      const pictures = Array.from({ length: seconds * FRAMES_PER_SECOND }, (_, frame) => {
        const picture = render(drawFrame(look, body, scenes, index, frame / FRAMES_PER_SECOND));
        return { width: WIDTH, height: HEIGHT, pixels: picture.pixels };
      });
      parts.push({ clip: await encodeFilm(page, pictures, FRAMES_PER_SECOND), seconds });
    }
    writeFileSync(file, joinClips(parts));
    const poster = render(drawFrame(look, body, scenes, 0, 2)).asPng();
    await sharp(poster).jpeg({ quality: 82, mozjpeg: true }).toFile(`${file}.jpg`);
    console.log(`${path.basename(file)}: ${(readFileSync(file).length / 1000).toFixed(0)} kB`);
  }
  await browser.close();
}

film().catch((error) => {
  console.error(error);
  process.exit(1);
});
