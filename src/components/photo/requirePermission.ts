import { permissions, type PermissionKind, type PermissionState } from '@/platform/permissions';
import { settingsInfo } from './settingsInfo';

const rejectSilently = () => Promise.reject();

/**
 * Fulfilled when the permission is there, asking for it where the phone lets the app; else rejected,
 * without a value. `refusals` are the states in which the user is sent to the system settings.
 */
export async function requirePermission(
  kind: PermissionKind,
  refusals: PermissionState[],
  explanation: string,
): Promise<void> {
  const state = await permissions.check(kind).catch(rejectSilently);
  const isRefused =
    state === 'denied'
      ? (await permissions.request(kind).catch(rejectSilently)) === 'blocked'
      : refusals.includes(state);
  if (!isRefused) return;
  settingsInfo(explanation);
  return rejectSilently();
}
