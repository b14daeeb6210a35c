/*
 * Lists the articles that one member likes, fetched page by page, with each row opening its
 * article in a modal. The rows come from the service alone. On the user's own profile the
 * favourites in the store are watched as well, but only as a signal: when they change, the list is
 * loaded again. Loading, failure and a list that is truly empty each get their own view in place
 * of the rows.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { EmptyNote } from '@/components/EmptyNote';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { FoldingList } from '@/components/tabs/FoldingList';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { usePages } from '@/core/loading/usePages';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import type { ArticleSummary } from '@/features/articles/records';
import { getFavorites } from '@/features/articles/selectors';
import { getFavoriteArticlesAPI } from '../requests';

type Props = { id: string; isOwn: boolean };

/** The articles that a member has marked with a heart. */
export function ContentArticles({ id, isOwn }: Props) {
  const styles = useStyles();
  // The id says whose pages these are, and goes into both the request and the `of` option.
  // `isKnown` tells an empty answer from one that hasn't come.
  const { items, status, isKnown, loadMore, refresh, reload } = usePages(
    (page) => getFavoriteArticlesAPI(id, page),
    { of: id, onFailure: checkAuthError },
  );
  // Joined to a string, for instance "3,7", the favourites compare by content, where a new array
  // would differ from the last one each time. For somebody else's profile the value stays false,
  // so the user's own hearts don't reload it.
  const marked = useAppSelector((state) => isOwn && getFavorites(state).join());
  useReloadOnChange(marked, reload);
  // With no rows the order of the checks matters: a known list shows the note, an unknown one
  // shows the error with its retry after a failure, and the spinner otherwise.
  return (
    <FoldingList
      data={items}
      keyExtractor={(article) => String(article.id)}
      renderItem={({ item }) => <Article data={item} />}
      refreshing={status === 'refreshing'}
      onRefresh={refresh}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      ListEmptyComponent={
        isKnown ? (
          <EmptyNote
            title="Brak artykułów"
            subtitle={'Użytkownik nie oznaczył jeszcze żadnego \nartykułu jako ulubiony'}
          />
        ) : (
          <View style={styles.waiting}>
            {status === 'error' ? <LoadingError handleAction={reload} /> : <Loading />}
          </View>
        )
      }
      ListFooterComponent={status === 'loadingMore' ? <Loading /> : null}
    />
  );
}

/**
 * The memo spares rows whose record is the same object when the list draws itself again, as after
 * a further page.
 */
const Article = memo(function Article({ data: { id, title, image } }: { data: ArticleSummary }) {
  const styles = useStyles();
  return (
    <PressableOpacity
      onPress={() => navigate('ArticleModal', { id, title })}
      style={styles.article}
    >
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <Picture uri={image} style={styles.picture} />
    </PressableOpacity>
  );
});

/**
 * The picture's height follows from its width: in a row 400 wide, 368 remain inside the padding,
 * so it gets 92 by 73.6 and the title the other 260 after the gap.
 */
const useStyles = makeStyles((theme) => ({
  waiting: { height: 240 },
  article: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  title: { flex: 1, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  picture: {
    width: '25%',
    aspectRatio: 1.25,
    borderRadius: 8,
    backgroundColor: theme.skeletonBg,
  },
}));
