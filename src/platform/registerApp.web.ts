import './codeLoading/importCode'; // first: it prepares the page for code that comes later
import './interactions.web';
import './spaceBar.web';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

export function registerApp(Root: ComponentType): void {
  AppRegistry.registerComponent('tervanta', () => Root);
  AppRegistry.runApplication('tervanta', { rootTag: document.getElementById('root') });
}
