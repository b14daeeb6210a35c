import { useFocusEffect } from '@react-navigation/native';
import { backButton } from '@/platform/backButton';

/**
 * While the screen is in front, Android's back button and the browser's run `handle`. Unless it
 * returns true they go on to close the screen.
 */
export function useBackButton(handle: () => boolean): void {
  useFocusEffect(() => backButton.onPress(handle));
}
