import { permissions } from '@/platform/permissions';
import { settingsInfo } from './settingsInfo';

/** Fulfilled when the camera may be used; rejected, without a value, when it may not. */
export async function cameraPermissions(): Promise<void> {
  const refuse = () => {
    settingsInfo(
      'Brak uprawnień do aparatu. Włącz je w ustawieniach urządzenia i spróbuj jeszcze raz.',
    );
    return Promise.reject();
  };
  const noReason = () => Promise.reject();

  const state = await permissions.check('camera').catch(noReason);
  if (state === 'granted') return;
  if (state !== 'denied') return refuse();

  const answer = await permissions.request('camera').catch(noReason);
  if (answer === 'blocked') return refuse();
}
