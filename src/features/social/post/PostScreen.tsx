/*
 * Shows one post as the head of a list of its comments, above a form that can add a comment or
 * edit one. The screen owns the chosen comment: the rows set it, the form receives it, and an
 * effect scrolls the list to it after the keyboard has had its time. The data and the calls that
 * change it come from usePost, which is also handed the function to run when the post is gone.
 * Until there is data, an error with a retry or a placeholder fills the screen.
 */
import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import { View, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { RefreshableList } from '@/components/RefreshableList';
import { Text } from '@/components/Text';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { Post } from '../posts/Post';
import { PostPlaceholder } from '../posts/PostPlaceholder';
import type { CommentRecord } from '../records';
import { Comment, type CommentActions, type Selected } from './Comment';
import { CommentForm } from './CommentForm';
import { usePost, type PostData } from './usePost';

const HEADER = { title: 'Wpis' };

/** One post with its comments, and the form for the next. */
export default function PostScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { id } = useRouteParams('SocialPost');
  const post = usePost(id, useCloseScreen());
  const [selected, setSelected] = useState<Selected>();
  const list = useRef<FlatList<CommentRecord>>(null);
  useHeader(HEADER);

  // The search goes by object identity, not by key. With nothing chosen, no data yet, or an object
  // the list no longer holds, the index is -1 and no scrolling follows.
  const index = selected ? (post.data?.comments.indexOf(selected.comment) ?? -1) : -1;
  // Reads the index as it is when the timer fires. Were it a dependency of the effect below, a
  // comment arriving meanwhile would start the wait again. A viewPosition of 1 puts the row at the
  // lower edge, just above the form.
  const showSelected = useEffectEvent(() => {
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 1, animated: true });
  });
  useEffect(() => {
    if (!selected) return;
    const timer = setTimeout(() => showSelected(), KEYBOARD_MS);
    // Choosing another comment within the wait, or leaving the screen, cancels the scroll that was
    // due.
    return () => clearTimeout(timer);
  }, [selected]);

  // The error is shown only while there is nothing to read; a failed refresh leaves the loaded
  // post in place.
  if (!post.data) {
    return (
      <View style={styles.screen}>
        {post.status === 'error' ? (
          <LoadingError handleAction={post.reload} />
        ) : (
          <PostPlaceholder />
        )}
      </View>
    );
  }
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <AboveKeyboard>
        <Comments ref={list} post={post} data={post.data} select={setSelected} />
        <CommentForm
          selected={selected}
          addComment={post.addComment}
          editComment={post.editComment}
        />
      </AboveKeyboard>
    </View>
  );
}

type CommentsProps = {
  ref: RefObject<FlatList<CommentRecord> | null>;
  post: PostData;
  data: NonNullable<PostData['data']>;
  select: CommentActions['select'];
};

function Comments({ ref, post, data, select }: CommentsProps) {
  const styles = useStyles();
  // The page number decides the last note: a post whose comments fit on page 1 ends without it,
  // and it appears once a further page was loaded and hasMore is false.
  const { comments, hasMore, page } = data;
  const actions = { select, like: post.toggleLikeComment, remove: post.deleteComment };
  // The list can't scroll by index to a row it hasn't measured. The fallback then goes to an
  // estimate: index 12 with rows of 90 on average gives an offset of 1080.
  return (
    <RefreshableList
      ref={ref}
      data={comments}
      keyExtractor={(comment) => comment.comment_public_key}
      renderItem={({ item }) => <Comment data={item} actions={actions} />}
      refreshing={post.status === 'refreshing'}
      onRefresh={post.refresh}
      onEndReached={post.loadMoreComments}
      onEndReachedThreshold={0.2}
      initialNumToRender={5}
      keyboardShouldPersistTaps="handled"
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        ref.current?.scrollToOffset({ offset: index * averageItemLength, animated: true })
      }
      ListHeaderComponent={<Post data={data.post} isAlone />}
      ListEmptyComponent={<Text style={styles.note}>Tu pojawią się komentarze</Text>}
      ListFooterComponent={
        post.status === 'loadingMore' ? (
          <View style={styles.note}>
            <Loading />
          </View>
        ) : !hasMore && page > 1 ? (
          <Text style={styles.note}>Brak starszych komentarzy</Text>
        ) : null
      }
      contentContainerStyle={styles.list}
    />
  );
}

/** The keyboard comes first and takes its room. */
const KEYBOARD_MS = 600;

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  list: { paddingBottom: 60 },
  note: { padding: 24, fontSize: 15, textAlign: 'center', color: theme.colorSecondary },
}));
