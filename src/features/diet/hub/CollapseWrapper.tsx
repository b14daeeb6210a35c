/*
 * Wraps any content in a card that starts folded and opens when its heading is pressed. The open
 * state lives in the card alone: the parent neither sets it nor hears of it. That one flag drives
 * the badge, the arrow, the expanded state told to screen readers and the `Collapsible` around the
 * content.
 */
import { useState, type ReactNode } from 'react';
import { Image, View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

/**
 * Used both as the visible title and as the button's accessible name, which keeps the two the
 * same.
 */
const TITLE = 'Ważne informacje';

/** The card "Ważne informacje": its heading folds the body out and in. */
export function CollapseWrapper({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const theme = useTheme();
  // Local state, so the card is folded again whenever it is mounted anew, but keeps its position
  // while it stays mounted.
  const [isOpen, setIsOpen] = useState(false);
  // The label names the whole heading, so the "Rozwiń" badge isn't part of the button's name;
  // `aria-expanded` carries that information instead. The badge is drawn only while the card is
  // folded, and the title's `flex: 1` takes up the room it leaves, keeping the arrow at the edge.
  return (
    <View style={styles.card}>
      <PressableOpacity
        accessibilityLabel={TITLE}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        pressedOpacity={1}
        style={styles.heading}
      >
        <Image
          aria-hidden
          source={images.navRecommendationsPages}
          resizeMode="contain"
          tintColor={theme.colorPrimary}
          style={styles.picture}
        />
        <Text style={styles.title}>{TITLE}</Text>
        {!isOpen && (
          <View style={styles.badge}>
            <TextSemiBold style={styles.badgeText}>Rozwiń</TextSemiBold>
          </View>
        )}
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={theme.colorPrimary} />
      </PressableOpacity>
      <Collapsible isOpen={isOpen}>{children}</Collapsible>
    </View>
  );
}

// Looks like a row of the menus around it.
const useStyles = makeStyles((theme) => ({
  card: {
    paddingHorizontal: 10,
    borderWidth: 0.5,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
    backgroundColor: theme.bgLight,
    boxShadow: theme.mode === 'light' ? '2px 2px 7px #b5bfc640' : undefined,
  },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 60 },
  picture: { width: 30, height: 30, marginRight: 8 },
  title: { flex: 1, paddingHorizontal: 8, fontWeight: '700', color: theme.colorPrimary },
  badge: {
    marginHorizontal: 8,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.actionPrimary,
  },
  badgeText: { fontSize: 12, color: '#fff' },
}));
