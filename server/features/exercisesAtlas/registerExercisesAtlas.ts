/*
 * Serves the exercise media and keeps two things a person says about exercises: favourites and
 * ratings. Files are read straight from the media folder beside the code, with male and female in
 * separate subfolders. Favourites live in the user's profile, so changing them answers with the
 * whole user, while ratings live in a state kept per account and are read back through /user/data.
 */
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { flipIds, MarkedIds, recordId } from '../../core/flipIds';

interface AtlasState {
  /** Stars by exercise. */
  rates: Record<number, number>;
}

/**
 * Pictures, clips, favourites and ratings of exercises. The descriptions come with the app; the
 * pictures and clips are made by drawing/atlas/film.ts.
 */
export function registerExercisesAtlas(service: DemoService): void {
  const { api, app } = service;
  const stateOf = service.keep<AtlasState>('atlas', () => ({ rates: {} }));

  app.get(
    '/media/atlas/:person{male|female}/:file{[a-z0-9-]+\\.(jpg|mp4)}',
    serveStatic({
      root: join(__dirname, 'media'),
      // The root is already the media folder, so the route's prefix has to go:
      // /media/atlas/male/squat.jpg is looked up as /male/squat.jpg. With the prefix left in, the
      // path would be sought inside a second media/atlas below the root.
      rewriteRequestPath: (path) => path.replace('/media/atlas', ''),
      // 86400 seconds are one day, so a redrawn picture may take that long to reach a phone that
      // holds the old one.
      onFound: (_, context) => context.header('Cache-Control', 'public, max-age=86400'),
    }),
  );

  api.post('/user/favorite/exercises', async (call) => {
    const { items } = await call.read(MarkedIds);
    const { profile } = call.account.user;
    profile.favoriteExercises = flipIds(profile.favoriteExercises, items);
    return { User: service.userOf(call.account) };
  });

  api.get('/user/data', ({ account }) => ({ exercise_rates: stateOf(account).rates }));

  api.post('/user/exercise/rate', async (call) => {
    const { article_id, rate } = await call.read(
      v.object({
        article_id: recordId,
        rate: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(5)),
      }),
    );
    // Changes the kept state in place. Rating the same exercise again replaces the earlier number,
    // so there is one rating for an exercise and no history.
    stateOf(call.account).rates[article_id] = rate;
    return { status: 'ok' };
  });
}
