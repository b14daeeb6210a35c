import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

const WAIT_MS = 300;

/**
 * Opens a post or a profile a moment after the press, and a further press begins the wait anew: a double
 * tap opens one screen, and it may still mean a like.
 */
export function usePendingOpening(): (open: () => void) => void {
  const navigation = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (open) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // Something else may have been opened meanwhile.
      if (navigation.isFocused()) open();
    }, WAIT_MS);
  };
}
