import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { EmptyScreen } from '@/components/screen/EmptyScreen';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPlayService, isKids } from '@/features/account/selectors';
import { DayMealWidget } from '@/features/diet/dayMeal/DayMealWidget';
import { DietPlanWidget } from '@/features/diet/hub/DietPlanWidget';
import { useLoadedDiary } from '@/features/dietLog/useLoadedDiary';
import { useLoadedTargets } from '@/features/dietLog/useLoadedTargets';
import { PpWidget } from '@/features/partnerProgram/share/PpWidget';
import { UsePromoLink } from '@/features/partnerProgram/share/UsePromoLink';
import { platformName } from '@/platform/platformName';
import { CurrentWorkoutWidget } from './CurrentWorkoutWidget';

/** Not needed for the first look at the screen. */
const TrainingLogWidget = lazyScreen(
  () => import('@/features/trainingLog/activities/TrainingLogWidget'),
);

/** The signed-in user's first screen, with what the app has for it so far. */
export default function DashboardScreen() {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const isKidsAccount = useAppSelector(isKids);
  const hasPlay = useAppSelector(hasPlayService);
  const day = useCurrentDay();
  useScrollToTop(scroll);

  // The diary is read with the first screen: the plan marks the meals that were logged.
  useLoadedDiary();
  useLoadedTargets();

  if (isKidsAccount && !hasPlay) return <EmptyScreen />;
  return (
    <View style={styles.screen}>
      <ScrollView ref={scroll}>
        {!isKidsAccount && (
          <View style={styles.plan}>
            <DietPlanWidget />
          </View>
        )}
        {hasPlay && (
          <View style={styles.activities}>
            <TrainingLogWidget date={day} />
          </View>
        )}
        {hasPlay && <DayMealWidget />}
        {!isKidsAccount && (
          <View style={styles.plan}>
            <PpWidget />
          </View>
        )}
      </ScrollView>
      <CurrentWorkoutWidget />
      {platformName === 'android' && <UsePromoLink />}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  plan: { padding: 16 },
  activities: { minHeight: 172 },
}));
