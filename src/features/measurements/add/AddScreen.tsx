import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { NumberInput } from '@/components/forms/NumberInput';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { Text } from '@/components/Text';
import { today } from '@/core/dates/day';
import { formatDay } from '@/core/dates/formatDay';
import { useAppForm } from '@/core/forms/useAppForm';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { useHeader } from '@/core/navigation/useHeader';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { update } from '../actions';
import { measurementTypes, validators } from '../measurementTypes';
import { getMeasurementsByType } from '../selectors';

const rules = v.object({ value: validators.default, date: v.string() });

/** Takes one value of one type for a day. */
export default function AddScreen({
  route,
}: {
  route: { params: RouteParams['MeasurementsAdd'] };
}) {
  const { type, date: givenDate } = route.params;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { label, units } = measurementTypes.find(({ key }) => key === type) ?? measurementTypes[0]!;
  const newest = useAppSelector((state) => getMeasurementsByType(state, type)[0]);
  const [openedOn] = useState(today); // midnight may pass before it is saved
  const form = useAppForm({
    defaultValues: { value: String(newest?.value ?? ''), date: givenDate ?? openedOn },
    rules,
    together: ['value', 'date'],
    onSubmit: ({ value, date }) =>
      dispatch(update([{ value: String(readDecimal(value)), date, type }])),
    onSaved: close,
  });
  const date = useWatch({ control: form.control, name: 'date' });
  useHeader({ title: formatDay(date, 'dd MMMM yyyy') });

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
