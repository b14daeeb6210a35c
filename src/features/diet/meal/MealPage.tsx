import { useReducer, useRef } from 'react';
import { Animated, useWindowDimensions, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StickyBar } from '@/components/scrollLinked/StickyBar';
import { useScrollY } from '@/components/scrollLinked/useScrollY';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { LoadingLayer } from '../LoadingLayer';
import type { PlanMode } from '../records';
import { getDayDietPlanMealsMode } from '../selectors';
import { Ingredients } from './ingredients/Ingredients';
import { mealScrollDefaults, scrollReducer } from './scrollReducer';
import { Cover } from './sections/Cover';
import { CustomHeader } from './sections/CustomHeader';
import { General } from './sections/General';
import { Nav } from './sections/Nav';
import { Preparation } from './sections/Preparation';
import { Title } from './sections/Title';
import { useShownMeal } from './useShownMeal';

type Props = { openedID: string; openedMode: PlanMode };

const getDayMeals = getDayDietPlanMealsMode();

/** How far the sheet lies over the picture's lower edge. */
const OVERLAP = 8;

/**
 * A sheet with the recipe that scrolls over the meal's picture. The section bar rides with it and
 * then sticks under the header.
 */
export function MealPage({ openedID, openedMode }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const [{ id, mode, headerHeight, headerVisible, ...places }, dispatch] = useReducer(
    scrollReducer,
    { ...mealScrollDefaults, id: openedID, mode: openedMode },
  );
  const { meal, isLoading } = useShownMeal(id, mode);
  const partnerMeals = useAppSelector((state) => getDayMeals(state, meal.date, 'partner'));

  const coverHeight = Math.min(width / 1.5, height / 2); // a wide browser would show nothing else
  const sheetTop = coverHeight - OVERLAP;
  /** The scroll offset at which the picture has gone behind the header. */
  const distanceY = coverHeight - headerHeight;
  const { scrollY, scrollProps } = useScrollY((y) => {
    const isVisible = y >= sheetTop - headerHeight;
    if (isVisible !== headerVisible) {
      dispatch({ type: 'SET_STATE', data: { headerVisible: isVisible } });
    }
  });

  const place = (data: Partial<typeof places>) => dispatch({ type: 'SET_STATE', data });

  const scrollView = useRef<ScrollView>(null);
  const scrollTo = (y: number) => scrollView.current?.scrollTo({ y, animated: true });
  const changeMeal = (newID: string, newMode: PlanMode) => {
    dispatch({ type: 'CHANGE_MEAL', id: newID, mode: newMode });
    setTimeout(() => scrollTo(0), 100); // when the other meal is drawn
  };

  const isThere = !isLoading || Boolean(meal.id);
  return (
    <View style={styles.screen}>
      {isThere && (
        <>
          <Cover img={meal.img} height={coverHeight} scrollY={scrollY} />
          <Animated.ScrollView
            {...scrollProps}
            ref={scrollView}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ paddingTop: sheetTop }}
          >
            <View style={[styles.sheet, { paddingBottom: 24 + insets.bottom }]}>
              <Title title={meal.title} mode={mode} scrollY={scrollY} distanceY={distanceY} />
              <StickyBar scrollY={scrollY} parentTop={sheetTop} stopsAt={headerHeight}>
                {(sticksFrom) => (
                  <Nav
                    scrollY={scrollY}
                    sticksFrom={sticksFrom}
                    places={places}
                    scrollTo={scrollTo}
                    canGoUp={headerVisible}
                  />
                )}
              </StickyBar>
              {/* A section begins where all before it ends. Browsers tell of a new size, but not
                  when a view moves, so the heights are measured instead of the places. */}
              <View onLayout={({ nativeEvent: { layout } }) => place({ generalY: layout.height })}>
                <View
                  onLayout={({ nativeEvent: { layout } }) => place({ preparationY: layout.height })}
                >
                  <Ingredients
                    ingredients={meal.ingredients}
                    partnerMeals={partnerMeals}
                    dispatch={dispatch}
                    dateOrderID={id}
                    mealID={meal.meal_id}
                    mode={mode}
                  />
                </View>
                <Preparation methods={meal.prepare_methods} />
              </View>
              <General meal={meal} id={id} mode={mode} changeMeal={changeMeal} />
            </View>
          </Animated.ScrollView>
        </>
      )}
      {isLoading && <LoadingLayer />}
      <CustomHeader
        hours={meal.hours}
        label={meal.label}
        dispatch={dispatch}
        scrollY={scrollY}
        distanceY={distanceY}
        height={headerHeight}
        visible={headerVisible}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: theme.bg },
}));
