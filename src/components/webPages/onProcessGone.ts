import { AppState } from 'react-native';
import { isAppInFront } from '@/platform/isAppInFront';

/**
 * Phones draw web pages in a process of their own, and end it when memory runs short, above all while the
 * app is in the background. What is left is an empty view, which never draws anything again: `begin`
 * makes a new one, once somebody can see it.
 */
export const onProcessGone = (begin: () => void) => ({
  onRenderProcessGone: () => onceInFront(begin), // Android
  onContentProcessDidTerminate: () => onceInFront(begin), // iOS
});

function onceInFront(action: () => void): void {
  if (isAppInFront()) return action();
  const listener = AppState.addEventListener('change', () => {
    if (!isAppInFront()) return;
    listener.remove();
    action();
  });
}
