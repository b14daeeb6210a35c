/** Draws the faces of the demo's community: `npx tsx scripts/pictures/social/drawAvatars.ts` */
import path from 'node:path';
import { readMembers } from '../../../server/features/social/readMembers';
import { figure } from '../figure';
import { save } from '../render';
import { group, rect } from '../shapes';

const folder = path.resolve(__dirname, '../../../server/features/social/avatars');
const hairs = ['#3d2a20', '#7a4a2b', '#d9a441', '#a3532a', '#1f1a1c', '#b98a5a'];
const grounds = ['#b9dcff', '#ffdfa6', '#c9efc4', '#ffd0c7', '#dccbff', '#bfeeea'];
const tops = ['#0057ba', '#f26d5b', '#2e9b6b', '#8452c9', '#e8a91c', '#2b3550'];

async function draw() {
  for (const [index, { login, user }] of readMembers().entries()) {
    // The looks hang on the member's place in the list alone, so a member put in between changes
    // the faces after it. The factors share no divisor with 6, so six members in a row get six
    // different hairs, tops and grounds.
    const person = figure({
      gender: user?.gender === 'male' ? 'male' : 'female',
      girth: 0.2,
      skin: (['light', 'rosy', 'tan'] as const)[index % 3],
      hair: hairs[(index * 5) % 6],
      top: tops[(index * 7) % 6],
      groomed: index % 2 === 0,
      flat: true,
    });
    // At scale 1.55 the view's lower edge falls at (100 - 24) / 1.55 = 49 in the figure, just
    // below the shoulders.
    await save(folder, {
      key: login,
      view: [100, 100],
      pixels: 240,
      format: 'webp',
      svg:
        rect(0, 0, 100, 100, 0, grounds[(index * 11) % 6]!) +
        group('translate(50 24) scale(1.55)', person),
    });
  }
}

void draw();
