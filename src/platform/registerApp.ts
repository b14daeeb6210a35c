import 'expo'; // installs what Expo's modules need before the first of them loads
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The native projects start the component of this name. */
export const registerApp = (Root: ComponentType) =>
  AppRegistry.registerComponent('tervanta', () => Root);
