/*
 * Lays out the form for changing the amount of a diary entry and works out its energy and
 * nutrients while the amount is typed. The screen that uses it owns the form and supplies the
 * picture, the values per unit and whatever stands behind the amount. `useEntryHeader` goes with
 * it: the screen calls that hook for the remove button and passes its `isRemoving` on to the form,
 * so that saving is blocked during a removal.
 */
import { useWatch } from 'react-hook-form';
import { useState, type ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { HeaderBtnRemove } from '@/components/header/HeaderBtnRemove';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextInput } from '@/components/TextInput';
import { TextSemiBold } from '@/components/TextSemiBold';
import type { AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { readDecimal } from '@/core/numbers/decimals';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { calculateParam } from '../calculateParam';
import { getAll } from '../actions/getAll';
import { unitLabel } from '@/features/products/product';
import type { Product } from '@/features/products/records';
import { NutritionsColors, NutritionsLabels } from '@/features/products/tables';
import { useHeader } from '@/core/navigation/useHeader';

/** What the screens of a product and of a meal share: an amount, and what it would hold. */

export type EntryValues = { qty: string; variantIndex: number };

/**
 * `nutrition` and `unitSize` must speak of the same measure: values per gram need a unit size in
 * grams, values per portion need it in portions.
 */
type Props = {
  /**
   * `qty` is kept as the text that was typed, and is read as a number just where it is calculated
   * with.
   */
  form: AppForm<EntryValues>;
  name: string;
  picture: ReactNode;
  /** What one gram or one portion holds. */
  nutrition: Partial<Product['per_gram']>;
  /** How many grams or portions there are in one of the amount's unit. */
  unitSize: number;
  /** The entry is being removed: a save would bring it back. */
  isRemoving: boolean;
  /** Stands behind the amount. */
  children: ReactNode;
};

/**
 * What is left in `holding` is `nutrition` and `unitSize`, passed on to `Nutrition` as they are. A
 * new prop that isn't picked out here would go there too.
 */
export function EntryForm({ form, name, picture, isRemoving, children, ...holding }: Props) {
  const styles = useStyles();
  useUpToDate(getAll);
  return (
    <FormScroll style={styles.screen} contentContainerStyle={styles.content}>
      <TextBlack accessibilityRole="header" style={styles.name}>
        {name}
      </TextBlack>
      <View style={styles.preview}>
        <View style={styles.picture}>{picture}</View>
        <Nutrition form={form} {...holding} />
      </View>
      <View style={styles.amount}>
        <InputQty form={form} />
        {children}
      </View>
      <SubmitButton form={form} isInline label="Zapisz zmiany" disabled={isRemoving} />
    </FormScroll>
  );
}

/**
 * `Object.entries` gives its keys as plain strings; the cast brings back the names, so that they
 * can index the colours and the nutrition. The order of the labels is the order of the lines.
 */
const nutrients = Object.entries(NutritionsLabels) as [keyof typeof NutritionsLabels, string][];

/** Follows the amount while it is typed. */
function Nutrition({ form, nutrition, unitSize }: Pick<Props, 'form' | 'nutrition' | 'unitSize'>) {
  const styles = useStyles();
  const theme = useTheme();
  // Watched here and not in `EntryForm`, so typing redraws the preview without drawing the whole
  // form again through this watch.
  const qty = useWatch({ control: form.control, name: 'qty' });
  // Text that can't be read as a number, such as an empty field, counts as 0 and the preview shows
  // zeros. Otherwise "2" with a unit of 20 g makes 40, and at 3.1 kcal a gram the energy is 124.
  // Energy is shown whole, the nutrients with up to two decimals.
  const amount = (readDecimal(qty) || 0) * unitSize;
  return (
    <View style={styles.nutrition}>
      <View accessible style={styles.energyRow}>
        <Icon name="flame" size={22} color={theme.colorPrimary} />
        <TextBlack style={styles.energy}>
          {calculateParam(nutrition.calories ?? 0, amount, true)}
        </TextBlack>
        <Text style={styles.unit}>kcal</Text>
      </View>
      {nutrients.map(([key, label]) => (
        <View key={key} accessible style={styles.nutrient}>
          <View style={[styles.square, { backgroundColor: NutritionsColors[key] }]} />
          <Text style={styles.unit}>
            <TextSemiBold style={styles.grams}>
              {calculateParam(nutrition[key] ?? 0, amount)} g
            </TextSemiBold>{' '}
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Enough for amounts such as "1000" or "12.5". It limits typing and not what the form may hold, as
 * a longer stored amount raises the limit in `InputQty`.
 */
const USUAL_LENGTH = 4;

/**
 * The limit follows the present text: "120.5" allows 5 characters, and once it is shortened to
 * "120" the limit is 4 again. The whole text is selected on focus, so typing replaces the old
 * amount at once.
 */
function InputQty({ form }: Pick<Props, 'form'>) {
  const styles = useStyles();
  const theme = useTheme();
  const { value, onChange, onBlur, error, touched, disabled } = useField(form, 'qty');
  // An error shows just after the field has been touched, so a form that opens with an invalid
  // amount isn't marked red at once. The border, the hint and `aria-invalid` all follow this one
  // flag.
  const isWrong = touched && error !== undefined;
  return (
    <TextInput
      accessibilityLabel="Ile?"
      placeholder="Ile?"
      placeholderTextColor={theme.inputPlaceholder}
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      editable={!disabled}
      keyboardType="decimal-pad"
      // The amount of an entry may be longer than what one types.
      maxLength={Math.max(USUAL_LENGTH, value.length)}
      selectTextOnFocus
      accessibilityHint={isWrong ? error : undefined}
      aria-invalid={isWrong}
      style={[styles.field, styles.qty, isWrong && styles.failed]}
    />
  );
}

/** A unit that can't be changed. */
export function SingleVariant({ label }: { label: string }) {
  // `flex: 1` in the style fills the width beside the amount, and a long unit is cut to one line
  // so that the row keeps its height.
  const styles = useStyles();
  return (
    <View style={styles.variant}>
      <Text numberOfLines={1} style={styles.variantText}>
        {unitLabel(label)}
      </Text>
    </View>
  );
}

export const REMOVAL_QUESTION = 'Czy na pewno chcesz usunąć ten wpis z dziennika?';

/** Sets the title and the button that removes the entry and closes the screen. Returns that action too. */
export function useEntryHeader(title: string, remove: (() => Promise<void>) | null) {
  // `close` comes from a hook, so it has to be taken here, during the render, and not inside the
  // action that uses it later.
  const close = useCloseScreen();
  const [isRemoving, setRemoving] = useState(false);
  // If the removal fails, the `await` throws: the flag is reset by `finally`, but the keyboard and
  // the screen stay as they are and the error goes on to the caller. With `remove` null the whole
  // chain is skipped, and the screen just closes.
  const removeAndClose = async () => {
    // Set before the request starts, so that saving is already blocked while the removal is under
    // way.
    setRemoving(true);
    await remove?.().finally(() => setRemoving(false));
    Keyboard.dismiss();
    close();
  };
  // Without a `remove` there is no button in the header. With one, the button gets the question
  // along with the action, so the text to confirm and what it leads to stay together.
  useHeader({
    title,
    headerRight: remove
      ? () => <HeaderBtnRemove question={REMOVAL_QUESTION} handlePress={removeAndClose} />
      : undefined,
  });
  // The screen can start the same removal from elsewhere; that path doesn't pass through the
  // header button, so its question isn't asked here.
  return { removeAndClose, isRemoving };
}

/**
 * In the preview the picture may shrink from its 180 while the figures may not, so a narrow screen
 * takes width from the picture first. `failed` stands last in the field's style array, which lets
 * its red replace the usual border colour.
 */
const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingBottom: 24 },
  name: {
    paddingVertical: 14,
    paddingHorizontal: 16,
    fontSize: 20,
    lineHeight: 25,
    color: theme.colorPrimary,
  },
  preview: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  picture: { width: 180, flexShrink: 1 },
  // "120.5 g Węglowodany" stays on one line, also where the picture has to give way.
  nutrition: { flexGrow: 1, flexBasis: 160, flexShrink: 0, justifyContent: 'center', gap: 4 },
  energyRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  energy: { fontSize: 24, lineHeight: 30, color: theme.colorPrimary },
  unit: { flexShrink: 1, fontSize: 14, lineHeight: 19, color: theme.inputPlaceholder },
  nutrient: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { width: 10, height: 10, borderRadius: 2 },
  grams: { fontSize: 15, color: theme.colorPrimary },
  amount: { flexDirection: 'row', gap: 12, marginVertical: 20, paddingHorizontal: 16 },
  field: {
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 8,
  },
  qty: { width: 80, paddingVertical: 0, fontSize: 18, textAlign: 'right', color: theme.inputColor },
  failed: { borderColor: '#e00735' },
  variant: { flex: 1, justifyContent: 'center' },
  variantText: { fontSize: 16, color: theme.colorPrimary },
}));
