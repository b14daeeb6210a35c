import { isAxiosError } from 'axios';
import { API_FILE, CONNECTION_MESSAGE } from '@/core/api/client';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { segment } from '@/core/api/requests';
import { addFile } from '@/platform/addFile';
import type { MediaRecord } from './records';

/** A large film on a slow line takes its time; only one that stands still for so long is given up. */
const STILL_MS = 30_000;

type LocalFile = { uri: string; mime: string };

/** Adds a photo or a film to a post. Rejects with the service's `error`, or as `API` does without an answer. */
export async function addMediaToPostAPI(
  postKey: string,
  { uri, mime }: LocalFile,
): Promise<MediaRecord> {
  const kind = mime.includes('video') ? 'video' : 'image';
  const form = new FormData();
  await addFile(form, 'file', { uri, type: mime, name: `${postKey}${Date.now()}` });

  const giveUp = new AbortController();
  let stillness = setTimeout(() => giveUp.abort(), STILL_MS);
  const moves = () => {
    clearTimeout(stillness);
    stillness = setTimeout(() => giveUp.abort(), STILL_MS);
  };
  try {
    const { data } = await API_FILE.post<ApiErrorBody & { media?: MediaRecord }>(
      `social/post/${segment(postKey)}/upload/media/${kind}`,
      form,
      { timeout: 0, signal: giveUp.signal, onUploadProgress: moves },
    );
    if (data.errno) throw data.error;
    if (!data.media?.media_public_key) throw CONNECTION_MESSAGE;
    return data.media;
  } catch (failure) {
    // What the connection fails with would tell nobody whether the file may have arrived.
    throw isAxiosError(failure) && !failure.response ? CONNECTION_MESSAGE : failure;
  } finally {
    clearTimeout(stillness);
  }
}
