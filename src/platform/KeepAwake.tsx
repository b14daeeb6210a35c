import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on while it is mounted; with several mounted, until the last one is gone. */
export function KeepAwake() {
  // Each use asks under a name of its own, and the phone counts the names.
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return null;
}
