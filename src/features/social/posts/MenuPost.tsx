/*
 * Builds the menu of a post from the rights that came with it. Sharing and editing are left to the
 * caller, while removing and reporting start here, and exactly one of these two is in the menu.
 */
import { push } from '@/core/navigation/navigate';
import { MenuButton } from '../parts/MenuButton';
import type { PostRecord } from '../records';
import { deletePost } from './postChanges';

type Props = {
  post: PostRecord;
  share: () => unknown;
  edit: () => void;
};

/** What can be done with a post; only who may remove it isn't asked to report it. */
export function MenuPost({ post, share, edit }: Props) {
  const { post_public_key: key, can } = post;
  // Without the right to edit, the entry is false and not left out, so the array keeps three
  // places.
  return (
    <MenuButton
      label="Opcje wpisu"
      items={[
        { label: 'Prześlij dalej', icon: 'share-social', onPress: share },
        can.edit && { label: 'Edytuj wpis', icon: 'create', onPress: edit },
        can.remove
          ? {
              label: 'Usuń wpis',
              icon: 'close-circle',
              removes: true,
              question: 'Czy na pewno chcesz usunąć ten wpis?',
              answers: { yes: 'Tak, kasuje!' },
              // Carries a question and the text for yes, unlike the other entries, since it
              // removes the post.
              onPress: () => deletePost(post),
            }
          : {
              label: 'Zgłoś wpis',
              icon: 'flag',
              // The report needs just the key and the kind of thing reported.
              onPress: () => push('SocialRaport', { id: key, type: 'post' }),
            },
      ]}
    />
  );
}
