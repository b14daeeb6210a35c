/*
 * Shows the atlas's visible categories as a grid of picture tiles, with a strip on top that
 * switches between women's and men's. The chosen gender is local to the screen, and
 * `getCategories` gives the sorted tiles for it on each render. A tile leads to its category, the
 * header's button to the favourites, whose number is read from the store.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { fade } from '@/components/fade';
import { HeaderBtnFavorites } from '@/components/header/HeaderBtnFavorites';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getGender } from '@/features/account/selectors';
import { getCategories } from '../atlas';
import type { CategoryRow } from '../records';
import { getFavorites } from '../selectors';
import { ChoiceStrip } from '@/components/ChoiceStrip';

/**
 * `as const` keeps the values as the literals 'female' and 'male', which `getCategories` asks for,
 * instead of any string.
 */
const tabs = [
  { label: 'Dla kobiet', value: 'female' },
  { label: 'Dla mężczyzn', value: 'male' },
] as const;

/** The categories of exercises, for women or for men. */
export function BrowseScreen() {
  const styles = useStyles();
  const ownGender = useAppSelector(getGender);
  // The user's own gender is just the starting tab: a choice made here isn't saved, and a later
  // change in the account doesn't move the tab while the screen is open.
  const [gender, setGender] = useState(ownGender);
  const favorites = useAppSelector(getFavorites).length;

  useHeader({
    headerRight: () => (
      <HeaderBtnFavorites
        label="Ulubione ćwiczenia"
        amount={favorites}
        handlePress={() => navigate('Favorites')}
      />
    ),
  });

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.tabs}>
        <ChoiceStrip choices={tabs} chosen={gender} onChoose={setGender} />
      </View>
      <View style={styles.grid}>
        {getCategories(gender).map((category) => (
          <Category key={category.id} {...category} />
        ))}
      </View>
    </ScrollView>
  );
}

function Category({ id, name, image }: CategoryRow) {
  const styles = useStyles();
  // Later children are drawn over earlier ones, so the order has to stay picture, shade, name for
  // the white name to be readable.
  return (
    <PressableOpacity
      accessibilityLabel={name}
      onPress={() => navigate('Category', { title: name, id })}
      style={styles.category}
    >
      <Picture uri={image} style={styles.categoryPicture} />
      <View style={styles.categoryShade} />
      <TextSemiBold style={styles.categoryName}>{name}</TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * The 46% basis makes two tiles a row. On a screen 360 wide the grid has 336: two tiles of about
 * 155 and the gap of 10 fit, a third doesn't, and growing brings each to 163. A lone last tile
 * grows over the whole row.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 12, paddingBottom: 30 },
  tabs: { marginBottom: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  category: {
    flexBasis: '46%',
    flexGrow: 1,
    aspectRatio: 1.25,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 14,
  },
  categoryPicture: { position: 'absolute', inset: 0, backgroundColor: '#e9eff4' },
  categoryShade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '60%',
    ...fade('#0000', '#000000b3 75%'),
  },
  categoryName: { padding: 10, fontSize: 15, lineHeight: 19, textAlign: 'center', color: '#fff' },
}));
