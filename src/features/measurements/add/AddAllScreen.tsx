/*
 * Shows one number field for each measurement type and saves the filled ones in a single update.
 * Fields, rules and default values are all built from measurementTypes, so a new type there
 * appears here without further change.
 */
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { NumberInput } from '@/components/forms/NumberInput';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { today } from '@/core/dates/day';
import { useAppForm } from '@/core/forms/useAppForm';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getAll, update } from '../actions';
import { measurementTypes, validators } from '../measurementTypes';
import { getLatestMeasurements } from '../selectors';

/**
 * Each field may stay empty, so that one can save just a few values.
 */
const rules = v.object(
  Object.fromEntries(measurementTypes.map(({ key }) => [key, validators.defaultOptional])),
);

/** Takes a value of each type and saves them all as today's. */
export default function AddAllScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  useUpToDate(getAll);
  const latest = useAppSelector(getLatestMeasurements);
  // A type without a measurement starts as an empty text, not as "undefined".
  const form = useAppForm<Record<string, string>>({
    defaultValues: Object.fromEntries(
      measurementTypes.map(({ key }) => [key, String(latest[key] ?? '')]),
    ),
    rules,
    onSubmit: async (values) => {
      // Read once on saving, so all entries carry the same day even around midnight.
      const date = today();
      // An empty field reads as undefined and drops out, while "57,5" becomes 57.5. Every field
      // that holds a number is sent, whether it was changed or not.
      const entries = measurementTypes.flatMap(({ key }) => {
        const value = readDecimal(values[key] ?? '');
        return value === undefined ? [] : [{ date, type: key, value }];
      });
      // Awaited so that a failed save rejects the submit.
      await dispatch(update(entries));
    },
    onSaved: close,
  });

  return (
    <FormScroll
      style={styles.screen}
      contentContainerStyle={styles.content}
      footer={<SubmitButton form={form} label="Aktualizuj pomiary" />}
    >
      {measurementTypes.map(({ key, label, units }) => (
        <NumberInput key={key} form={form} name={key} label={label} units={units} />
      ))}
    </FormScroll>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingTop: 20 },
}));
