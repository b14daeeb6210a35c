/*
 * Holds what post editors share: a wrapper that fetches an existing post before its editor is
 * rendered, and the form's layout with text, media panel and a publishing button in the header.
 * The wrapper hands the loaded post to a render function, and the editor made there passes its
 * `usePostForm` state on to the layout. The layout keeps no form state of its own; text,
 * attachments and the submitting flag are all read from that `post` object.
 */
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormTextArea } from '@/components/forms/FormTextArea';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Loading } from '@/components/Loading';
import { useLoaded } from '@/core/loading/useLoaded';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { makeStyles } from '@/core/theme/makeStyles';
import { OwnAvatar } from '../parts/Avatar';
import type { PostRecord } from '../records';
import { postNews } from '../posts/postChanges';
import { getPostAPI } from '../requests';
import { MediaPanel } from './MediaPanel';
import type { PostFormState } from './usePostForm';

type EditedPostProps = {
  postKey: string;
  onFailure: (failure: unknown) => void;
  children: (post: PostRecord) => ReactElement;
};

/** Loads the post that an editor is to change; without it the screen closes. */
export function EditedPost({ postKey, onFailure, children }: EditedPostProps) {
  const close = useCloseScreen();
  // On a failure the caller hears of it first, then the screen closes.
  const { data, change } = useLoaded(async () => (await getPostAPI(postKey)).post, {
    onFailure: (failure) => {
      onFailure(failure);
      close();
    },
  });
  // A pressed banner opens the post above, where it can be changed as well.
  postNews.useNews(({ id, data: news }) => {
    // News can hold just some of a post's fields, so it is laid over the loaded ones. News of
    // other posts, and null for a post that is gone, change nothing here.
    if (id === postKey && news) change((post) => ({ ...post, ...news }));
  });
  // The editor must not be rendered earlier: `usePostForm` builds its attachments from `edited`
  // once, in a `useState` initializer, and would keep an empty list if the post came later.
  return data ? children(data) : <Loading />;
}

/**
 * The three omitted props are filled in from `post` below, so a caller can't set them at odds with
 * the form; the others go through to the panel untouched.
 */
type Props = Omit<ComponentProps<typeof MediaPanel>, 'items' | 'keepPlace' | 'pending'> & {
  post: PostFormState;
  /** "Opublikuj" */
  submit: () => unknown;
  /** What opens over the form. */
  children?: ReactNode;
};

/** A post's text and its attachments. */
export function PostForm({
  post: { form, items, attachments },
  submit,
  children,
  ...panel
}: Props) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  useHeader({
    headerRight: () => (
      <HeaderBtn label="Opublikuj" handlePress={submit} pending={form.submitting} />
    ),
  });
  // `children` come last so that they are drawn over the form. The strip before them is as high as
  // the bottom inset and continues the lighter background down to the screen's edge.
  return (
    <View style={styles.screen}>
      <AboveKeyboard>
        <View style={styles.text}>
          <OwnAvatar size={36} />
          <FormTextArea
            form={form}
            name="description"
            label="Treść wpisu"
            placeholder="Co słychać u Ciebie?"
            style={styles.input}
          />
        </View>
        <MediaPanel
          {...panel}
          items={items}
          keepPlace={attachments.keepPlace}
          pending={form.submitting}
        />
      </AboveKeyboard>
      <View style={[styles.bottom, { height: bottom }]} />
      {children}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f6f7f9' : theme.bg },
  text: { flex: 1, flexDirection: 'row', gap: 10, padding: 16 },
  input: {
    flex: 1,
    paddingTop: 8,
    paddingBottom: 0,
    fontSize: 17,
    lineHeight: 23,
  },
  bottom: { backgroundColor: theme.bgLight },
}));
