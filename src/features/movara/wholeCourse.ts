/*
 * Evens out a course as the service sent it: gaps are filled and chapters without a name or a
 * usable second are dropped.
 */
import { asList, asNumber } from '@/core/api/asSent';
import type { JointLoads, VideoCourse } from './records';

const JOINTS = ['knees_level', 'episode_lumbar_level', 'wrist_level', 'elbows_level'] as const;

/** A course as every screen may take it, whatever the service left out. */
export const wholeCourse = (course: VideoCourse): VideoCourse => {
  const warnings: JointLoads = {};
  // Each joint gets its key even when the service sent no `warnings` at all.
  for (const joint of JOINTS) warnings[joint] = asNumber(course.warnings?.[joint]);
  return {
    ...course,
    description: course.description ?? '',
    level: asNumber(course.level),
    timetable: asList(
      course.timetable,
      ({ name, seconds }) => name && asNumber(seconds) !== undefined,
    ).map(({ name, seconds }) => ({ name, seconds: asNumber(seconds, 0) })),
    warnings,
    video: { ...course.video },
  };
};
