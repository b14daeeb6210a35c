/** Draws the avatars of the demo's community: `npx tsx drawing/pictures/social/drawAvatars.ts` */
import path from 'node:path';
import { readMembers } from '../../../server/features/social/readMembers';
import { figure } from '../figure';
import { icon } from '../food/icon';
import { at, randomFrom } from '../food/pieces';
import { save } from '../render';
import { group, rect, stroke } from '../shapes';
import { lookOf } from './looks';

const folder = path.resolve(__dirname, '../../../server/features/social/avatars');
const grounds = ['#b9dcff', '#ffdfa6', '#c9efc4', '#ffd0c7', '#dccbff', '#bfeeea', '#f7c9dc'];

/** Not everybody shows their face. */
const things: Record<string, string> = {
  'bartek-rower': 'bicycle',
  'ewa-z-gor': 'snow-capped-mountain',
  'adam-wege': 'avocado',
  zenek: 'cucumber',
  'norbert-n': 'black-cat',
  'hania-h': 'dog',
  'mama-trojki': 'hatching-chick',
  'kuba-tata': 'bear',
  'filip-f': 'running-shoe',
  'teresa-t': 'sunflower',
  'julka-j': 'lotus',
};

/**
 * Two circles of radius 4.4 around x = -5.2 and 5.2 with a bridge between them, in the coordinates
 * of the face, so they must go into the same group.
 */
const glasses = stroke(
  'M-9.6 19a4.4 4.4 0 1 0 8.8 0a4.4 4.4 0 1 0-8.8 0M.8 19a4.4 4.4 0 1 0 8.8 0a4.4 4.4 0 1 0-8.8 0M-.8 18.4Q0 17.6.8 18.4',
  1.2,
  '#2b3550',
);

/**
 * Gender, hair and top come from `lookOf`, so the avatar matches the member's photos. The rest is
 * drawn by chance in a fixed order: skin, girth, grooming, glasses. Another draw in between would
 * change all that follow.
 */
function portrait(login: string, random: () => number): string {
  const { person: gender, hair, top } = lookOf(login);
  // `light` is listed twice and so gets half of the draws.
  const skin = (['light', 'rosy', 'light', 'tan'] as const)[Math.floor(random() * 4)];
  const face = figure({
    gender,
    girth: random() * 0.45,
    skin,
    hair,
    top,
    groomed: random() < 0.5,
    flat: true,
  });
  return group('translate(50 24) scale(1.55)', face + (random() < 0.3 ? glasses : ''));
}

async function draw() {
  // The two further logins come last, so they don't shift the seeds of the members.
  const logins = [...readMembers().map((member) => member.login), 'aniak', 'marek'];
  for (const [index, login] of logins.entries()) {
    // The seed depends on the place in the list: index 2 gives 85. A member inserted in the middle
    // therefore changes the seeds of everybody after them.
    const random = randomFrom(index * 37 + 11);
    // This first number is dropped; using it would shift every later draw and change the avatars.
    random();
    const ground = grounds[Math.floor(random() * grounds.length)]!;
    const thing = things[login];
    // A login listed in `things` gets that icon in place of a portrait. The file is named after
    // the login, in WebP.
    await save(folder, {
      key: login,
      view: [100, 100],
      pixels: 240,
      format: 'webp',
      svg:
        rect(0, 0, 100, 100, 0, ground) +
        (thing ? at(50, 50, icon(thing), 0.72) : portrait(login, random)),
    });
  }
}

void draw();
