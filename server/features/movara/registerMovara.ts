import { join } from 'node:path';
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { flipIds, MarkedIds } from '../../core/flipIds';
import { serveFolder } from '../../core/serveFolder';
import { coverUrl, describeCourse, filmUrl } from './catalogue';
import { courseFilm } from './courseFilm';
import { courses, monthlyCourse, recommendedCourses } from './courses';

/** The video courses, for people who bought them, and the monthly training, for everybody. */
export function registerMovara(service: DemoService): void {
  const { api, app, clock } = service;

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

  const films = new Map<number, Buffer>();
  app.get('/media/courses/films/:name{\\d+\\.mp4}', (context) => {
    const id = parseInt(context.req.param('name'), 10);
    const course = [...courses, monthlyCourse].find((known) => known.id === id);
    if (!course) return context.notFound();
    const film = films.get(id) ?? courseFilm(course);
    films.set(id, film);
    return sendPart(film, context.req.header('Range'));
  });
}

/** Players ask for a film in parts; without a range they couldn't go to a chapter. */
function sendPart(film: Buffer, range = ''): Response {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  const first = Number(from ?? 0);
  const last = Math.min(to ? Number(to) : Infinity, film.length - 1);
  const headers = {
    'Content-Type': 'video/mp4',
    'Accept-Ranges': 'bytes',
    'Cache-Control': 'public, max-age=86400',
  };
  if (from === undefined) return new Response(new Uint8Array(film), { headers });
  const place = `bytes ${first <= last ? `${first}-${last}` : '*'}/${film.length}`;
  return new Response(first <= last ? new Uint8Array(film.subarray(first, last + 1)) : null, {
    status: first <= last ? 206 : 416,
    headers: { ...headers, 'Content-Range': place },
  });
}
