import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { askToRemove } from '@/components/alerts/askToRemove';
import { HeaderBtnRemove } from '@/components/header/HeaderBtnRemove';
import { manageErrors } from '@/core/errors/manageErrors';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { tellSuccess } from './saving';

type Options = {
  title: string;
  question: string;
  remove: () => Promise<unknown>;
  /** What is said once it is gone. */
  removed: string;
};

/** The header of a form that edits: another title, and the way to remove the item. */
export function useEditHeader(isEditing: boolean, { title, ...options }: Options): void {
  const navigation = useNavigation();
  const close = useCloseScreen();
  const remove = useEffectEvent(async () => {
    if (!(await askToRemove(options.question))) return;
    try {
      await options.remove();
    } catch (failure) {
      return manageErrors(failure);
    }
    tellSuccess(options.removed);
    close();
  });
  useLayoutEffect(() => {
    if (!isEditing) return;
    navigation.setOptions({
      title,
      headerRight: () => <HeaderBtnRemove handlePress={() => remove()} />,
    });
  }, [navigation, isEditing, title]);
}
