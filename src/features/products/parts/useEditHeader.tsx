import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { HeaderBtnRemove } from '@/components/header/HeaderBtnRemove';

type Options = {
  /** Set while an existing item is edited. */
  title?: string;
  remove: () => Promise<void>;
};

/** The header of a form that edits: another title, and the way to remove the item. */
export function useEditHeader({ title, remove }: Options): void {
  const navigation = useNavigation();
  const onRemove = useEffectEvent(remove);
  useLayoutEffect(() => {
    if (title === undefined) return;
    navigation.setOptions({
      title,
      headerRight: () => <HeaderBtnRemove handlePress={() => onRemove()} />,
    });
  }, [navigation, title]);
}
