/*
 * Draws the dashboard's top bar: arrows to the neighbouring days, the logo, and the calendar
 * button. It keeps no day itself; the presses go to the callbacks of the parent, which works out
 * the new day. Accounts other than kids' may also get a turning partner button, which decides on
 * its own, by the balance in the store, whether it appears.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBtnCalendar } from '@/components/header/HeaderBtnCalendar';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { animationDriver } from '@/components/overlay/animationDriver';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextBlack } from '@/components/TextBlack';
import { images } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { isKids, ppService } from '@/features/account/selectors';
import { useLessMotion } from '@/platform/useLessMotion';

/**
 * `showCalendar` may return anything, so that an async function fits; the calendar button gets it
 * as it is.
 */
type Props = { showBefore: () => void; showNext: () => void; showCalendar: () => unknown };

/** Leads from day to day, and to the calendar of all days. */
export function DashboardHeader({ showBefore, showNext, showCalendar }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const isKidsAccount = useAppSelector(isKids);
  const color = theme.mode === 'light' ? theme.colorPrimary : theme.colorSecondary;
  return (
    <View style={[styles.header, { paddingTop: insets.top }]}>
      <View style={styles.row}>
        <View style={styles.side}>
          <HeaderIconBtn
            icon="chevron-back-circle"
            label="Poprzedni dzień"
            size={28}
            color={color}
            handlePress={showBefore}
          />
          <HeaderIconBtn
            icon="chevron-forward-circle"
            label="Następny dzień"
            size={26}
            color={color}
            handlePress={showNext}
          />
        </View>
        <View style={styles.middle}>
          <Image
            accessibilityLabel="Tervanta"
            source={images.logo}
            resizeMode="contain"
            tintColor={theme.mode === 'light' ? undefined : theme.colorLogo}
            style={styles.logo}
          />
          {isKidsAccount && <TextBlack style={styles.kids}>Kids</TextBlack>}
        </View>
        <View style={[styles.side, styles.right]}>
          {!isKidsAccount && <HeaderPp />}
          <HeaderBtnCalendar handlePress={showCalendar} />
        </View>
      </View>
    </View>
  );
}

/**
 * One round lasts 2000 + 5000 ms: a full turn in the first two seconds, then five of rest.
 */
const TURN_MS = 2000;
const REST_MS = 5000;

/** Leads partners to what they earn; it turns over now and then. */
function HeaderPp() {
  const styles = useStyles();
  const theme = useTheme();
  // Reduced to a boolean within the selector, so a changed amount doesn't restart the animation. A
  // balance of 0 still counts as one; only null hides the button.
  const hasBalance = useAppSelector((state) => ppService(state).balance !== null);
  // Made once by the initializer and kept: a new value per render would cut the image off from the
  // running animation.
  const [turn] = useState(() => new Animated.Value(0));
  const rests = useLessMotion();
  useEffect(() => {
    // No loop is begun for a button that isn't drawn, or for someone who wants less motion.
    if (!hasBalance || rests) return;
    const turning = Animated.loop(
      Animated.sequence([
        Animated.timing(turn, {
          toValue: 1,
          duration: TURN_MS,
          easing: Easing.out(Easing.ease),
          ...animationDriver,
        }),
        Animated.delay(REST_MS),
      ]),
    );
    turning.start();
    // The loop has no end of its own. Without this it would run on after unmounting, and a changed
    // dependency would start a second one on the same value.
    return () => turning.stop();
  }, [hasBalance, rests, turn]);
  // Has to stay below the hooks, as their number must not differ between renders.
  if (!hasBalance) return null;

  // At 0.25 the image stands at 90 degrees, edge-on. 360 degrees look like 0, so the jump back at
  // the start of the next round isn't seen.
  const rotateY = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <PressableOpacity
      accessibilityLabel="Program partnerski"
      onPress={() => navigate('Pp')}
      style={styles.partner}
    >
      <Animated.Image
        source={images.navPpEarn}
        tintColor={theme.mode === 'light' ? undefined : theme.colorSecondary}
        style={[styles.partnerImage, { transform: [{ rotateY }] }]}
      />
    </PressableOpacity>
  );
}

/**
 * Both sides are 84 wide whatever they hold, which keeps the logo in the middle: on a kids'
 * account the right one has only the calendar button.
 */
const useStyles = makeStyles((theme) => ({
  header: { backgroundColor: theme.bg },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 16,
  },
  side: { width: 84, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  middle: { flexShrink: 1, width: 160 }, // on a small phone the logo gives way, not the buttons
  logo: { width: '100%', height: 24 },
  kids: {
    position: 'absolute',
    right: 0,
    bottom: -12,
    width: 40,
    height: 16,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: '#ea0b6c',
    backgroundColor: theme.bg,
  },
  partner: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  partnerImage: { width: 26, height: 26 },
}));
