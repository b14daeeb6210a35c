import { BaseNotify } from '@/components/alerts/BaseNotify';
import { isAnswerLost } from '@/core/api/client';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { forgetRemovedPictures } from '@/core/forgetRemovedPictures';
import { films, type Film } from '@/platform/films';
import { workingCopies } from '@/platform/workingCopies';
import { ignoreGone } from '../posts/postChanges';
import type { MediaRecord } from '../records';
import { getPostAPI, removeMediaFromPostAPI } from '../requests';
import { addMediaToPostAPI } from '../uploadMedia';
import { isBusy, newItem, type Attachments } from './attachments';

/** What happens to a photo or a film on its way from the phone into a post. */

export const MOST_PHOTOS = 3;
export const MOST_SECONDS = 60;

export const showError = (title: string, duration: number, errorMessage?: string) =>
  BaseNotify({ title, duration, componentProps: { type: 'error', errorMessage } });

/** A recording that its own limit has stopped can be a moment longer. */
export const isTooLong = (seconds: number): boolean => Math.floor(seconds) > MOST_SECONDS;

/** One film, and no photos beside it. It is made smaller while the text is still being written. */
export function addVideo(attachments: Attachments, film: Film): void {
  if (!film.duration || isTooLong(film.duration)) {
    workingCopies.discard(film.uri);
    return showError('Wybrany film jest zbyt długi!', 1500);
  }
  const { uri, type: mime, duration, width } = film;
  const item = newItem({ kind: 'video', uri, mime, duration, width, status: 'raw' });
  attachments.set([item]);
  void compressMediaVideo(attachments, item.key);
}

/** When it fails the film stays "raw", and may be sent as it is. */
export async function compressMediaVideo(attachments: Attachments, key: string): Promise<void> {
  const film = attachments.find(key);
  if (!film) return;
  attachments.change(key, { status: 'processing' });
  try {
    const uri = await films.compress({ uri: film.uri, width: film.width ?? 0 });
    const isSmaller = uri !== film.uri;
    const mime = isSmaller ? 'video/mp4' : film.mime;
    attachments.change(key, { uri, mime, status: 'done' });
    if (isSmaller) workingCopies.discard(film.uri);
    // The editor may have been left meanwhile.
    if (!attachments.find(key)) workingCopies.discard(uri);
  } catch {
    attachments.change(key, { status: 'raw' });
  }
}

/** Makes sure that everything new is ready to be sent. */
export async function validateMedia(attachments: Attachments): Promise<void> {
  for (const { key, id, status } of attachments.all()) {
    if (id || status === 'done') continue;
    if (status !== 'raw') throw 'Błąd przetwarzania mediów.';
    await compressMediaVideo(attachments, key);
  }
}

export const MEDIA_FAILURE = 'Błąd dodawania mediów.';

/** Sends what the post lacks, one after another. What has arrived is never sent again. */
export async function uploadMedia(attachments: Attachments, postKey: string): Promise<void> {
  for (const { key } of attachments.all()) {
    const item = attachments.find(key);
    if (!item || item.id) continue;
    const { status } = item;
    attachments.change(key, { status: 'uploading' });
    try {
      const media = await sendOnce<MediaRecord>(key, {
        change: 'the key names its values',
        held: () => attachments.all().flatMap(({ id }) => id ?? []),
        send: () => addMediaToPostAPI(postKey, item),
        find: async (isNew) => {
          const { post } = await getPostAPI(postKey);
          return post.media.find((sent) => isNew({ id: sent.media_public_key }));
        },
      });
      // The editor goes on showing the phone's own file.
      attachments.change(key, { id: media.media_public_key, status: 'done' });
    } catch (failure) {
      attachments.change(key, { status });
      throw isAnswerLost(failure) ? failure : MEDIA_FAILURE;
    }
  }
}

/** Removes an attachment, on the service too, whether the post is saved later or not. */
export async function removeMedia(attachments: Attachments, key: string): Promise<void> {
  const item = attachments.find(key);
  if (!item || isBusy(item)) return;
  const { id, status } = item;
  attachments.change(key, { status: 'removing' });
  try {
    if (id) {
      const send = () => removeMediaFromPostAPI(id).catch(ignoreGone);
      // Was only the answer lost, the service no longer knows it.
      await sendChange<unknown>({ send, find: async () => (await send()) ?? 'gone' });
      void forgetRemovedPictures(item.uri, item.still);
    }
    workingCopies.discard(item.uri);
    attachments.remove(key);
  } catch (failure) {
    attachments.change(key, { status });
    throw failure;
  }
}

/** The editor closes: its files go, and what is still being made goes as soon as it is there. */
export function discardMedia(attachments: Attachments): void {
  attachments.all().forEach(({ uri }) => workingCopies.discard(uri));
  attachments.set([]);
}
