import { emoji } from '../emoji';
import { flame, line, ring } from '../marks';
import type { PictureGroup } from '../picture';
import { text } from '../shapes';

export const valueIcons: PictureGroup = {
  folder: 'valueIcons',
  pictures: [
    // Shown tinted on some screens and in its own colour on others.
    { key: 'icns_kcal', view: [24, 24], pixels: 120, svg: flame('#ff7a1a') },
    {
      key: 'workout_icn_weight',
      view: [24, 24],
      pixels: 132,
      svg:
        line('M6.4 9h11.2l2.6 10.2a1.5 1.5 0 0 1-1.5 1.9H5.3a1.5 1.5 0 0 1-1.5-1.9z') +
        ring(12, 5.8, 3) +
        text('kg', 12, 18, 8.5, { color: '#000' }),
    },
    {
      key: 'workout_icn_reps',
      view: [24, 24],
      pixels: 132,
      svg: line(
        'M4 11a8.2 8.2 0 0 1 14.4-4.2l1.6 1.8M20 3.6v5h-5M20 13a8.2 8.2 0 0 1-14.4 4.2L4 15.4M4 20.4v-5h5',
        2,
      ),
    },
    {
      key: 'workout_icn_duration',
      view: [24, 24],
      pixels: 132,
      svg: ring(12, 13.4, 8) + line('M12 9v4.6l3 2M9.4 2.4h5.2M12 2.6v2.6M18.6 5.4l1.6 1.6', 1.9),
    },
    {
      key: 'steps_achievement_icn',
      view: [24, 24],
      pixels: 132,
      svg: emoji('running-shoe', 11, 13, 21) + emoji('star', 18.6, 6, 10),
    },
  ],
};
