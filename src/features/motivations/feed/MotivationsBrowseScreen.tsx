/*
 * Shows the motivators page by page, in a list that asks for more as its end comes near.
 * `usePages` supplies the items, the status and whether more pages exist, and the same feed goes
 * to `Loaded`, which stands around the list. The header's button takes its number from the store,
 * apart from the feed, and leads to the favourites.
 */
import { View } from 'react-native';
import { HeaderBtnFavorites } from '@/components/header/HeaderBtnFavorites';
import { List } from '@/components/List';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { usePages } from '@/core/loading/usePages';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getMotivationsAPI } from '../requests';
import { getFavorites } from '../selectors';
import { Motivation } from './Motivation';

/** Motivators without end, or nearly. */
export default function MotivationsBrowseScreen() {
  const styles = useStyles();
  // The store keeps ids, so this counts marks and needs no favourite's record to be loaded.
  const favorites = useAppSelector(getFavorites).length;
  // The next look at the end of the list tries again.
  const feed = usePages(getMotivationsAPI, { onFailure: checkAuthError });

  useHeader({
    headerRight: () => (
      <HeaderBtnFavorites
        label="Ulubione motywatory"
        amount={favorites}
        handlePress={() => navigate('MotivationsFavorites')}
      />
    ),
  });

  // The threshold is a share of the visible length: a list 800 high asks for the next page about
  // 160 before the end. The footer stays even when it has nothing to show, with a least height of
  // 116, of which its padding takes 80.
  return (
    <View style={styles.screen}>
      <Loaded of={feed}>
        <List
          data={feed.items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <Motivation data={item} />}
          onEndReached={feed.loadMore}
          onEndReachedThreshold={0.2}
          ListFooterComponent={
            <View style={styles.footer}>
              {feed.status === 'loadingMore' && <Loading />}
              {!feed.hasMore && (
                <TextSemiBold style={styles.end}>To już wszystkie motywatory :(</TextSemiBold>
              )}
            </View>
          }
        />
      </Loaded>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  footer: { minHeight: 116, paddingVertical: 40, paddingHorizontal: 20 },
  end: { textAlign: 'center', color: theme.mode === 'light' ? '#5f6e86' : theme.colorSecondary },
}));
