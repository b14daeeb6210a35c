import { useEffect, useRef, useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import { RequestInAppReview } from './requestInAppReview';

/**
 * For the content of a modal: `save` runs the change that the user chose there, then closes the
 * modal and asks for a review in the store. A failure leaves it open.
 *
 * The user may close the modal meanwhile and open it, or another one, for something else. The
 * content is gone then, so that one is left alone; a failure is shown all the same.
 */
export function useSaving(onClose: () => void) {
  const [isSaving, setIsSaving] = useState(false);
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function save(change: () => Promise<void>): Promise<void> {
    if (isSaving) return;
    setIsSaving(true);
    try {
      await change();
    } catch (error) {
      setIsSaving(false);
      manageErrors(error);
      return;
    }
    setIsSaving(false);
    if (isOpen.current) onClose();
    void RequestInAppReview();
  }

  return { isSaving, save };
}
