/*
 * Shows one badge of a list on a card over the rest of the app and lets the user page to its
 * neighbours. The parent owns both the open state and the index: the arrows and the close actions
 * only call back, and the card changes when new props arrive. `useOverlay` turns `show` into an
 * animated progress that drives the card's opacity and scale, and the contents stay invisible
 * until the overlay is at rest. For a badge that has been granted, a line with the date bounces
 * in.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { animationDriver } from '@/components/overlay/animationDriver';
import { OverlayWindow } from '@/components/overlay/OverlayWindow';
import { useOverlay } from '@/components/overlay/useOverlay';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import type { ImageKey } from '@/core/images';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getGender } from '@/features/account/selectors';
import type { BadgeEntry } from './badges';

type Props = {
  show: boolean;
  /**
   * The full list to page through, which may be longer than the row of tiles that opened the card.
   */
  badges: readonly BadgeEntry[];
  /** The place in `badges` of the one that is shown. */
  index: number;
  /**
   * Gets the new index, not a step. The arrows are off at both ends, so it stays between 0 and
   * `badges.length - 1`.
   */
  onPage: (index: number) => void;
  handleClose: () => void;
};

/** Tells of one badge; a touch beside the card closes it. */
export function BadgeModal({ show, badges, index, onPage, handleClose }: Props) {
  // The same `handleClose` serves the overlay, the window and the area beside the card, so each
  // way out ends in the parent's state.
  const { overlay, progress, onScreen, atRest } = useOverlay({
    isOpen: show,
    onClose: handleClose,
    duration: 250,
  });
  // The card grows from 0.3 of its size to full: halfway, at a progress of 0.5, the scale is 0.65.
  const zoom = progress.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1] });
  // Undefined when the list is empty or the index lies outside it; the label then falls back to an
  // empty string and the card has no contents.
  const badge = badges[index];

  // The dark ground follows `show` directly and so goes at once on closing, while the card follows
  // `progress`. The closing area comes before the card, so the card lies on top of it and touches
  // on the card don't close. The contents are hidden by opacity and not left out, so the card
  // already has its final height while it grows.
  return (
    <OverlayWindow
      overlay={overlay}
      onScreen={onScreen}
      label={badge?.title.trim() ?? ''}
      onClose={handleClose}
    >
      {show && <View style={[StyleSheet.absoluteFill, styles.backdrop]} />}
      <View style={styles.place}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Zamknij"
          onPress={handleClose}
          style={StyleSheet.absoluteFill}
        />
        <Animated.View style={[styles.card, { opacity: progress, transform: [{ scale: zoom }] }]}>
          {badge && (
            <View style={!atRest && styles.hidden}>
              <BadgeCard badge={badge} position={`${index + 1}/${badges.length}`} />
              <PageButton
                icon="chevron-back"
                label="Poprzednie"
                isLeft
                disabled={index <= 0}
                onPress={() => onPage(index - 1)}
              />
              <PageButton
                icon="chevron-forward"
                label="Następne"
                disabled={index >= badges.length - 1}
                onPress={() => onPage(index + 1)}
              />
            </View>
          )}
        </Animated.View>
      </View>
    </OverlayWindow>
  );
}

type PageButtonProps = {
  icon: IconName;
  label: string;
  /**
   * Picks the side of the card; without it the button stands on the right.
   */
  isLeft?: boolean;
  disabled: boolean;
  onPress: () => void;
};

/**
 * The arrow is black in both themes, because the card is white in both.
 */
const PageButton = ({ icon, label, isLeft, disabled, onPress }: PageButtonProps) => (
  <PressableOpacity
    accessibilityLabel={label}
    accessibilityState={{ disabled }}
    disabled={disabled}
    hitSlop={4}
    onPress={onPress}
    style={[styles.page, isLeft ? { left: 20 } : { right: 20 }, disabled && styles.resting]}
  >
    <Icon name={icon} size={40} color="#000" />
  </PressableOpacity>
);

/**
 * `position` counts from 1: index 0 of 15 badges reads "1/15". The picture is the plain one even
 * for a badge that isn't granted; only the tiles use a locked variant.
 */
function BadgeCard({ badge, position }: { badge: BadgeEntry; position: string }) {
  // Any other value, a missing one too, gives the male slogan.
  const isFemale = useAppSelector(getGender) === 'female';
  const { type, title, slogan_female, slogan_male, info, received_at } = badge;
  return (
    <View style={styles.content}>
      <Picture placeholder={type as ImageKey} style={styles.picture} />
      <Text style={styles.position}>{position}</Text>
      <Text style={styles.title}>{title.trim()}</Text>
      <Text style={styles.slogan}>{isFemale ? slogan_female : slogan_male}</Text>
      {info !== '' && <Text style={styles.info}>{info}</Text>}
      {received_at ? (
        <BouncingIn key={type}>
          <View style={styles.grantRow}>
            <Icon name="checkmark-circle" size={40} color="#67cc0d" />
            <Text style={styles.granted}>Zdobyte osiągnięcie</Text>
          </View>
          <TextSemiBold style={styles.grantDay}>
            {formatDay(received_at, 'EEEE, dd MMMM yyyy')}
          </TextSemiBold>
        </BouncingIn>
      ) : null}
    </View>
  );
}

/**
 * Scales its children up from 0.3 once, when it mounts. The caller keys it by badge type, so
 * paging from one granted badge to another mounts it anew and the bounce plays again; without the
 * key the second badge would appear at full size.
 */
function BouncingIn({ children }: { children: ReactNode }) {
  // The initialiser function runs on the first render only, so later renders keep the same
  // animated value and don't jump back to 0.3.
  const [size] = useState(() => new Animated.Value(0.3));
  useEffect(() => {
    const motion = Animated.timing(size, {
      toValue: 1,
      duration: 800,
      easing: Easing.bounce,
      ...animationDriver,
    });
    motion.start();
    // Paging on or closing may unmount this within the 800 ms, so the motion is stopped then.
    return () => motion.stop();
  }, [size]);
  return (
    <Animated.View style={[styles.grant, { transform: [{ scale: size }] }]}>
      {children}
    </Animated.View>
  );
}

/**
 * Half of the picture stands out above the card. Its top margin is -80 - 20 = -100: 20 cancels the
 * padding of the contents and 80 is the half that sticks out. The card's own top margin of 80
 * keeps room for it, so all three follow from this size.
 */
const PICTURE_SIZE = 160;

// White in both display modes, as the badges are drawn for it.
const styles = StyleSheet.create({
  backdrop: { backgroundColor: '#000000b3' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
  card: {
    width: '100%',
    maxWidth: 500,
    marginTop: PICTURE_SIZE / 2,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  hidden: { opacity: 0 },
  content: { alignItems: 'center', padding: 20 },
  page: { position: 'absolute', top: 20 },
  resting: { opacity: 0.4 },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    marginTop: -PICTURE_SIZE / 2 - 20,
    borderWidth: 4,
    borderColor: '#fff',
    borderRadius: PICTURE_SIZE / 2,
  },
  position: { marginTop: 8, fontSize: 14, fontWeight: 'bold', color: '#000' },
  title: { marginTop: 8, fontSize: 24, fontWeight: 'bold', textAlign: 'center', color: '#000' },
  slogan: {
    minHeight: 44,
    marginTop: 8,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: '#000',
  },
  info: { marginTop: 8, fontSize: 11, textAlign: 'center', color: '#444444' },
  grant: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 4,
    marginTop: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: '#e6e6e6',
  },
  grantRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  granted: { fontSize: 16, fontWeight: 'bold', color: '#67cc0d' },
  grantDay: { fontSize: 12, color: '#406d18' },
});
