import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { dietHeaderOptions } from '@/components/header/headerPresets';
import { Loading } from '@/components/Loading';
import { DayPager } from '@/components/pager/DayPager';
import { addDays } from '@/core/dates/day';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPartner } from '@/features/account/selectors';
import { KeepAwake } from '@/platform/KeepAwake';
import type { PlanMode } from '../records';
import { useLoadedDietPlan } from '../useLoadedDietPlan';
import { BrowseNav } from './BrowseNav';
import { BrowseDay } from './BrowseDay';
import { PartnerNav } from './PartnerNav';
import { BrowseCalendar } from './BrowseCalendar';
import { useShownDay } from './useShownDay';

/** The diet plan day by day, the user's own or the partner's. */
export default function DietPlanScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const { today, day, showDay, pager, onSettled } = useShownDay();
  const [isCalendarOpen, setCalendarOpen] = useState(false);

  useLayoutEffect(() => {
    navigation.setOptions(dietHeaderOptions({ title: 'Twój plan dietetyczny' }));
  }, [navigation]);

  // Only the first load hides the days: later ones fill them where they are.
  const isLoading = useLoadedDietPlan();
  const [isReady, setReady] = useState(!isLoading);
  if (!isLoading && !isReady) setReady(true);

  // The partnership may end while the partner's meals are on screen.
  const isLinked = useAppSelector(hasPartner);
  const [chosenMode, setChosenMode] = useState<PlanMode>('own');
  const mode = isLinked ? chosenMode : 'own';

  // By itself: within the markup it would be made anew for each day, and all pages with it.
  const renderDay = (index: number) => (
    <BrowseDay
      date={addDays(today, index)}
      today={today}
      mode={mode}
      showNextDay={() => pager.current?.next()}
    />
  );

  return (
    <View style={styles.screen}>
      <KeepAwake />
      {isReady ? (
        <>
          <BrowseNav
            day={day}
            today={today}
            showDay={showDay}
            pager={pager}
            openCalendar={() => setCalendarOpen(true)}
          />
          {isLinked && <PartnerNav mode={mode} onChoose={setChosenMode} />}
          <DayPager ref={pager} onSettled={onSettled} renderPage={renderDay} />
          <BrowseCalendar
            isOpen={isCalendarOpen}
            onClose={() => setCalendarOpen(false)}
            day={day}
            today={today}
            showDay={showDay}
          />
        </>
      ) : (
        <Loading />
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
