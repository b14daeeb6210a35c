/*
 * Sends a film through an axios adapter that never answers and rejects only when its signal
 * aborts, so the faked clock alone decides when the upload ends.
 */
import type { AxiosRequestConfig } from 'axios';
import { API_FILE, isAnswerLost } from '@/core/api/client';
import '@/testing/answerRequests';
import { addMediaToPostAPI } from './uploadMedia';

test('a slow upload goes on as long as it moves, and ends after half a minute without progress', async () => {
  jest.useFakeTimers();
  const sent: AxiosRequestConfig[] = [];
  API_FILE.defaults.adapter = (config) => {
    sent.push(config);
    return new Promise((_, reject) => {
      config.signal?.addEventListener?.('abort', () => reject(new Error('aborted')));
    });
  };
  const failed = jest.fn();
  addMediaToPostAPI('a/b', { uri: 'file:///film.mp4', mime: 'video/mp4' }).catch(failed);
  await jest.advanceTimersByTimeAsync(25_000);
  // The slash in the key is escaped, so the key stays one segment of the path.
  expect(sent[0]?.url).toBe('social/post/a%2Fb/upload/media/video');
  // Progress at 25 s starts the 30 s anew: they now run out at 55 s, so nothing has failed at 50
  // s.
  sent[0]?.onUploadProgress?.({} as never);
  await jest.advanceTimersByTimeAsync(25_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(failed).toHaveBeenCalledTimes(1);
  expect(isAnswerLost(failed.mock.lastCall[0])).toBe(true);
  jest.useRealTimers();
});
