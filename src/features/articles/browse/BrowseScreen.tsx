/*
 * Loads the article categories and shows them as a grid, with a search button above and a button
 * to the favourites in the header. The header count comes from the store, so it follows hearts
 * changed on other screens, while the categories belong to this screen's own load.
 */
import { ScrollView, View } from 'react-native';
import { HeaderBtnFavorites } from '@/components/header/HeaderBtnFavorites';
import { Loaded } from '@/components/Loaded';
import { SearchButton } from '@/components/SearchButton';
import { useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getCategoriesAPI } from '../requests';
import { getFavorites } from '../selectors';
import { CategoriesGrid } from './CategoriesGrid';

/** The subjects that there are articles about, and the way to search them all. */
export function BrowseScreen() {
  const styles = useStyles();
  const favorites = useAppSelector(getFavorites).length;
  const categories = useLoaded(getCategoriesAPI);

  useHeader({
    // Given as a function that closes over `favorites`, so each render passes one with the current
    // count.
    headerRight: () => (
      <HeaderBtnFavorites
        label="Ulubione artykuły"
        amount={favorites}
        handlePress={() => navigate('Favorites')}
      />
    ),
  });

  // The search button stands outside Loaded, so it can be used while the categories are loading or
  // when they could not be loaded.
  return (
    <View style={styles.screen}>
      <SearchButton
        label="Znajdź artykuł"
        onPress={() => navigate('SearchArticle')}
        style={styles.search}
      />
      <Loaded of={categories}>
        {(items) => (
          <ScrollView contentContainerStyle={styles.content}>
            <CategoriesGrid items={items} />
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 12, paddingBottom: 30 },
  search: { marginTop: 8, marginHorizontal: 12 },
}));
