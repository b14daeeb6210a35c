import { useRef, useState } from 'react';
import { Animated, useWindowDimensions, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollLinkedHeader } from '@/components/scrollLinked/ScrollLinkedHeader';
import { StickyBar } from '@/components/scrollLinked/StickyBar';
import { useScrollY } from '@/components/scrollLinked/useScrollY';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { LoadingLayer } from '../parts/LoadingLayer';
import type { PlanMode } from '../records';
import { Ingredients } from './ingredients/Ingredients';
import { Cover } from './sections/Cover';
import { General } from './sections/General';
import { MealTime } from './sections/MealTime';
import { Preparation } from './sections/Preparation';
import { SectionBar } from './sections/SectionBar';
import { Title } from './sections/Title';
import { useShownMeal } from './useShownMeal';

type Props = { openedID: string; openedMode: PlanMode };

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

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: theme.bg },
}));
