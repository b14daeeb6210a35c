/*
 * Takes a single value for the type named in the route and saves it through the same update as the
 * form for all types. The field starts with the current value of that type, and the day comes from
 * the route or, without one, from the clock. The header shows the day that the value is meant for.
 */
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { NumberInput } from '@/components/forms/NumberInput';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { Text } from '@/components/Text';
import { today } from '@/core/dates/day';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useAppForm } from '@/core/forms/useAppForm';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { useHeader } from '@/core/navigation/useHeader';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getAll, update } from '../actions';
import { measurementTypes, validators } from '../measurementTypes';
import { currentOf, getMeasurementsByType } from '../selectors';

/**
 * Unlike in the form for all types, the one field here uses the required rule and not the optional
 * one.
 */
const rules = v.object({ value: validators.default });

/** Takes one value of one type, for the day that was chosen or else for today. */
export default function AddScreen({
  route,
}: {
  route: { params: RouteParams['MeasurementsAdd'] };
}) {
  const { type, date: chosenDay } = route.params;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // An unknown type borrows the label and units of the first one, so the screen can still be
  // drawn.
  const { label, units } = measurementTypes.find(({ key }) => key === type) ?? measurementTypes[0]!;
  useUpToDate(getAll);
  // Looked up by type alone, so the starting value is not tied to the chosen day.
  const newest = useAppSelector((state) => currentOf(getMeasurementsByType(state, type)));
  // Serves the header only; saving asks today() itself.
  const currentDay = useCurrentDay();
  const form = useAppForm({
    defaultValues: { value: String(newest?.value ?? '') },
    rules,
    // The day is read at the moment of saving and not of opening: a form opened at 23:59 and saved
    // the next morning counts for the new day. A typed "32," is sent as "32".
    onSubmit: ({ value }) =>
      dispatch(update([{ value: String(readDecimal(value)), date: chosenDay ?? today(), type }])),
    onSaved: close,
  });
  // A chosen day stays fixed in the title, otherwise the current day is shown.
  useHeader({ title: formatDay(chosenDay ?? currentDay, 'dd MMMM yyyy') });

  return (
    <FormScroll style={styles.screen} footer={<SubmitButton form={form} label="Zapisz pomiar" />}>
      <Text accessibilityRole="header" style={styles.heading}>
        {label}
      </Text>
      <NumberInput
        ref={useFocusOnOpen()}
        form={form}
        name="value"
        label="Podaj wartość..."
        units={units}
        maxLength={6}
      />
    </FormScroll>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  heading: {
    paddingHorizontal: 25,
    paddingVertical: 30,
    fontSize: 28,
    fontWeight: 'bold',
    textAlign: 'center',
    color: theme.colorPrimary,
  },
}));
