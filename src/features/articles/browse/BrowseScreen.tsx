import { ScrollView, View } from 'react-native';
import { HeaderBtnFavorites } from '@/components/header/HeaderBtnFavorites';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getCategoriesAPI } from '../requests';
import { getFavorites } from '../selectors';
import { CategoriesGrid } from './CategoriesGrid';

/** The subjects that there are articles about, and the way to search them all. */
export function BrowseScreen() {
  const styles = useStyles();
  const favorites = useAppSelector(getFavorites).length;
  const categories = useLoaded(getCategoriesAPI);

  useHeader({
    headerRight: () => (
      <HeaderBtnFavorites
        label="Ulubione artykuły"
        amount={favorites}
        handlePress={() => navigate('Favorites')}
      />
    ),
  });

  return (
    <View style={styles.screen}>
      <SearchBar />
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

/** Looks like a field; the search itself has a screen of its own. */
function SearchBar() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel="Znajdź artykuł"
      onPress={() => navigate('SearchArticle')}
      style={styles.search}
    >
      <Icon name="search" size={26} color={theme.inputPlaceholder} />
      <Text style={styles.placeholder}>Znajdź artykuł...</Text>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 12, paddingBottom: 30 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    marginTop: 8,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.inputBorderDisabled,
    borderRadius: 23,
  },
  placeholder: { fontSize: 16, color: theme.inputPlaceholder },
}));
