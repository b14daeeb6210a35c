import { useState } from 'react';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { HeaderBtnRemove } from '@/components/header/HeaderBtnRemove';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';

type Options = {
  title: string;
  question: string;
  remove: () => Promise<unknown>;
  /** What is said once it is gone. */
  removed: string;
};

/**
 * The header of a form that edits: another title, and the way to remove the item. While that is being
 * removed the form can't be saved.
 */
export function useEditHeader(
  isEditing: boolean,
  { title, question, remove, removed }: Options,
): { isRemoving: boolean } {
  const close = useCloseScreen();
  const [isRemoving, setRemoving] = useState(false);
  const removeAndClose = async () => {
    setRemoving(true);
    await remove().finally(() => setRemoving(false));
    notifySuccess(removed);
    close();
  };
  const options = {
    title,
    headerRight: () => <HeaderBtnRemove question={question} handlePress={removeAndClose} />,
  };
  useHeader(isEditing ? options : undefined);
  return { isRemoving };
}
