/*
 * Shows the recipe for the date in the route's parameters: the film on top and, overlapping its
 * lower edge, a sheet with the text. The date picks the recipe from the store, while
 * useLoadedDayMeals tells Loaded how the loading stands. The scroll position feeds ScrollLinked,
 * which moves and scales the film against the page. DayMealVideo keeps its own small state, from
 * waiting through loading to playing or failed, and is started afresh when the film's address
 * changes. OVERLAP ties the film, the sheet and the empty place of a missing film together.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { basicHeaderOptions } from '@/components/header/headerPresets';
import { Icon } from '@/components/Icon';
import { LiveText } from '@/components/LiveText';
import { Loading } from '@/components/Loading';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { ScrollLinked } from '@/components/scrollLinked/ScrollLinked';
import { useScrollY } from '@/components/scrollLinked/useScrollY';
import { Video } from '@/components/Video';
import { formatDay } from '@/core/dates/formatDay';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getDayMeal } from '../selectors';
import { DayMealRecipe } from './DayMealRecipe';
import { useLoadedDayMeals } from './useLoadedDayMeals';
import { useHeader } from '@/core/navigation/useHeader';
import { Loaded } from '@/components/Loaded';

/** The recipe of one day with its film. */
export default function DayMealScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { scrollY, scrollProps } = useScrollY();
  const { date } = useRouteParams('DayMealModal');
  // If the asked day has no recipe, another day's may be given, so meal.date can differ from date.
  const meal = useAppSelector((state) => getDayMeal(state, date));
  const meals = useLoadedDayMeals();

  // The header names the day that was asked for, not the day of the recipe found.
  useHeader(basicHeaderOptions({ title: formatDay(date, 'EEEE, d MMMM yyyy') }));

  // A recipe without a film leaves both undefined, and the page then starts with the sheet.
  const { thumbnail, source } = meal.video ?? {};
  // At a pull of 100 the shift of -100 cancels the movement of the page. On a screen 400 wide, an
  // offset of 400 shifts the film down by 200, so it has risen just half as far as the sheet. The
  // key on DayMealVideo makes another film begin at 'waiting' instead of inheriting 'playing'.
  return (
    <Loaded of={meals}>
      <Animated.ScrollView {...scrollProps} style={styles.screen}>
        <ScrollLinked
          scrollY={scrollY}
          // Pulled down, the film stays at the top and grows; scrolled up, it falls behind the page.
          translateY={{ at: [-100, 0, width], is: [-100, 0, width / 2] }}
          scale={{ at: [-100, 0], is: [1.2, 1] }}
        >
          {source ? (
            <DayMealVideo key={source} source={source} thumbnail={thumbnail} covered={OVERLAP} />
          ) : (
            <View style={styles.noVideo} />
          )}
        </ScrollLinked>
        <View style={[styles.sheet, { paddingBottom: 24 + insets.bottom }]}>
          <DayMealRecipe meal={meal} />
        </View>
      </Animated.ScrollView>
    </Loaded>
  );
}

/** How much of the film's place the sheet lies on. */
const OVERLAP = 40;

type DayMealVideoProps = {
  source: string;
  /** The address of the picture shown until the film begins. */
  thumbnail?: string;
  /** How many pixels at the bottom lie under something else; the film keeps clear of them. */
  covered: number;
};

/** A recipe's film behind its picture. Nothing of it is loaded before it is asked for. */
function DayMealVideo({ source, thumbnail, covered }: DayMealVideoProps) {
  const styles = useStyles();
  // A press leads to 'loading', onReady to 'playing' and onFailure to 'failed', from where another
  // press leads to 'loading' again.
  const [state, setState] = useState<'waiting' | 'loading' | 'playing' | 'failed'>('waiting');
  // Video stays mounted through both states, so becoming ready does not restart it. A failure
  // unmounts it, and the next try gets a new player.
  const isAskedFor = state === 'loading' || state === 'playing';
  // The padding adds to the film's height: 354 wide gives 354 / 1.77 = 200, and 40 covered makes
  // 240. The sheet then lies on the padding and not on the controls. The picture fills the padding
  // too, as it is placed against the outer box.
  return (
    <View style={[styles.place, { paddingBottom: covered }]}>
      {!isAskedFor && (
        <Picture uri={thumbnail} placeholder="meal_placeholder" style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.film}>
        {isAskedFor ? (
          <>
            <Video
              controls
              source={source}
              poster={thumbnail}
              onReady={() => setState('playing')}
              onFailure={() => setState('failed')}
            />
            {state === 'loading' && <Loading absolute color="#fff" />}
          </>
        ) : (
          <PressableOpacity
            accessibilityLabel="Odtwórz film"
            onPress={() => setState('loading')}
            style={styles.start}
          >
            <View style={styles.startIcon}>
              <Icon name="play" size={32} color="#fff" />
            </View>
            {state === 'failed' && (
              <LiveText style={styles.failure}>Nie udało się odtworzyć filmu.</LiveText>
            )}
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * noVideo is exactly as high as the sheet's negative margin, so without a film the sheet starts at
 * the top edge. Change OVERLAP and both follow, as does the film's padding.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  noVideo: { height: OVERLAP },
  sheet: {
    gap: 28,
    marginTop: -OVERLAP,
    paddingTop: 20,
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: theme.bg,
  },
  place: { overflow: 'hidden', backgroundColor: '#000' },
  film: { aspectRatio: 1.77 },
  start: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  startIcon: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 5, // a triangle's middle lies to the left of its box's
    borderRadius: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  failure: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 15,
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
}));
