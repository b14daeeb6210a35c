/*
 * Registers the course list, access to single films, the monthly course, favourites and the media
 * files. The list and the access call first check that the account's service is still running; the
 * monthly course skips that check. A client gets a film's address from one of these calls and then
 * fetches it from the film route, which puts the film together on first demand and keeps it in
 * memory.
 */
import { join } from 'node:path';
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { flipIds, MarkedIds } from '../../core/flipIds';
import { sendPart } from '../../core/sendPart';
import { serveFolder } from '../../core/serveFolder';
import { coverUrl, describeCourse, filmUrl } from './catalogue';
import { courseFilm } from './courseFilm';
import { courses, monthlyCourse, recommendedCourses } from './courses';

/** The video courses, for people who bought them, and the monthly training, for everybody. */
export function registerMovara(service: DemoService): void {
  const { api, app, clock } = service;

  // Callers ignore the result, so this guard depends on fail throwing. The last day still counts:
  // only an end before today is refused.
  const requireService = ({ user }: Account) => {
    const bought = user.services.find(({ service_key }) => service_key === 'movara');
    if (!bought || bought.service_end < clock.day()) {
      fail(errorCodes.refused, 'Dostęp do treningów Movara wygasł.');
    }
  };

  api.get('/content/movara/list', ({ account, request }) => {
    requireService(account);
    return {
      courses: courses.map((course) => {
        // One cover serves as both thumbnails. The film's address is left out here and comes from
        // the access call.
        const cover = coverUrl(course.id, request.url);
        return {
          ...describeCourse(course, request.url),
          video: { thumbnail_half: cover, thumbnail_full: cover },
        };
      }),
      recommended: recommendedCourses,
      syncId: 'movara-1',
      syncLastUpdate: `${clock.day()} 06:00:00`,
    };
  });

  api.post('/content/movara/access', async (call) => {
    requireService(call.account);
    // The id may arrive as 213 or "213"; Number makes them equal before the search.
    const { id } = await call.read(v.object({ id: v.union([v.number(), v.string()]) }));
    const course = courses.find((known) => known.id === Number(id));
    if (!course) return fail(errorCodes.refused, 'Tego treningu już nie ma.');
    return { source_uri: filmUrl(course.id, call.request.url) };
  });

  api.get('/content/movara/monthly', ({ request }) => ({
    course: {
      ...describeCourse(monthlyCourse, request.url),
      video: {
        source: filmUrl(monthlyCourse.id, request.url),
        thumbnail: coverUrl(monthlyCourse.id, request.url),
      },
    },
  }));

  api.post('/user/favorite/movaras', async (call) => {
    const { items } = await call.read(MarkedIds);
    const { profile } = call.account.user;
    profile.favoriteMovaras = flipIds(profile.favoriteMovaras, items);
    return { User: service.userOf(call.account) };
  });

  serveFolder(service, '/media/courses/covers', join(__dirname, 'covers'));

  // Finished films by course id, kept as long as the service runs. Players ask for a film in many
  // ranges, and without this each request would join the clips again.
  const films = new Map<number, Uint8Array<ArrayBuffer>>();
  // The pattern admits only digits followed by .mp4, so parseInt reads the id and stops at the
  // dot.
  app.get('/media/courses/films/:name{\\d+\\.mp4}', (context) => {
    const id = parseInt(context.req.param('name'), 10);
    // The monthly course isn't in the list of courses, so it has to be added for its film to be
    // found.
    const course = [...courses, monthlyCourse].find((known) => known.id === id);
    if (!course) return context.notFound();
    const film = films.get(id) ?? new Uint8Array(courseFilm(course));
    films.set(id, film);
    return sendPart(film, context.req.header('Range'), {
      'Content-Type': 'video/mp4',
      'Cache-Control': 'public, max-age=86400',
    });
  });
}
