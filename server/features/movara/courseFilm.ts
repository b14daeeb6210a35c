/*
 * Turns a course's chapters into a list of clips with playing times, which joinClips makes into
 * one MP4.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Course } from './Course';
import { joinClips } from './joinClips';

const CLIPS = join(__dirname, '../exercisesAtlas/media');
const MOVE_SECONDS = 40;

/** The course's film, as long as its chapters say, put together from the exercise atlas's clips. */
export function courseFilm({ person, chapters }: Course): Buffer {
  // joinClips recognises a repeated clip by its Buffer object, so reading a file twice would store
  // its frames twice.
  const clips = new Map<string, Buffer>();
  const clipOf = (move: string) => {
    const clip = clips.get(move) ?? readFileSync(join(CLIPS, person, `${move}.mp4`));
    clips.set(move, clip);
    return clip;
  };
  return joinClips(
    chapters.flatMap(({ minutes, moves }) => {
      // 5 minutes are 300 seconds: eight turns, the last cut to 20 seconds, with the moves
      // starting over when they run out.
      const length = minutes * 60;
      return Array.from({ length: Math.ceil(length / MOVE_SECONDS) }, (_, turn) => ({
        clip: clipOf(moves[turn % moves.length]!),
        seconds: Math.min(MOVE_SECONDS, length - turn * MOVE_SECONDS),
      }));
    }),
  );
}
