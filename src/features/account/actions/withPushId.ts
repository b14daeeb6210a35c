import { isAnswerLost } from '@/core/api/client';
import { getFcmToken, leavePushId } from '../pushId';

/** Sends what signs somebody in, with the id by which push messages then reach them here. */
export async function withPushId<Answer>(
  send: (firebaseId: string | null) => Promise<Answer>,
): Promise<Answer> {
  try {
    return await send(await getFcmToken());
  } catch (failure) {
    // The service may have signed them in all the same, and the next to try may be somebody else.
    if (isAnswerLost(failure)) await leavePushId();
    throw failure;
  }
}
