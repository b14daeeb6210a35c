/*
 * Opens the post editor, empty or filled with the post whose key is in the route. Editor joins the
 * form state of usePostForm to PostForm and decides what becomes of each photo, film, removal and
 * submit. A submit is first checked here; after that the outcome comes back through onSaved or
 * onFailure, which close the screen or show a message.
 */
import { useState } from 'react';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { PostRecord } from '../records';
import { newItem } from './attachments';
import { addVideo, MEDIA_FAILURE, MOST_PHOTOS, showError, validateMedia } from './mediaPipeline';
import { MediaPreview } from './MediaPreview';
import { MOST_LETTERS } from '@/components/forms/FormTextArea';
import { EditedPost, PostForm } from './PostForm';
import { usePostForm } from './usePostForm';

/** Writes a post with a text, photos or a film, or changes one. */
export default function CreateScreen() {
  // Without a key there is nothing to load, and Editor starts with no post. With one, EditedPost
  // hands the post to Editor once it has it.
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

function Editor({ post: edited }: { post?: PostRecord }) {
  const close = useCloseScreen();
  const post = usePostForm({
    edited,
    prepareMedia: validateMedia,
    // The flag chooses the message: "zaktualizowany" for a post that had been begun, "utworzony"
    // for a new one.
    onSaved: (wasBegun) => {
      close();
      notifySuccess(wasBegun ? 'Post zaktualizowany' : 'Post utworzony', 3000);
    },
    // A call without a failure shows nothing, and neither does one that checkAuthError answers
    // for.
    onFailure: (failure) => {
      if (failure && !checkAuthError(failure)) showError(INVALID, 3000, explain(failure));
    },
  });
  const { form, items, attachments } = post;
  const [opened, setOpened] = useState<string | null>(null);

  const submit = () => {
    // The description is read from the form at the moment of the press. A mistake ends the submit
    // here, before the form starts any work.
    const mistake = findMistake(form.getValues().description, items.length);
    return mistake ? showError(INVALID, 3000, mistake) : form.submit();
  };

  return (
    <PostForm
      post={post}
      submit={submit}
      onPhoto={({ uri, type: mime }) => {
        const photo = newItem({ kind: 'image', uri, mime, status: 'done' });
        // The count is taken when the photo arrives, not when the picker was opened, so a photo
        // that finds the places filled is dropped.
        if (attachments.all().length < MOST_PHOTOS) {
          attachments.set([...attachments.all(), photo]);
        }
      }}
      onFilm={(film) => addVideo(attachments, film)}
      onRemove={({ key }) =>
        post.removeItem(key).catch((failure) => {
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

/**
 * A text of exactly MOST_LETTERS passes. One attachment is enough for an empty text to pass too.
 */
function findMistake(description: string, attached: number): string | undefined {
  if (description.length > MOST_LETTERS) return 'Maksymalna długość wpisu to 8192 znaki.';
  if (!description && attached === 0) return 'Post musi zawierać minimum opis lub film/zdjęcie';
  return undefined;
}

/** The service's own words, or those of the step that failed. */
function explain(failure: unknown): string {
  // These failures are plain strings with no "error" field, so without this step they would end as
  // "Błąd połączenia".
  if (failure === 'Błąd przetwarzania mediów.' || failure === MEDIA_FAILURE) {
    return failure;
  }
  const error = (failure as ApiErrorBody | undefined)?.error;
  // Several messages get a line each: ['A', 'B'] becomes "A" above "B". A missing or empty error
  // falls to the message about the connection.
  if (Array.isArray(error)) return error.join('\n');
  return typeof error === 'string' && error ? error : 'Błąd połączenia';
}
