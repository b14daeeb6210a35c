/*
 * Draws article categories as pressable tiles in the order they are given, and a press opens the
 * list of that category. Before drawing, each category is matched with a picture bundled in the
 * app, which takes precedence over the address sent by the service.
 */
import { View } from 'react-native';
import { fade } from '@/components/fade';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images, type ImageKey } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getGender } from '@/features/account/selectors';
import type { ArticleCategory } from '../records';

/** The subjects as tiles: the first one over the whole width, the others two in a row. */
export function CategoriesGrid({ items }: { items: ArticleCategory[] }) {
  const styles = useStyles();
  const gender = useAppSelector(getGender);
  return (
    <View style={styles.grid}>
      {mapCategoryLocalImages(items, gender).map((category, index) => (
        <Category key={category.id} {...category} full={index === 0} />
      ))}
    </View>
  );
}

/** Adds the app's own picture of each subject, if it has one for women or for men. */
export const mapCategoryLocalImages = (categories: ArticleCategory[], gender: 'female' | 'male') =>
  categories.map((category) => {
    // Category 6 gives `articles_6_m` for a man and `articles_6_k` otherwise; the keys in `images`
    // must follow this pattern to be found.
    const key = `articles_${category.id}_${gender === 'male' ? 'm' : 'k'}`;
    // The cast is sound only because `in` has just found the key; without a match the field is
    // undefined and the sent image is used.
    return { ...category, localImage: key in images ? (key as ImageKey) : undefined };
  });

type CategoryProps = ArticleCategory & { localImage?: ImageKey; full: boolean };

function Category({ id, name, image, localImage, full }: CategoryProps) {
  const styles = useStyles();
  // A bundled picture is passed as the placeholder with a null uri, so no remote image is named
  // for it. Order matters inside: the picture, then the shade, then the name, each drawn over the
  // one before.
  return (
    <PressableOpacity
      accessibilityLabel={name}
      onPress={() => navigate('Category', { title: name, id })}
      style={[styles.category, full && styles.full]}
    >
      <Picture uri={localImage ? null : image} placeholder={localImage} style={styles.picture} />
      <View style={styles.shade} />
      <TextSemiBold maxFontSizeMultiplier={1.4} style={[styles.name, full && styles.fullName]}>
        {name}
      </TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * Two tiles take 97% of a row and `space-between` leaves the other 3% as the gap. The full tile
 * fills a row alone, so four categories make rows of one, two and one. The ratio holds for both
 * sizes: 350 wide is 280 high.
 */
const useStyles = makeStyles(() => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  category: {
    width: '48.5%',
    aspectRatio: 1.25,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 14,
  },
  full: { width: '100%' },
  picture: { position: 'absolute', inset: 0, backgroundColor: '#e9eff4' },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '50%',
    ...fade('#0000', '#000000b3 75%'),
  },
  name: { padding: 10, fontSize: 16, lineHeight: 20, textAlign: 'center', color: '#fff' },
  fullName: { padding: 14, fontSize: 24, lineHeight: 28 },
}));
