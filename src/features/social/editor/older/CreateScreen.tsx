/*
 * Lets a post be written, or an existing one changed when the route carries an `id`, with up to
 * three attachments. Photos and films go into the shared attachment list as they are picked, and
 * nothing is compressed at that point. On submit `usePostForm` saves the text first, then calls
 * `prepareFilm`, then uploads, while an overlay covers the form.
 */
import { StyleSheet, View } from 'react-native';
import { askToRemove } from '@/components/alerts/askToRemove';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Loading } from '@/components/Loading';
import { Text } from '@/components/Text';
import { manageErrors } from '@/core/errors/manageErrors';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { films } from '@/platform/films';
import { showAlert } from '@/platform/showAlert';
import type { PostRecord } from '../../records';
import { newItem, type Attachments, type PostMediaItem } from '../attachments';
import { isTooLong, MOST_PHOTOS, MOST_SECONDS, validateMedia } from '../mediaPipeline';
import { EditedPost, PostForm } from '../PostForm';
import { usePostForm } from '../usePostForm';

/**
 * The first editor of posts. No button leads here any more. It cuts a film that is too long instead of
 * refusing it, and makes it smaller only when the post is sent.
 */
export default function CreateScreen() {
  const key = useRouteParams('SocialCreate')?.id;
  if (!key) return <Editor />;
  return (
    <EditedPost postKey={key} onFailure={manageErrors}>
      {(post) => <Editor post={post} />}
    </EditedPost>
  );
}

function Editor({ post: edited }: { post?: PostRecord }) {
  const close = useCloseScreen();
  // `prepareFilm` runs after the service has taken the text, so a film that can't be prepared
  // fails the submit with the post already begun; the next press goes on with that post.
  const post = usePostForm({ edited, prepareMedia: prepareFilm, onSaved: close });
  const { form, attachments } = post;

  const add = (item: Omit<PostMediaItem, 'key'>) => {
    // The list is read from the store at the moment of the press, so several picks in a row are
    // counted correctly even before a new render.
    if (attachments.all().length >= MOST_PHOTOS) {
      return showAlert(
        'Dodano maksymalną liczbę zdjęć',
        'Możesz dodać maksymalnie 3 zdjęcia lub 1 film. Usuń obecne załączniki aby dodać nowe.',
      );
    }
    // The newest stands first, and uploads go in the same order.
    attachments.set([newItem(item), ...attachments.all()]);
  };

  const remove = async ({ key, id }: PostMediaItem) => {
    const question = 'Czy na pewno chcesz usunąć ten załącznik?';
    // Only an attachment with an `id` is on the service, where removing it takes effect at once,
    // even if the post isn't saved; hence the question. A new one goes without asking.
    if (id && !(await askToRemove(question, { yes: 'Tak, usuwam' }))) return;
    await post.removeItem(key).catch(manageErrors);
  };

  // A photo starts as "done" because it needs no preparing, though it still has to be uploaded as
  // long as it has no `id`. A film starts as "raw", which is what `prepareFilm` looks for. The
  // overlay's `onClose` does nothing, so it stays until `form.submitting` is false.
  return (
    <PostForm
      post={post}
      submit={form.submit}
      onPhoto={({ uri, type: mime }) => add({ kind: 'image', uri, mime, status: 'done' })}
      onFilm={({ uri, type: mime, duration, width }) =>
        add({ kind: 'video', uri, mime, duration, width, status: 'raw' })
      }
      onRemove={remove}
      marksUploaded
    >
      <FullScreenModal
        isOpen={form.submitting}
        onClose={() => undefined}
        label="Trwa wysyłanie..."
        backgroundColor="#00000080"
      >
        <View style={styles.middle}>
          <View style={styles.box}>
            <Loading color="#fff" />
            <Text style={styles.boxText}>Trwa wysyłanie...</Text>
          </View>
        </View>
      </FullScreenModal>
    </PostForm>
  );
}

/** Of a film that is too long the beginning is sent. */
async function prepareFilm(attachments: Attachments): Promise<void> {
  const film = attachments.all().find(({ status }) => status === 'raw');
  // Part seconds don't count: 60.9 is left whole, 61 is cut. A film of unknown length counts as 0
  // and isn't cut.
  if (film && isTooLong(film.duration ?? 0)) {
    // The cut has to come before `validateMedia`, which compresses whatever film is still "raw".
    await films.cut(film.uri, MOST_SECONDS);
    // If compressing fails the film stays "raw" and is found again at the next press; with 60
    // noted here it isn't cut a second time.
    attachments.change(film.key, { duration: MOST_SECONDS });
  }
  await validateMedia(attachments);
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { gap: 12, height: 130, padding: 24, borderRadius: 16, backgroundColor: '#000' },
  boxText: { fontSize: 16, color: '#fff' },
});
