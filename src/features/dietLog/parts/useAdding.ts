import { useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { addProduct } from '../actions/changeEntry';
import type { DietLogEntryRequest } from '../records';

/** For the row of something that one press puts into the diary. */
export function useAdding(onSuccess?: () => void) {
  const dispatch = useAppDispatch();
  const [adding, setAdding] = useState(false);
  const [added, setAdded] = useState(false);

  const add = async (request: DietLogEntryRequest) => {
    setAdding(true);
    try {
      await dispatch(addProduct(request));
    } catch (failure) {
      setAdding(false);
      return manageErrors(failure);
    }
    setAdding(false);
    setAdded(true);
    onSuccess?.();
  };
  return { add, adding, added };
}
