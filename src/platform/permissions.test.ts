/*
 * Compares the iOS permissions in the app's build settings with those that `permissionNames` can
 * ask for.
 */
import config from '../../app.config';
import { permissionNames } from './permissions';

test('iPhones are built to answer for every permission that is asked about', () => {
  const [, options] = config.plugins!.find(([name]) => name === 'react-native-permissions')!;
  const handlers = (options as { iosPermissions: string[] }).iosPermissions;
  const names = Object.values(permissionNames).map(({ ios }) => ios.replace('ios.permission.', ''));
  // `PhotoLibrary` would turn into `PHOTO_LIBRARY` here; further handlers in the settings are
  // allowed.
  expect(handlers.map((handler) => handler.replace(/\B(?=[A-Z])/g, '_').toUpperCase())).toEqual(
    expect.arrayContaining([...names, 'NOTIFICATIONS']),
  );
});
