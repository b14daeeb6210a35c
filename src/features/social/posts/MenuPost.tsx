import type { Ref } from 'react';
import { askToRemove } from '@/components/alerts/askToRemove';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { MenuSheet, type MenuSheetItem } from '@/components/MenuSheet';
import { push } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { PostRecord } from '../records';
import { deletePost } from './postChanges';

type Props = {
  ref: Ref<BottomSheetHandle>;
  post: PostRecord;
  share: () => unknown;
  edit: () => void;
  onDeleted?: () => void;
};

/** What can be done with a post; only who may remove it isn't asked to report it. */
export function MenuPost({ ref, post, share, edit, onDeleted }: Props) {
  const dispatch = useAppDispatch();
  const { post_public_key: key, can } = post;

  const remove = async () => {
    const question = 'Czy na pewno chcesz usunąć ten wpis?';
    if (!(await askToRemove(question, { yes: 'Tak, kasuje!' }))) return;
    await dispatch(deletePost(key));
    onDeleted?.();
  };
  const items: (MenuSheetItem | false)[] = [
    { label: 'Prześlij dalej', icon: 'share-social', onPress: share },
    Boolean(can?.edit) && { label: 'Edytuj wpis', icon: 'create', onPress: edit },
    can?.remove
      ? { label: 'Usuń wpis', icon: 'close-circle', removes: true, onPress: remove }
      : {
          label: 'Zgłoś wpis',
          icon: 'flag',
          onPress: () => push('SocialRaport', { id: key, type: 'post' }),
        },
  ];
  return <MenuSheet ref={ref} label="Opcje wpisu" items={items.filter((item) => item !== false)} />;
}
