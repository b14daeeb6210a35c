/*
 * Lists the advice pages meant for this user inside a folding card, each row opening its page in a
 * modal. The pages come from the store, where two paths put them: `useLoadedPart` and an hourly
 * check that runs while the screen is in focus. Both use the same action and the same error
 * handler. Pages already in the store stay visible during a reload.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Image, View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { MenuBasicList } from '@/components/MenuBasicList';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { images } from '@/core/images';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getRecommendations } from '@/features/recommendations/actions';
import { getOwnMenu } from '@/features/recommendations/selectors';

/**
 * The comparison lets exactly this many seconds pass without a load: 3600 is too soon, 3601 is
 * enough.
 */
const SECONDS_BETWEEN_LOADS = 3600;

/** The pages of advice for the user's plan. They are loaded anew at most once an hour. */
export function DietWidget() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const pages = useAppSelector(getOwnMenu);
  const isLoaded = useAppSelector(({ recommendations }) => recommendations.loaded);
  // In seconds. Zero makes the first check in focus load straight away. A ref, because noting the
  // time must not cause another drawing; it starts over when the widget is mounted anew.
  const lastLoad = useRef(0);

  useLoadedPart(({ recommendations }) => recommendations, getRecommendations, checkAuthError);
  // No dependencies: the hour is checked after every drawing, such as the one on coming back.
  useEffect(() => {
    const now = Math.round(Date.now() / 1000);
    // Focus is part of the test because a screen lower in the stack stays mounted and may still be
    // redrawn; it should not load then.
    if (!isFocused || now - lastLoad.current <= SECONDS_BETWEEN_LOADS) return;
    // Noted before the load starts, since the load itself changes the store and so causes drawings
    // that run this effect again. A failed load counts as well: this effect then waits out the
    // hour.
    lastLoad.current = now;
    // `useLoadedPart` above may have asked for the same pages already, hence 'unless pending'.
    dispatch(getRecommendations('unless pending')).catch(checkAuthError);
  });

  // `as const` keeps the route's name a literal type; as a plain string it would no longer tell
  // which route is meant.
  const links = pages.map(({ id, title }) => ({
    id,
    title,
    navigate: { routeName: 'RecommendationsPageModal' as const, params: { id, title } },
  }));
  // Three cases: with pages the list is drawn, even during a reload; with none and nothing loaded
  // yet, the spinner; with none after a load, the card's body is empty.
  return (
    <CollapseWrapper>
      {links.length > 0 && <MenuBasicList items={links} inCard />}
      {links.length === 0 && !isLoaded && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
    </CollapseWrapper>
  );
}

const TITLE = 'Ważne informacje';

/** The card "Ważne informacje": its heading folds the body out and in. */
function CollapseWrapper({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const theme = useTheme();
  // Folding changes only this flag. The loading above belongs to `DietWidget` and goes on whether
  // the card is open or not.
  const [isOpen, setIsOpen] = useState(false);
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

/**
 * `paddingHorizontal` comes after the spread so that it wins over any value `raisedCard` might
 * set.
 */
const useStyles = makeStyles((theme) => ({
  loading: { height: 60 },
  // Looks like a row of the menus around it.
  card: { ...raisedCard(theme), paddingHorizontal: 10 },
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
