/*
 * Keeps each account's progress photos and lets the app list, add and delete them. The state holds
 * only titles, dates and addresses, while the image data is handed to the service's picture store.
 * An account begins either with six bundled demo photos or with an empty list, and from then on
 * the handlers change that same list in place. Adding requires a running diet or training package,
 * and the list reports the same condition as can_upload, so both go through one function.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { planOf } from '../../core/planOf';

interface Photo {
  id: number;
  title: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  date: string;
  /** On this service, with or without its name. */
  address: string;
}

interface GalleryState {
  /** Whose six photos the demo shows, from the first weighing on. */
  demoPhotos?: 'anna' | 'marek';
  /** The latest first. */
  photos: Photo[];
  /**
   * The highest number given to an added photo. It starts at 100, above the demo's 41 to 46, so
   * the first added photo gets 101. Deleting doesn't lower it, so a number isn't given twice.
   */
  lastId: number;
}

/**
 * Days ago and title, the oldest first. The position also picks the file: the first row belongs to
 * anna-1.jpg or marek-1.jpg, so moving a row gives its title and date to another picture.
 */
const demoPhotos = [
  [728, 'Pierwszy dzień'],
  [638, 'Po trzech miesiącach'],
  [430, ''],
  [245, 'Spodnie sprzed lat znowu pasują!'],
  [118, ''],
  [12, 'Prawie dwa lata później'],
] as const;

/**
 * Trimming comes before the length check, so surrounding spaces don't count towards the 64
 * characters. An empty title is accepted, as the demo photos have some too.
 */
const NewPhoto = v.object({
  title: v.pipe(v.string(), v.trim(), v.maxLength(64)),
  image: v.string(),
});

/** Photos by which people see how their figure changes, and by which the experts advise them. */
export function registerGallery(service: DemoService): void {
  const { api, clock, pictures } = service;
  const stateOf = service.keep('gallery', (account): GalleryState => {
    const { demoPhotos: whose } = (account.startingState.gallery ?? {}) as Partial<GalleryState>;
    if (!whose) return { photos: [], lastId: 100 };
    const photos = demoPhotos.map(([daysAgo, title], index) => {
      const bytes = new Uint8Array(
        readFileSync(join(__dirname, 'photos', `${whose}-${index + 1}.jpg`)),
      );
      const address = pictures.keep({ type: 'image/jpeg', bytes }, account);
      return { id: 41 + index, title, date: clock.timestamp(-daysAgo), address };
    });
    // The rows above run from the oldest, but the list is held with the latest first. Adding
    // relies on this when it puts a new photo in front.
    return { photos: photos.reverse(), lastId: 100 };
  });

  // Without a plan, or with a plan that has no packages, both are undefined and the answer is
  // false.
  const mayAdd = ({ user }: Account) => {
    const { diet, training } = planOf(user)?.packages ?? {};
    return Boolean(diet?.running || training?.running);
  };

  api.get('/user/gallery/list', ({ account, request }) => ({
    can_upload: mayAdd(account),
    images: stateOf(account).photos.map(({ address, ...photo }) => {
      // The request's own address serves only as a base: a bare path gets the host by which the
      // app reached the service, and a full address stays as it is.
      const { href: url } = new URL(address, request.url);
      return { ...photo, image: { url }, thumb: { url } };
    }),
  }));

  api.put('/user/gallery', async (call) => {
    const { title, image } = await call.read(NewPhoto);
    // Asked before the picture is stored or a number used, so a refusal leaves nothing behind.
    if (!mayAdd(call.account)) {
      return fail(
        errorCodes.refused,
        'Zdjęcia można dodawać tylko w trakcie trwania planu dietetycznego lub treningowego.',
      );
    }
    const state = stateOf(call.account);
    state.lastId += 1;
    const address = pictures.add(image, call);
    // Runs after the picture has been stored: should that throw, the list doesn't get an entry
    // without an image.
    state.photos.unshift({ id: state.lastId, title, date: clock.timestamp(), address });
    return { id: state.lastId };
  });

  api.delete('/user/gallery/:id', (call) => {
    const { photos } = stateOf(call.account);
    // The parameter is text from the path and the ids are numbers, so they are compared as
    // strings.
    const photo = photos.find(({ id }) => String(id) === call.param('id'));
    if (!photo) return fail(errorCodes.notFound, 'Tego zdjęcia już nie ma.');
    // Removes the entry from the kept array itself; a filtered copy would leave the state
    // unchanged.
    photos.splice(photos.indexOf(photo), 1);
    pictures.remove(photo.address);
    return {};
  });
}
