import { permissions, type PermissionState } from '@/platform/permissions';
import * as alerts from '@/platform/showAlert';
import { cameraPermissions } from './cameraPermissions';
import { photoLibraryPermissions } from './photoLibraryPermissions.ios';

const gates = { camera: cameraPermissions, photoLibrary: photoLibraryPermissions };

type Case = [keyof typeof gates, PermissionState, PermissionState | null, 'goes on' | 'refuses'];

test.each<Case>([
  ['camera', 'granted', null, 'goes on'],
  ['camera', 'denied', 'granted', 'goes on'],
  ['camera', 'denied', 'denied', 'goes on'],
  ['camera', 'denied', 'blocked', 'refuses'],
  ['camera', 'blocked', null, 'refuses'],
  ['camera', 'limited', null, 'refuses'],
  ['camera', 'unavailable', null, 'refuses'],
  ['photoLibrary', 'granted', null, 'goes on'],
  ['photoLibrary', 'limited', null, 'goes on'],
  ['photoLibrary', 'unavailable', null, 'goes on'],
  ['photoLibrary', 'denied', 'denied', 'goes on'],
  ['photoLibrary', 'denied', 'blocked', 'refuses'],
  ['photoLibrary', 'blocked', null, 'refuses'],
])('%s %s, answer %s: %s', async (kind, state, answer, outcome) => {
  const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation();
  const openSettings = jest.spyOn(permissions, 'openSettings').mockResolvedValue();
  jest.spyOn(permissions, 'check').mockResolvedValue(state);
  const request = jest.spyOn(permissions, 'request').mockResolvedValue(answer ?? 'blocked');
  showAlert.mockClear();
  request.mockClear();

  const result = await gates[kind]().then(
    () => 'goes on',
    (reason) => (reason === undefined ? 'refuses' : reason),
  );
  expect(result).toBe(outcome);
  expect(request).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(showAlert).toHaveBeenCalledTimes(outcome === 'refuses' ? 1 : 0);

  if (outcome === 'refuses') {
    const [title, , buttons] = showAlert.mock.lastCall!;
    expect(title).toBe('Brak uprawnień');
    buttons!.find(({ text }) => text === 'Ustawienia')!.onPress!();
    expect(openSettings).toHaveBeenCalled();
  }
});

test.each(Object.entries(gates))('%s: a failing service refuses in silence', async (_, gate) => {
  const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation();
  showAlert.mockClear();
  jest.spyOn(permissions, 'check').mockRejectedValue(new Error('brak usługi'));
  await expect(gate()).rejects.toBeUndefined();
  expect(showAlert).not.toHaveBeenCalled();
});
