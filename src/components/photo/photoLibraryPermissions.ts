import { permissions } from '@/platform/permissions';
import { settingsInfo } from './settingsInfo';

/** Fulfilled when photos may be read; rejected, without a value, when they may not. */
export async function photoLibraryPermissions(): Promise<void> {
  const refuse = () => {
    settingsInfo(
      'Brak uprawnień do zdjęć w galerii. Włącz je w ustawieniach urządzenia i spróbuj jeszcze raz.',
    );
    return Promise.reject();
  };
  const noReason = () => Promise.reject();

  const state = await permissions.check('photoLibrary').catch(noReason);
  if (state === 'blocked') return refuse();
  if (state !== 'denied') return;

  const answer = await permissions.request('photoLibrary').catch(noReason);
  if (answer === 'blocked') return refuse();
}
