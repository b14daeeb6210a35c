/*
 * Draws a banner's title and description in a white card; it also stands in for a view that failed
 * to load or threw while rendering.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/Text';
import type { BannerViewProps } from './bannerQueue';

/** What a banner without a view of its own looks like. */
export function PlainBanner({ title, description, close }: BannerViewProps) {
  // The host covers the whole window, so the card itself keeps clear of the status bar: an inset
  // of 47 gives a margin of 57.
  const { top } = useSafeAreaInsets();
  // This Pressable takes the tap before the one in SlidingBanner, so a plain banner closes even
  // where `hideOnPress` is false.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint="Zamyka powiadomienie"
      onPress={close}
      style={[styles.card, { marginTop: top + 10 }]}
    >
      {title !== '' && <Text style={styles.title}>{title}</Text>}
      {description !== '' && <Text style={styles.description}>{description}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    minHeight: 44,
    marginHorizontal: 10,
    marginBottom: 10,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0px 3px 12px #00000033',
  },
  title: { fontSize: 16, fontWeight: 'bold', color: '#000' },
  description: { fontSize: 15, color: '#444444' },
});
