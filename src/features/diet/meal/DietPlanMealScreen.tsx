import { useRef, useState } from 'react';
import { Animated, useWindowDimensions, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollLinkedHeader } from '@/components/scrollLinked/ScrollLinkedHeader';
import { StickyBar } from '@/components/scrollLinked/StickyBar';
import { useScrollY } from '@/components/scrollLinked/useScrollY';
import { Text } from '@/components/Text';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { KeepAwake } from '@/platform/KeepAwake';
import { LoadingLayer } from '@/components/LoadingLayer';
import { SectionTitle } from '../parts/SectionTitle';
import { Steps } from '../parts/Steps';
import type { PlanMode, PrepareMethod } from '../records';
import { getDayDietPlanMealMode } from '../selectors';
import { useLoadedDietPlan } from '../useLoadedDietPlan';
import { Cover, MealTime, Title } from './Cover';
import { General } from './General';
import { Ingredients } from './Ingredients';
import { SectionBar } from './SectionBar';

/** The recipe of one meal of the plan, own or the partner's: what a customer cooks from. */
export default function DietPlanMealScreen() {
  const { id, mode = 'own' } = useRouteParams('DietPlanMeal');
  return (
    <>
      {/* An open screen may be returned to with another meal: that one begins at its top. */}
      <MealPage key={`${mode} ${id}`} openedID={String(id)} openedMode={mode} />
      <KeepAwake />
    </>
  );
}

type MealPageProps = { openedID: string; openedMode: PlanMode };

/** How far the sheet lies over the picture's lower edge. */
const OVERLAP = 8;

/**
 * A sheet with the recipe that scrolls over the meal's picture. The section bar rides with it and
 * then sticks under the header.
 */
function MealPage({ openedID, openedMode }: MealPageProps) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const close = useCloseScreen();
  const [{ id, mode }, setShown] = useState({ id: openedID, mode: openedMode });
  const { meal, isLoading } = useShownMeal(id, mode);

  const [headerHeight, setHeaderHeight] = useState(0);
  const [isHeaderFilled, setHeaderFilled] = useState(false);
  const coverHeight = Math.min(width / 1.5, height / 2); // a wide browser would show nothing else
  const sheetTop = coverHeight - OVERLAP;
  /** The scroll offset at which the picture has gone behind the header. */
  const distanceY = coverHeight - headerHeight;
  const { scrollY, scrollProps } = useScrollY((y) => setHeaderFilled(y >= sheetTop - headerHeight));

  // A section begins where all before it ends. Browsers tell of a new size, but not when a view
  // moves, so the heights are measured instead of the places.
  const [preparationY, setPreparationY] = useState(0);
  const [generalY, setGeneralY] = useState(0);

  const scrollView = useRef<ScrollView>(null);
  const scrollTo = (y: number) => scrollView.current?.scrollTo({ y, animated: true });
  const changeMeal = (newID: string, newMode: PlanMode) => {
    setShown({ id: newID, mode: newMode });
    setTimeout(() => scrollTo(0), 100); // when the other meal is drawn
  };

  const isThere = !isLoading || Boolean(meal.id);
  return (
    <View style={styles.screen}>
      {/* First for a screen reader, though it lies over all else. */}
      <ScrollLinkedHeader
        scrollY={scrollY}
        filledFrom={distanceY}
        isFilled={isHeaderFilled}
        onBack={close}
        onHeight={setHeaderHeight}
      >
        <MealTime hours={meal.hours} label={meal.label} />
      </ScrollLinkedHeader>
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
                  <SectionBar
                    scrollY={scrollY}
                    sticksFrom={sticksFrom}
                    preparationY={preparationY}
                    generalY={generalY}
                    scrollTo={scrollTo}
                    canGoUp={isHeaderFilled}
                  />
                )}
              </StickyBar>
              <View onLayout={({ nativeEvent }) => setGeneralY(nativeEvent.layout.height)}>
                <View onLayout={({ nativeEvent }) => setPreparationY(nativeEvent.layout.height)}>
                  <Ingredients meal={meal} mode={mode} />
                </View>
                <Preparation methods={meal.prepare_methods} />
              </View>
              <General meal={meal} mode={mode} changeMeal={changeMeal} />
            </View>
          </Animated.ScrollView>
        </>
      )}
      {isLoading && <LoadingLayer />}
    </View>
  );
}

/**
 * The meal as the plan has it now, an empty record when it has none. While a plan that was cleared
 * loads again, and when that fails, the meal shown last stays: somebody may be cooking from it.
 */
function useShownMeal(id: string, mode: PlanMode) {
  const isPlanLoading = isOnItsWay(useLoadedDietPlan().status);
  const isPlanLoaded = useAppSelector(({ diet }) => diet.dietPlan.loaded);
  const found = useAppSelector((state) => getDayDietPlanMealMode(state, id, mode));
  const [last, setLast] = useState(found);

  // Only a loaded plan can tell that a meal is gone.
  const isCurrent = isPlanLoaded || Boolean(found.id);
  if (isCurrent && found !== last) setLast(found);
  return { meal: isCurrent ? found : last, isLoading: isPlanLoading && !found.id };
}

/** How the meal is made, part by part: the dish, its sauce. */
function Preparation({ methods = [] }: { methods?: PrepareMethod[] }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <SectionTitle>Sposób przygotowania</SectionTitle>
      {methods.map(({ title, steps }, index) => (
        <View key={index} style={styles.method}>
          {title ? (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          <Steps steps={steps} />
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: theme.bg },
  section: { gap: 16, paddingTop: 20, paddingHorizontal: 16 },
  method: { gap: 14 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: theme.colorPrimary },
}));
