/*
 * Turns a course into the fields sent to the app and builds the addresses of its film and cover.
 * Lengths are derived from the chapters' minutes, so total and timetable can't disagree with them.
 */
import type { Chapter, Course } from './Course';

const site = (path: string, serviceAddress: string) => new URL(path, serviceAddress).href;

export const filmUrl = (id: number, serviceAddress: string): string =>
  site(`/media/courses/films/${id}.mp4`, serviceAddress);

export const coverUrl = (id: number, serviceAddress: string): string =>
  site(`/media/courses/covers/${id}.webp`, serviceAddress);

/** What the app reads about a course, but for its film. */
export function describeCourse(course: Course, serviceAddress: string) {
  // A chapter starts where the minutes before it end: chapters of 4, 8 and 8 minutes start at 0,
  // 240 and 720 seconds.
  const { id, title, level, description, chapters, hidesDuration } = course;
  const [knees_level, episode_lumbar_level, wrist_level, elbows_level] = course.loads;
  return {
    id,
    title,
    level,
    description,
    cover_img: coverUrl(id, serviceAddress),
    duration: hidesDuration ? '' : inHours(minutesOf(chapters)),
    timetable: chapters.map(({ name }, index) => ({
      name,
      seconds: minutesOf(chapters.slice(0, index)) * 60,
    })),
    warnings: { knees_level, episode_lumbar_level, wrist_level, elbows_level },
  };
}

const minutesOf = (chapters: Chapter[]) => chapters.reduce((sum, { minutes }) => sum + minutes, 0);

/**
 * Minutes are padded to two digits: 65 gives "1:05".
 */
const inHours = (minutes: number) =>
  `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;
