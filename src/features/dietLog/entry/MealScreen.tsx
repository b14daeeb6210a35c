/*
 * Edits how many portions of one meal were eaten and removes the meal from the diary. The meal
 * comes with the route, but the diary's own copy is preferred when the store holds one. That one
 * record fills the form, gives the nutrition figures and is the base of both requests, the new
 * amount and the removal. Typing and the menu of usual portions write to the same text field, so
 * both go through the same rules before anything is sent.
 */
import * as v from 'valibot';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PopupMenu } from '@/components/PopupMenu';
import { decimal } from '@/core/forms/rules';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { addOnce } from '../actions/addOnce';
import { addProduct, newAmountOf, removalOf, removeProduct } from '../actions/changeEntry';
import { nutritionPerPortion } from '../nutritionPerPortion';
import { hasPicture } from '@/features/products/product';
import { getEntryByKey } from '../selectors';
import { slotName, slotTitle } from '../slotTitle';
import { EntryForm, SingleVariant, useEntryHeader, type EntryValues } from './EntryForm';

const WRONG_PORTIONS = 'Podaj poprawną liczbę porcji (0.1 - 10)';

/**
 * The quantity is checked as text and becomes a number when it is sent. `variantIndex` is here
 * because the form's values are shared with products; a meal leaves it at 0.
 */
const rules = v.object({
  qty: v.pipe(
    v.string(),
    v.nonEmpty('To Pole jest wymagane.'),
    decimal.isNumber('Błędnie wypełnione pole.'),
    decimal.isBetween(0.1, 10, WRONG_PORTIONS),
  ),
  variantIndex: v.number(),
});

/** How many portions of a meal were eaten: one of the user's own, or one of the plan. */
export default function MealScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { meal: opened, mode = 'set', allowRemove = true } = useRouteParams('DietLogMeal');
  // The store is read on each render, so a change to the entry shows here. `opened` serves while
  // the diary has nothing under that key.
  const stored = useAppSelector((state) => getEntryByKey(state, opened.key));
  const meal = stored ?? opened;

  // A value of 0 starts the field at `1`, since a `0` would fail the rules at once.
  const form = useAppForm<EntryValues>({
    defaultValues: { qty: String(meal.value || 1), variantIndex: 0 },
    rules,
    of: meal.key,
    follows: stored !== undefined,
    onSubmit: ({ qty }, key) => {
      // The rules have let the text through by now, so `readDecimal` is taken to give a number.
      const request = newAmountOf(meal, readDecimal(qty)!);
      return dispatch(mode === 'add' ? addOnce(key, { ...request, mode }) : addProduct(request));
    },
    onSaved: close,
  });
  const remove = () => dispatch(removeProduct({ ...removalOf(meal), mode }));
  const title = slotTitle(slotName(meal.meal_lp), meal.date);
  const { isRemoving } = useEntryHeader(title, allowRemove ? remove : null);

  // `unitSize` is 1 because the nutrition is already that of one portion: an entry of 3 portions
  // with 1080 kcal gives 360, and half a portion then counts 180.
  return (
    <EntryForm
      form={form}
      name={meal.title}
      picture={
        <Picture
          uri={hasPicture(meal.img) ? meal.img : null}
          placeholder="meal_placeholder"
          style={styles.picture}
        />
      }
      nutrition={nutritionPerPortion(meal)}
      unitSize={1}
      isRemoving={isRemoving}
    >
      <InputQtyMealMenu form={form} />
      <SingleVariant label={meal.variant_label} />
    </EntryForm>
  );
}

const portions = [
  { label: 'Cała porcja', value: '1' },
  { label: '3/4 porcji', value: '0.75' },
  { label: '1/2 porcji', value: '0.5' },
  { label: '1/4 porcji', value: '0.25' },
];

/** The usual portions, to be chosen instead of typed. */
function InputQtyMealMenu({ form }: { form: AppForm<EntryValues> }) {
  const styles = useStyles();
  const theme = useTheme();
  const { value: current, onChange, disabled } = useField(form, 'qty');
  // The comparison is of text with the comma turned into a point: `0,5` ticks the half portion,
  // while `0.50` ticks nothing.
  return (
    <PopupMenu
      label="Wybierz porcję"
      items={portions.map(({ label, value }) => ({
        label,
        disabled,
        checked: current.replace(',', '.') === value,
        onPress: () => onChange(value),
      }))}
      style={styles.menu}
    >
      <Icon name="chevron-down" size={18} color={theme.colorPrimary} />
    </PopupMenu>
  );
}

const useStyles = makeStyles((theme) => ({
  picture: { width: '100%', height: 120, borderRadius: 12 },
  menu: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -8,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 8,
  },
}));
