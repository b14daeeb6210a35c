import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { basicHeaderOptions } from '@/components/header/headerPresets';
import { Loading } from '@/components/Loading';
import { ScrollLinked } from '@/components/scrollLinked/ScrollLinked';
import { useScrollY } from '@/components/scrollLinked/useScrollY';
import { formatDay } from '@/core/dates/formatDay';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getDayMeal } from '../selectors';
import { DayMealVideo } from './DayMealVideo';
import { Clues } from './sections/Clues';
import { Header } from './sections/Header';
import { Ingredients } from './sections/Ingredients';
import { Preparation } from './sections/Preparation';

/** The recipe of one day with its film. The widget that leads here stays beneath and loads it. */
export default function DayMealScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { scrollY, scrollProps } = useScrollY();
  const { date } = useRouteParams('DayMealModal');
  const meal = useAppSelector((state) => getDayMeal(state, date));
  const isLoading = useAppSelector(
    ({ diet: { dayMeals } }) => dayMeals.pending && dayMeals.days.length === 0,
  );

  useLayoutEffect(() => {
    navigation.setOptions(basicHeaderOptions({ title: formatDay(date, 'EEEE, d MMMM yyyy') }));
  }, [navigation, date]);

  if (isLoading) return <Loading />;
  const { thumbnail, source } = meal.video ?? {};
  return (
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
        <Header
          title={meal.title}
          duration={meal.prepare_time}
          level={meal.difficulty_level}
          energy={meal.energy}
        />
        <Ingredients ingredients={meal.ingredients} servings={meal.servings} />
        <Preparation steps={meal.prepare_methods} />
        <Clues items={meal.clues} />
      </View>
    </Animated.ScrollView>
  );
}

/** How much of the film's place the sheet lies on. */
const OVERLAP = 40;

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
}));
