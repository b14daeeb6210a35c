/*
 * Owns the form that both steps share and reads from it which one to show: the calendar while
 * `days` is null, the meal list once it is set. The diet plan has to be known first; until then a
 * loader or an error with a retry is drawn. Submitting hands the chosen days to
 * `createListFromDiet`, and the preview of the new list takes over if the user is still here. The
 * hooks stand above the early returns, so the form's values last through each change of step.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { object } from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { useSecondTapIgnored } from '@/components/overlay/useSecondTapIgnored';
import { Text } from '@/components/Text';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import type { RecordId } from '@/core/RecordId';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { replace } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useLoadedDietPlan } from '@/features/diet/useLoadedDietPlan';
import type { ShoppingDietDay } from '../records';
import { CalendarPicker } from './CalendarPicker';
import { DaysList } from './DaysList';
import { notifyFailure } from '@/components/alerts/notifyFailure';
import { createListFromDiet } from '../actions';

/**
 * The steps import this with `import type`, which is erased, so the mutual imports make no cycle
 * at run time.
 */
export type DietListForm = AppForm<Values>;

type Values = {
  selectedDates: string[];
  withPartner: boolean;
  withExchangers: boolean;
  /** The chosen meals; none before the second step. */
  days: ShoppingDietDay[] | null;
};

/**
 * Both switches start on, and the null `days` opens the screen at the calendar.
 */
const EMPTY: Values = { selectedDates: [], withPartner: true, withExchangers: true, days: null };

/** Makes a shopping list from chosen days and meals of the diet plan. */
export default function GenerateFromDietScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const plan = useLoadedDietPlan(checkAuthError);
  const form = useAppForm<Values, { id: RecordId } | undefined>({
    defaultValues: EMPTY,
    rules: object({}),
    // The submit button is drawn only while `days` is set, so the empty array is a fallback for
    // the type.
    onSubmit: ({ days, withExchangers }, key) =>
      dispatch(createListFromDiet(key, days ?? [], withExchangers)),
    // `list` may be undefined; a focused screen then stays as it is.
    onSaved: (list) => {
      // Whoever is elsewhere by now finds it among the lists.
      if (!navigation.isFocused()) close();
      else if (list) replace('ShoppingList24Preview', { id: list.id });
    },
    onFailure: (failure) => notifyFailure(failure, 'Wystapił problem z utworzeniem listy'),
  });
  const { value: days } = useField(form, 'days');
  useSecondTapIgnored(days !== null); // the buttons of both steps lie at the same place

  // `status` matters only without a known plan, so a reload does not hide the steps as long as
  // `isKnown` stays true.
  if (!plan.isKnown) {
    // Any other status, not just a failure, falls through to the error with its retry.
    if (isOnItsWay(plan.status)) {
      return (
        <View style={styles.centre}>
          <Loading>
            <Text style={styles.loadingText}>Trwa pobieranie diety</Text>
          </Loading>
        </View>
      );
    }
    return (
      <View style={styles.centre}>
        <LoadingError errorText="Błąd pobierania diety" handleAction={plan.reload} />
      </View>
    );
  }
  // Going back from the meals clears `days` but not `selectedDates`, so the calendar returns with
  // its picks.
  if (!days) return <CalendarPicker form={form} />;
  return (
    <View style={styles.screen}>
      <DaysList form={form} days={days} />
      <Footer>
        <SubmitButton form={form} label="Utwórz listę" />
      </Footer>
    </View>
  );
}

/**
 * The inset is added to the padding: 34 gives 46, and 0 still leaves 12.
 */
function Footer({ children }: PropsWithChildren) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>{children}</View>;
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  centre: { flex: 1, justifyContent: 'center', backgroundColor: theme.bg },
  loadingText: { marginTop: 10, fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
  footer: { paddingTop: 12, borderTopWidth: 1, borderTopColor: theme.borderColorLight },
}));
