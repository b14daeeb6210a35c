import { useEffect, useRef, useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import type { DietLogEntryRequest } from '../records';
import { useAddProduct } from '../useAddProduct';

/**
 * For the row of something that one press puts into the diary. `onSuccess` hears of it only while the
 * row is there: whoever has moved on isn't fetched back.
 */
export function useAdding(onSuccess?: () => void) {
  const addProduct = useAddProduct();
  const [adding, setAdding] = useState(false);
  const [added, setAdded] = useState(false);

  const isThere = useRef(false);
  const running = useRef(false); // two presses can come before the button is drawn as busy
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  const add = async (request: DietLogEntryRequest) => {
    if (running.current) return;
    running.current = true;
    setAdding(true);
    try {
      await addProduct(request);
      setAdded(true);
      if (isThere.current) onSuccess?.();
    } catch (failure) {
      manageErrors(failure);
    } finally {
      running.current = false;
      setAdding(false);
    }
  };
  return { add, adding, added };
}
