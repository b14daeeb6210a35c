import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Loading } from '@/components/Loading';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded } from '@/core/loading/useLoaded';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PostRecord } from '../records';
import { createPostAPI, getPostAPI, publishPostAPI } from '../requests';
import { setUpdated } from '../store';
import { newItem, useAttachments } from './attachments';
import { Description, MOST_LETTERS } from './Description';
import { MediaPanel } from './MediaPanel';
import {
  addVideo,
  discardMedia,
  MOST_PHOTOS,
  removeMedia,
  showError,
  uploadMedia,
  validateMedia,
} from './mediaPipeline';
import { MediaPreview } from './MediaPreview';

/** Writes a post with a text, photos or a film, or changes one. */
export default function CreateScreen() {
  const key = useRouteParams('v23SocialCreate')?.id;
  return key ? <LoadedEditor editedKey={key} /> : <Editor />;
}

function LoadedEditor({ editedKey }: { editedKey: string }) {
  const close = useCloseScreen();
  const { data } = useLoaded(
    async () => {
      const { post } = await getPostAPI(editedKey);
      if (!post) throw new Error('An answer without its post');
      return post;
    },
    {
      onFailure: (failure) => {
        if (checkAuthError(failure)) return;
        showError('Błąd wczytywania posta do edycji', 3000);
        close();
      },
    },
  );
  return data ? <Editor editedKey={editedKey} post={data} /> : <Loading />;
}

function Editor({ editedKey, post }: { editedKey?: string; post?: PostRecord }) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const [description, setDescription] = useState(post?.post_text ?? '');
  const [items, attachments] = useAttachments(post?.media);
  const [opened, setOpened] = useState<string | null>(null);
  // Once begun, a post is gone on with, whatever fails: a second one would appear beside it.
  const postKey = useRef(editedKey);
  const isSending = useRef(false);
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      if (!isSending.current) discardMedia(attachments);
    };
  }, [attachments]);

  const send = async () => {
    const isBegun = Boolean(postKey.current);
    const answer = await createPostAPI({
      post_public_key: postKey.current ?? null,
      text: description,
    });
    postKey.current = answer.post?.post_public_key ?? postKey.current;
    if (!postKey.current) throw new Error('An answer without the new post');

    await validateMedia(attachments);
    await uploadMedia(attachments, postKey.current);
    if (editedKey) dispatch(setUpdated([{ id: editedKey, data: await readEdited(editedKey) }]));
    else await publishPostAPI(postKey.current);
    // Whoever went back meanwhile looks at the feed already.
    if (isLeft.current && !editedKey) {
      dispatch(setUpdated([{ id: postKey.current, data: {}, isNew: true }]));
    }
    close();
    BaseNotify({
      title: isBegun ? 'Post zaktualizowany' : 'Post utworzony',
      duration: 3000,
      componentProps: { type: 'success' },
    });
  };

  /** What the lists are to show; the text alone when the post can't be read again. */
  const readEdited = (key: string): Promise<Partial<PostRecord>> =>
    getPostAPI(key).then(
      (answer) => answer.post ?? { post_text: description },
      () => ({ post_text: description }),
    );

  const submit = async () => {
    const mistake = findMistake(description, items.length);
    if (mistake) return showError(INVALID, 3000, mistake);
    isSending.current = true;
    try {
      await send();
    } catch (failure) {
      if (!checkAuthError(failure)) showError(INVALID, 3000, explain(failure));
    } finally {
      isSending.current = false;
      if (isLeft.current) discardMedia(attachments);
    }
  };
  useHeader({
    headerRight: () => <HeaderBtn label="Opublikuj" handlePress={submit} />,
  });

  return (
    <View style={styles.screen}>
      <AboveKeyboard>
        <Description value={description} onChange={setDescription} />
        <MediaPanel
          items={items}
          onPhoto={({ uri, type: mime }) => {
            const photo = newItem({ kind: 'image', uri, mime, status: 'done' });
            if (attachments.all().length < MOST_PHOTOS) {
              attachments.set([...attachments.all(), photo]);
            }
          }}
          onFilm={(film) => addVideo(attachments, film)}
          onRemove={({ key }) =>
            removeMedia(attachments, key).catch((failure) => {
              if (checkAuthError(failure)) return;
              showError('Wystąpił błąd podczas usuwania załącznika', 1500);
            })
          }
          onOpen={setOpened}
        />
      </AboveKeyboard>
      <View style={[styles.bottom, { height: bottom }]} />
      <MediaPreview items={items} opened={opened} onClose={() => setOpened(null)} />
    </View>
  );
}

const INVALID = 'Formularz zawiera błędy';

function findMistake(description: string, attached: number): string | undefined {
  if (description.length > MOST_LETTERS) return 'Maksymalna długość wpisu to 8192 znaki.';
  if (!description && attached === 0) return 'Post musi zawierać minimum opis lub film/zdjęcie';
  return undefined;
}

/** The service's own words, or those of the step that failed. */
function explain(failure: unknown): string {
  if (failure === 'Błąd przetwarzania mediów.' || failure === 'Błąd dodawania mediów.') {
    return failure;
  }
  const error = (failure as ApiErrorBody | undefined)?.error;
  if (Array.isArray(error)) return error.join('\n');
  return typeof error === 'string' && error ? error : 'Błąd połączenia';
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f6f7f9' : theme.bg },
  bottom: { backgroundColor: theme.bgLight },
}));
