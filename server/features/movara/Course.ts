/** One training film. What the app shows of it is worked out in `catalogue.ts`. */
export interface Course {
  id: number;
  title: string;
  /** 0 to 5. */
  level?: number;
  /** Who trains in the film; the atlas has clips of both. */
  person: 'male' | 'female';
  /** The clip whose picture stands for the course. */
  cover: string;
  description: string;
  /** How much it asks of knees, lower back, wrists and elbows, 0 to 3 each. */
  loads: [knees: number, back: number, wrists: number, elbows: number];
  chapters: Chapter[];
  /** The catalogue doesn't say how long it is. */
  hidesDuration?: boolean;
}

export interface Chapter {
  name: string;
  minutes: number;
  /** Names of the atlas's clips, shown in turn until the chapter is over. */
  moves: string[];
}
