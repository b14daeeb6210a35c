import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { use, useEffect, useRef, useState, type ReactElement } from 'react';
import { View, type FlatList, type ViewToken } from 'react-native';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { PillButton } from '@/components/PillButton';
import { RefreshableList } from '@/components/RefreshableList';
import { FoldingList } from '@/components/tabs/FoldingList';
import { FoldingPlace } from '@/components/tabs/foldingPage';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { newPostsLabel } from '../parts/words';
import type { PostRecord } from '../records';
import type { FeedType } from '../requests';
import { Post } from './Post';
import { PostPlaceholder } from './PostPlaceholder';
import { usePosts } from './usePosts';
import { createViewablePosts, ViewablePosts } from './viewablePosts';

type Props = {
  type?: FeedType;
  /** Whose posts; without it the whole community's. */
  profile?: string;
  /** Stands in place of a list that is empty. */
  empty?: ReactElement;
};

/** The posts of a feed or, as a tab under a profile's header, of one member. */
export function Posts({ type = 'feed', profile, empty }: Props) {
  const styles = useStyles();
  const isFolding = use(FoldingPlace) !== null;
  const list = useRef<FlatList<PostRecord>>(null);
  const toTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  const posts = usePosts(type, profile, toTop);
  const { items, status, page, hasMore, isChanging, newPosts } = posts;

  useScrollToTop(list);
  const lastType = useRef(type);
  useEffect(() => {
    if (lastType.current !== type) toTop();
    lastType.current = type;
  }, [type]);

  const navigation = useNavigation();
  const [viewable] = useState(createViewablePosts);
  const [tellViewable] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    // A browser reports no post in sight while another screen covers them. The film plays on afterwards.
    const isCovered = viewableItems.length === 0 && !navigation.isFocused();
    if (!isCovered) viewable.set(viewableItems.map(({ key }) => key));
  });
  const [isAway, setIsAway] = useState(false);
  const follow = (y: number) => {
    if (y >= PILL_FROM !== isAway) setIsAway(!isAway);
    if (y <= READ_FROM && newPosts > 0) posts.resetNewPosts();
  };

  const List = isFolding ? FoldingList : RefreshableList;
  return (
    <ViewablePosts value={viewable}>
      <View style={[styles.place, isChanging && styles.changing]}>
        <List
          ref={list}
          data={items}
          keyExtractor={(post) => post.post_public_key}
          renderItem={({ item }) => <Post data={item} />}
          refreshing={status === 'refreshing'}
          onRefresh={posts.refresh}
          onEndReached={posts.loadMore}
          onEndReachedThreshold={0.2}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
          scrollEventThrottle={16}
          initialNumToRender={5}
          // The list draws itself anew for each batch; more at once would hold up a slow phone's scrolling.
          maxToRenderPerBatch={3}
          updateCellsBatchingPeriod={16}
          windowSize={7}
          viewabilityConfig={IN_SIGHT}
          onViewableItemsChanged={tellViewable}
          maintainVisibleContentPosition={KEEP_PLACE}
          ListEmptyComponent={
            posts.isKnown ? (
              empty
            ) : status === 'error' ? (
              <View style={styles.failure}>
                <LoadingError handleAction={posts.reload} />
              </View>
            ) : (
              <View>
                <PostPlaceholder />
                <PostPlaceholder />
              </View>
            )
          }
          ListFooterComponent={
            items.length === 0 ? null : (
              <View style={styles.footer}>
                {status === 'loadingMore' ? (
                  <Loading />
                ) : !hasMore && page > 1 ? (
                  <TextSemiBold style={styles.end}>To już wszystkie wpisy :(</TextSemiBold>
                ) : null}
              </View>
            )
          }
        />
        {newPosts > 0 && isAway && <NewPosts count={newPosts} onPress={toTop} />}
        {isChanging && <Loading absolute />}
      </View>
    </ViewablePosts>
  );
}

function NewPosts({ count, onPress }: { count: number; onPress: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.pillPlace}>
      <PillButton
        label={newPostsLabel(count)}
        icon="caret-up"
        iconSize={14}
        fontSize={14}
        height={36}
        color={theme.actionPrimary}
        onPress={onPress}
        style={styles.pill}
      />
    </View>
  );
}

/** The pill tells of new posts from this scroll offset on; whoever comes up to the other has seen them. */
const PILL_FROM = 50;
const READ_FROM = 200;
const IN_SIGHT = { itemVisiblePercentThreshold: 80 };
/** What comes on top moves nothing under the reader's eyes, but it shows to whoever is at the top. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: PILL_FROM };

const useStyles = makeStyles((theme) => ({
  place: { flex: 1 },
  changing: { opacity: 0.5, pointerEvents: 'none' },
  failure: { height: 320 },
  /** Room for the button that floats there, or it would cover those of the last post. */
  footer: { minHeight: 80, padding: 24 },
  end: { fontSize: 16, textAlign: 'center', color: theme.colorPrimary },
  pillPlace: {
    position: 'absolute',
    top: 5,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: { boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)' },
}));
