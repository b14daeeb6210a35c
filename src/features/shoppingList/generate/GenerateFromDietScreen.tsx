import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormButton } from '@/components/FormButton';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { useSecondTapIgnored } from '@/components/overlay/useSecondTapIgnored';
import { Text } from '@/components/Text';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { replace } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useLoadedDietPlan } from '@/features/diet/useLoadedDietPlan';
import type { ShoppingDietDay } from '../records';
import { CalendarPicker } from './CalendarPicker';
import { DaysList } from './DaysList';
import { notifyFailure } from '@/components/alerts/notifyFailure';
import { uuidv4 } from '@/core/uuidv4';
import { createListFromDiet } from '../actions';

/** Makes a shopping list from chosen days and meals of the diet plan. */
export default function GenerateFromDietScreen() {
  const styles = useStyles();
  const plan = useLoadedDietPlan(checkAuthError);

  const [selectedDates, setSelectedDates] = useState<string[]>([]);
  const [options, setOptions] = useState({ withPartner: true, withExchangers: true });
  const [days, setDays] = useState<ShoppingDietDay[] | null>(null);
  useSecondTapIgnored(days !== null); // the buttons of both steps lie at the same place

  if (!plan.isKnown) {
    if (isOnItsWay(plan.status)) {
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
        <LoadingError errorText="Błąd pobierania diety" handleAction={plan.reload} />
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
  const [key] = useState(uuidv4);

  const generate = async () => {
    try {
      const list = await dispatch(createListFromDiet(key, days, withExchangers));
      // Whoever has gone back finds the new list among the others.
      if (list && navigation.isFocused()) replace('ShoppingList24Preview', { id: list.id });
    } catch (failure) {
      notifyFailure(failure, 'Wystapił problem z utworzeniem listy');
    }
  };
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
      <FormButton label="Utwórz listę" btnAction={generate} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  centre: { flex: 1, justifyContent: 'center', backgroundColor: theme.bg },
  loadingText: { marginTop: 10, fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
  footer: { paddingTop: 12, borderTopWidth: 1, borderTopColor: theme.borderColorLight },
}));
