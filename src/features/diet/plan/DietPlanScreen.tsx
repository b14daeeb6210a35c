import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { dietHeaderOptions } from '@/components/header/headerPresets';
import { Loading } from '@/components/Loading';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPartner } from '@/features/account/selectors';
import { KeepAwake } from '@/platform/KeepAwake';
import { useLoadedDietPlan } from '../useLoadedDietPlan';
import { BrowseCalendar } from './BrowseCalendar';
import { BrowseDays } from './BrowseDays';
import { BrowseNav } from './BrowseNav';
import { PartnerNav } from './PartnerNav';
import { usePlanBrowse } from './usePlanBrowse';

/** The diet plan day by day, the user's own or the partner's. */
export default function DietPlanScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const isLoading = useLoadedDietPlan();
  const isLinked = useAppSelector(hasPartner);
  const { state, today, pager, browseDispatch, onSettled } = usePlanBrowse(!isLoading);

  useLayoutEffect(() => {
    navigation.setOptions(dietHeaderOptions({ title: 'Twój plan dietetyczny' }));
  }, [navigation]);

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
            onSettled={onSettled}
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
