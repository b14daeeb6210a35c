import { useState } from 'react';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { PostRecord } from '../records';
import { newItem } from './attachments';
import { addVideo, MOST_PHOTOS, showError, validateMedia } from './mediaPipeline';
import { MediaPreview } from './MediaPreview';
import { EditedPost, MOST_LETTERS, PostForm } from './PostForm';
import { usePostDraft } from './usePostDraft';

/** Writes a post with a text, photos or a film, or changes one. */
export default function CreateScreen() {
  const key = useRouteParams('v23SocialCreate')?.id;
  if (!key) return <Editor />;
  const tellFailure = (failure: unknown) => {
    if (!checkAuthError(failure)) showError('Błąd wczytywania posta do edycji', 3000);
  };
  return (
    <EditedPost postKey={key} onFailure={tellFailure}>
      {(post) => <Editor post={post} />}
    </EditedPost>
  );
}

function Editor({ post }: { post?: PostRecord }) {
  const close = useCloseScreen();
  const draft = usePostDraft(post);
  const { items, attachments } = draft;
  const [opened, setOpened] = useState<string | null>(null);

  const submit = async () => {
    const mistake = findMistake(draft.description, items.length);
    if (mistake) return showError(INVALID, 3000, mistake);
    const isBegun = draft.isBegun();
    try {
      await draft.save(() => validateMedia(attachments));
    } catch (failure) {
      if (failure && !checkAuthError(failure)) showError(INVALID, 3000, explain(failure));
      return;
    }
    close();
    notifySuccess(isBegun ? 'Post zaktualizowany' : 'Post utworzony', 3000);
  };

  return (
    <PostForm
      draft={draft}
      submit={submit}
      onPhoto={({ uri, type: mime }) => {
        const photo = newItem({ kind: 'image', uri, mime, status: 'done' });
        if (attachments.all().length < MOST_PHOTOS) {
          attachments.set([...attachments.all(), photo]);
        }
      }}
      onFilm={(film) => addVideo(attachments, film)}
      onRemove={({ key }) =>
        draft.removeItem(key).catch((failure) => {
          if (checkAuthError(failure)) return;
          showError('Wystąpił błąd podczas usuwania załącznika', 1500);
        })
      }
      onOpen={setOpened}
    >
      <MediaPreview items={items} opened={opened} onClose={() => setOpened(null)} />
    </PostForm>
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
