import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useReducer, useRef } from 'react';
import { View } from 'react-native';
import type { DayPagerHandle } from '@/components/DayPager';
import { dietHeaderOptions } from '@/components/header/headerPresets';
import { Loading } from '@/components/Loading';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPartner } from '@/features/account/selectors';
import { KeepAwake } from '@/platform/KeepAwake';
import { useCurrentDay } from '../dayMeal/useCurrentDay';
import { useLoadedDietPlan } from '../useLoadedDietPlan';
import { BrowseCalendar } from './BrowseCalendar';
import { BrowseDays } from './BrowseDays';
import { BrowseNav } from './BrowseNav';
import { movePager } from './movePager';
import { PartnerNav } from './PartnerNav';
import { planBrowseDefaults, tabReducer, type PlanBrowseAction } from './tabReducer';

/** The diet plan day by day, the user's own or the partner's. */
export default function DietPlanScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const pager = useRef<DayPagerHandle>(null);
  const isLoading = useLoadedDietPlan();
  const today = useCurrentDay();
  const isLinked = useAppSelector(hasPartner);
  const [state, dispatch] = useReducer(tabReducer, { ...planBrowseDefaults, init: !isLoading });
  if (!isLoading && !state.init) dispatch({ type: 'INIT' });

  useLayoutEffect(() => {
    navigation.setOptions(dietHeaderOptions({ title: 'Twój plan dietetyczny' }));
  }, [navigation]);

  const browseDispatch = (action: PlanBrowseAction) => {
    movePager(pager.current, action, today);
    dispatch(action);
  };
  // The partnership may end while the partner's meals are on screen.
  const mode = isLinked ? state.mode : 'own';

  return (
    <View style={styles.screen}>
      <KeepAwake />
      {state.init ? (
        <>
          <BrowseNav index={state.index} today={today} dispatch={browseDispatch} />
          {isLinked && <PartnerNav mode={mode} dispatch={browseDispatch} />}
          <BrowseDays
            mode={mode}
            today={today}
            swiperRef={pager}
            browseDispatch={browseDispatch}
            // Only noted: moving the pager to where it rests would stop the next swipe.
            onSettled={(index) => dispatch({ type: 'UPDATE_BY_INDEX', index })}
          />
          <BrowseCalendar
            show={state.showCalendar}
            index={state.index}
            today={today}
            browseDispatch={browseDispatch}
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
