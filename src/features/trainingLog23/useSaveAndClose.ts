import { useRef, useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';

/**
 * Sends what a screen edits, then closes the screen. Once the service has accepted it nothing sends it
 * again, also not a tap while the screen leaves; after a failure the user may.
 */
export function useSaveAndClose(send: () => Promise<unknown>) {
  const close = useCloseScreen();
  const isSent = useRef(false); // two presses can come before the button is drawn as pending
  const [isSaving, setIsSaving] = useState(false);

  const save = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setIsSaving(true);
    try {
      await send();
      close();
    } catch (failure) {
      isSent.current = false;
      setIsSaving(false);
      manageErrors(failure);
    }
  };
  return { save, isSaving };
}
