/*
 * Lists the films by name, each with a place, a length and somebody in motion. It is plain data
 * and draws nothing itself. `does` has to name a motion from actors.ts or the exercise atlas,
 * since `motionNamed` throws for others. Running, riding and walking happen on the spot there, so
 * these films set a `pace` and the camera makes the way; the exercises do without.
 */
import type { Actor } from './actors';
import type { Hour } from './scenery';

export interface Film {
  place: string;
  hour?: Hour;
  /**
   * With `pace` this gives the distance: `bieg` covers 6.1 x 620 = 3782, over five widths of a 720
   * wide picture.
   */
  seconds: number;
  /** How far the camera goes along in a second, in a picture 720 wide. */
  pace?: number;
  /**
   * Without a `person` of its own the actor takes the look of the author that `drawActor` is
   * given.
   */
  person: Actor;
}

export const films: Record<string, Film> = {
  bieg: {
    place: 'park',
    seconds: 6.1,
    pace: 620,
    person: { does: 'run', from: 15 },
  },
  rower: {
    place: 'fields',
    seconds: 6.2,
    pace: 800,
    person: { does: 'ride', at: [0.4, 0.9], from: 12 },
  },
  spacer: {
    place: 'lake',
    hour: 'dawn',
    seconds: 6.7,
    pace: 250,
    person: {
      does: 'walk-with-poles',
      at: [0.48, 0.92],
      from: 15,
    },
  },
  przysiady: {
    place: 'gym',
    seconds: 7.2,
    person: { does: 'back-squat', at: [0.5, 0.93], metre: 0.36, from: 40 },
  },
  'martwy-ciag': {
    place: 'gym',
    seconds: 7.2,
    person: {
      does: 'deadlift',
      at: [0.5, 0.92],
      metre: 0.36,
      from: 40,
    },
  },
  kettlebell: {
    place: 'gym',
    seconds: 7.2,
    person: {
      does: 'kettlebell-swing',
      at: [0.45, 0.92],
      metre: 0.35,
      from: 20,
    },
  },
  joga: {
    place: 'home',
    seconds: 7.2,
    person: { does: 'cat-cow', metre: 0.42, from: 12 },
  },
  pajacyki: {
    place: 'home',
    seconds: 6,
    person: { does: 'jumping-jack', at: [0.5, 0.93], metre: 0.3, from: 80 },
  },
  pompki: {
    place: 'park',
    hour: 'evening',
    seconds: 7.2,
    person: {
      does: 'push-up',
      person: 'male',
      top: '#e6edf5',
      at: [0.62, 0.89],
      metre: 0.4,
      from: 18,
    },
  },
};
