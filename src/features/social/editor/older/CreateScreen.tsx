import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { askToRemove } from '@/components/alerts/askToRemove';
import { FullScreenModal } from '@/components/FullScreenModal';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Loading } from '@/components/Loading';
import { Text } from '@/components/Text';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { manageErrors } from '@/core/errors/manageErrors';
import { useLoaded } from '@/core/loading/useLoaded';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { films } from '@/platform/films';
import { showAlert } from '@/platform/showAlert';
import type { PostRecord } from '../../records';
import { createPostAPI, getPostAPI, publishPostAPI } from '../../requests';
import { newItem, useAttachments, type PostMediaItem } from '../attachments';
import { Description } from '../Description';
import { MediaPanel } from '../MediaPanel';
import {
  compressMediaVideo,
  discardMedia,
  MOST_PHOTOS,
  MOST_SECONDS,
  removeMedia,
  uploadMedia,
} from '../mediaPipeline';

/**
 * The first editor of posts. No button leads here any more. It cuts a film that is too long instead of
 * refusing it, and makes it smaller only when the post is sent.
 */
export default function CreateScreen() {
  const key = useRouteParams('SocialCreate')?.id;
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
        manageErrors(failure);
        close();
      },
    },
  );
  return data ? <Editor editedKey={editedKey} post={data} /> : <Loading />;
}

function Editor({ editedKey, post }: { editedKey?: string; post?: PostRecord }) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const close = useCloseScreen();
  const [description, setDescription] = useState(post?.post_text ?? '');
  const [items, attachments] = useAttachments(post?.media);
  const postKey = useRef(editedKey);
  useEffect(() => () => discardMedia(attachments), [attachments]);

  const add = (item: Omit<PostMediaItem, 'key'>) => {
    if (attachments.all().length >= MOST_PHOTOS) {
      return showAlert(
        'Dodano maksymalną liczbę zdjęć',
        'Możesz dodać maksymalnie 3 zdjęcia lub 1 film. Usuń obecne załączniki aby dodać nowe.',
      );
    }
    attachments.set([newItem(item), ...attachments.all()]);
  };

  const remove = async ({ key, id }: PostMediaItem) => {
    const question = 'Czy na pewno chcesz usunąć ten załącznik?';
    if (id && !(await askToRemove(question, { yes: 'Tak, usuwam' }))) return;
    await removeMedia(attachments, key).catch(manageErrors);
  };

  const prepareFilm = async ({ key, uri, duration = 0 }: PostMediaItem) => {
    if (duration > MOST_SECONDS) {
      const beginning = await films.cut(uri, MOST_SECONDS);
      attachments.change(key, {
        uri: beginning,
        duration: MOST_SECONDS,
        isCopy: beginning !== uri,
      });
    }
    await compressMediaVideo(attachments, key);
  };

  const send = async () => {
    const answer = await createPostAPI({
      post_public_key: postKey.current ?? null,
      text: description,
    });
    postKey.current = answer.post?.post_public_key ?? postKey.current;
    if (!postKey.current) throw new Error('An answer without the new post');
    const film = attachments.all().find(({ status }) => status === 'raw');
    if (film) await prepareFilm(film);
    await uploadMedia(attachments, postKey.current);
    if (!editedKey) await publishPostAPI(postKey.current);
  };
  const { press: submit, pending: isSending } = useOnePressAtATime(async () => {
    await send();
    close();
  });
  useHeader({
    headerRight: () => <HeaderBtn label="Opublikuj" pending={isSending} handlePress={submit} />,
  });

  return (
    <View style={styles.screen}>
      <AboveKeyboard>
        <Description value={description} onChange={setDescription} editable={!isSending} />
        <MediaPanel
          items={items}
          onPhoto={({ uri, type: mime }) => add({ kind: 'image', uri, mime, status: 'done' })}
          onFilm={({ uri, type: mime, duration, width }) =>
            add({ kind: 'video', uri, mime, duration, width, status: 'raw' })
          }
          onRemove={remove}
          marksUploaded
          pending={isSending}
        />
      </AboveKeyboard>
      <View style={[styles.bottom, { height: bottom }]} />
      <FullScreenModal
        isOpen={isSending}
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
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f6f7f9' : theme.bg },
  bottom: { backgroundColor: theme.bgLight },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { gap: 12, height: 130, padding: 24, borderRadius: 16, backgroundColor: '#000' },
  boxText: { fontSize: 16, color: '#fff' },
}));
