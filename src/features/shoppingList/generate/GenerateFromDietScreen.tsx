import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { FormButton } from '@/components/FormButton';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { useSecondTapIgnored } from '@/components/overlay/useSecondTapIgnored';
import { Text } from '@/components/Text';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { getErrorText } from '@/core/errors/getErrorText';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { replace } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import { useLoadedDietPlan } from '@/features/diet/useLoadedDietPlan';
import { useMakeList } from '../create/useMakeList';
import type { ShoppingDietDay } from '../records';
import { createExtendedDietListAPI } from '../requests';
import { updateAllowRefreshList } from '../store';
import { CalendarPicker } from './CalendarPicker';
import { DaysList } from './DaysList';

/** Makes a shopping list from chosen days and meals of the diet plan. */
export default function GenerateFromDietScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isPlanThere = useAppSelector(({ diet }) => diet.dietPlan.loaded);
  const isLoading = isOnItsWay(useLoadedDietPlan(checkAuthError).status);
  // A later reload of the plan keeps the step on screen.
  const [wasThere, setWasThere] = useState(isPlanThere);
  if (isPlanThere && !wasThere) setWasThere(true);

  const [selectedDates, setSelectedDates] = useState<string[]>([]);
  const [options, setOptions] = useState({ withPartner: true, withExchangers: true });
  const [days, setDays] = useState<ShoppingDietDay[] | null>(null);
  useSecondTapIgnored(days !== null); // the buttons of both steps lie at the same place

  if (!wasThere) {
    if (isLoading) {
      return (
        <View style={styles.centre}>
          <View>
            <Loading />
            <Text style={styles.loadingText}>Trwa pobieranie diety</Text>
          </View>
        </View>
      );
    }
    return (
      <View style={styles.centre}>
        <LoadingError
          errorText="Błąd pobierania diety"
          handleAction={() => dispatch(getDietPlan(true)).catch(checkAuthError)}
        />
      </View>
    );
  }
  if (!days) {
    return (
      <CalendarPicker
        selectedDates={selectedDates}
        setSelectedDates={setSelectedDates}
        options={options}
        setOptions={setOptions}
        onChosen={setDays}
      />
    );
  }
  return (
    <View style={styles.screen}>
      <DaysList days={days} setDays={setDays} goBack={() => setDays(null)} />
      <BtnGenerate days={days} withExchangers={options.withExchangers} />
    </View>
  );
}

function BtnGenerate({
  days,
  withExchangers,
}: {
  days: ShoppingDietDay[];
  withExchangers: boolean;
}) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isPending, setIsPending] = useState(false);
  const makeList = useMakeList();

  const generate = async () => {
    setIsPending(true);
    try {
      const list = await makeList(
        async () => (await createExtendedDietListAPI(days, withExchangers)).items?.[0] ?? null,
        ({ from_date, to_date }) => from_date === days[0]?.date && to_date === days.at(-1)?.date,
      );
      dispatch(updateAllowRefreshList(true));
      // Whoever has gone back finds the new list among the others.
      if (list?.id && navigation.isFocused()) replace('ShoppingList24Preview', { id: list.id });
    } catch (failure) {
      const title = getErrorText(failure) ?? 'Wystapił problem z utworzeniem listy';
      BaseNotify({ title, duration: 5000, componentProps: { type: 'error' } });
      checkAuthError(failure);
    }
    setIsPending(false);
  };
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
      <FormButton label="Utwórz listę" btnAction={generate} pending={isPending} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  centre: { flex: 1, justifyContent: 'center', backgroundColor: theme.bg },
  loadingText: { marginTop: 10, fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
  footer: { paddingTop: 12, borderTopWidth: 1, borderTopColor: theme.borderColorLight },
}));
