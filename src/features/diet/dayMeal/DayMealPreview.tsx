/*
 * Draws the card that leads to a day's recipe: the film's picture fills a rounded box, with the
 * energy in the top right corner and the title along the bottom. Everything comes from one record,
 * and a missing thumbnail ends the drawing before the card is made, so no empty frame is left. A
 * press hands the date and title to DayMealModal; no film is played here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import type { DayMeal } from '../records';
import { hasEnergy } from './hasEnergy';

/** Width to height. */
export const PREVIEW_RATIO = 1.3;

/** The picture of a recipe's film; a press opens the recipe. Without a picture there is nothing. */
export function DayMealPreview({ meal }: { meal: DayMeal }) {
  const { date, title, energy, video } = meal;
  // Covers both a recipe without a film and a film without a picture.
  if (!video?.thumbnail) return null;
  // The label joins title and energy into one phrase for a screen reader, and drops the energy
  // under the same condition as the badge.
  return (
    <PressableOpacity
      accessibilityLabel={hasEnergy(energy) ? `${title}, ${energy} kcal` : title}
      onPress={() => navigate('DayMealModal', { date: date ?? '', title })}
      pressedOpacity={0.7}
      style={styles.card}
    >
      <Picture uri={video.thumbnail} placeholder="meal_placeholder" style={styles.picture} />
      {hasEnergy(energy) && (
        <View style={styles.badge}>
          <Image source={images.icns_kcal} style={styles.flame} />
          <TextBlack style={styles.energy}>{energy}</TextBlack>
          <Text style={styles.unit}>kcal</Text>
        </View>
      )}
      <View style={styles.caption}>
        <TextSemiBold numberOfLines={2} style={styles.title}>
          {title}
        </TextSemiBold>
        <Icon name="play-circle" size={40} color="#fff" />
      </View>
    </PressableOpacity>
  );
}

/**
 * The picture fills the card, while badge and caption are positioned over it and take no room of
 * their own. A card 390 wide is 300 high; overflow cuts the picture and the caption to its round
 * corners.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', aspectRatio: PREVIEW_RATIO, borderRadius: 16 },
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    top: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  flame: { width: 18, height: 18 },
  energy: { fontSize: 16, color: '#000' },
  unit: { fontSize: 14, color: '#000' },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  title: { flex: 1, fontSize: 18, lineHeight: 23, color: '#fff' },
});
