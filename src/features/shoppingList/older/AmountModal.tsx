/*
 * Shows a card for changing how much of one product is to be bought, or for taking the product off
 * the list. The outer component decides whether the card is open and which product it shows; the
 * inner form holds the amount as text and the unit. Typing, the clear button and the step buttons
 * all write the same amount field, so the rules judge one text whichever way it came about. Saving
 * and removing both dispatch store actions, and the card closes once either has succeeded.
 */
import { View } from 'react-native';
import { check, object, pipe, string } from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { IconButton } from '@/components/IconButton';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { readDecimal, withComma } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { removeProduct, updateProduct } from './actions';
import { toNumber } from '../list/sections';
import { UnitChoice } from '../product/UnitChoice';
import { useLastKnown } from '@/core/loading/useLastKnown';
import type { ShoppingProduct } from '../records';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { PillButton } from '@/components/PillButton';
import type { RecordId } from '@/core/RecordId';

type Props = { isOpen: boolean; onClose: () => void; listId: RecordId; product?: ShoppingProduct };

/** How much of a product to buy, or none at all. */
export function AmountModal({ isOpen, onClose, listId, product }: Props) {
  // Whether the card is open follows the product prop itself, while its label and form are drawn
  // from this value. The key on the form ties its state to one product: another id mounts a new
  // form with fresh defaults.
  const shown = useLastKnown(product);
  return (
    <ModalCard
      isOpen={isOpen && product !== undefined}
      onClose={onClose}
      label={shown?.title ?? 'Produkt'}
      isFirm
    >
      {shown && <AmountForm key={shown.id} product={shown} listId={listId} onClose={onClose} />}
    </ModalCard>
  );
}

/** What can't be saved only disables the button. */
const rules = object({
  amount: pipe(
    string(),
    check((text) => (readDecimal(text) ?? 0) > 0),
  ),
});

/**
 * Each text serves as key, label and number at once, so it must stay readable by Number: '+10'
 * gives 10 and '-100' gives -100.
 */
const STEPS = ['-100', '-10', '-1', '+1', '+10', '+100'];
/**
 * Counts characters, a comma included, and limits typing only; the steps may go past it.
 */
const MOST_TYPED = 4;

type AmountFormProps = { product: ShoppingProduct; listId: RecordId; onClose: () => void };

function AmountForm({ product, listId, onClose }: AmountFormProps) {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  // A product without an amount starts at 1, but a stored 0 stays 0, which the rules refuse until
  // it is raised. An empty unit becomes 'szt.'.
  const form = useAppForm({
    of: product.id,
    together: ['amount', 'units'],
    defaultValues: {
      amount: withComma(toNumber(product.amount ?? 1)),
      units: product.units || 'szt.',
    },
    rules,
    // The product is spread first, so its other fields go along unchanged and the form's amount
    // and units replace the old ones. The amount turns from text back into a number here; the
    // rules accept only text that reads as more than 0.
    onSubmit: ({ amount, units }) =>
      dispatch(updateProduct({ ...product, listId, amount: readDecimal(amount), units })),
    onSaved: onClose,
  });
  const amount = useField(form, 'amount');
  const units = useField(form, 'units');

  // The sum never goes below zero: '5' with '-10' makes -5 and is written as 0, while '250' with
  // '+100' becomes 350. Text that can't be read counts as NaN, and as NaN > 0 is false, that ends
  // at 0 too, whichever step was pressed.
  const handleUpdate = (step: string) => {
    const sum = (readDecimal(amount.value) ?? NaN) + Number(step);
    amount.onChange(withComma(sum > 0 ? sum : 0));
  };
  // Removal goes past the form and its rules, so it works with an amount that can't be saved. Its
  // then runs only on success; after a failure the card stays open.
  return (
    <View style={styles.body}>
      <View style={styles.field}>
        {amount.value !== '' && (
          <IconButton
            icon="close-circle"
            label="Wyczyść ilość"
            iconSize={22}
            color={theme.inputPlaceholder}
            action={() => amount.onChange('0')}
          />
        )}
        <TextInput
          accessibilityLabel={`Ilość, ${units.value}`}
          value={amount.value}
          onChangeText={(text) => amount.onChange(text.replace(/\s/g, ''))}
          placeholder="Podaj ilość..."
          placeholderTextColor={theme.inputPlaceholder}
          keyboardType="numeric"
          // Steps may lead to more characters, which the phone would cut off.
          maxLength={Math.max(MOST_TYPED, amount.value.length)}
          style={styles.input}
        />
        <Text style={styles.unit}>{units.value}</Text>
      </View>
      <View style={styles.steps}>
        {STEPS.map((step) => (
          <PressableOpacity
            key={step}
            accessibilityLabel={step}
            onPress={() => handleUpdate(step)}
            style={styles.step}
          >
            <Text style={styles.stepText}>{step}</Text>
          </PressableOpacity>
        ))}
      </View>
      <UnitChoice value={units.value} onChange={units.onChange} />
      <OnePressAtATime>
        <SubmitButton form={form} label="Dalej" />
        <PillButton
          label="Usuń produkt"
          icon="trash-outline"
          iconSize={18}
          isThin
          height={44}
          fontSize={15}
          onPress={() => dispatch(removeProduct({ listId, id: product.id })).then(onClose)}
          style={styles.remove}
        />
      </OnePressAtATime>
    </View>
  );
}

/**
 * The input may shrink to nothing (minWidth 0), which leaves the unit its column of at least 52.
 * The steps share their row equally through flex.
 */
const useStyles = makeStyles((theme) => ({
  body: { gap: 14, paddingVertical: 20 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    marginHorizontal: 20,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontSize: 20,
    textAlign: 'center',
    color: theme.inputColor,
  },
  unit: {
    minWidth: 52,
    paddingVertical: 6,
    borderLeftWidth: 1,
    borderLeftColor: theme.inputBorder,
    fontSize: 15,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
  steps: { flexDirection: 'row', gap: 6, marginHorizontal: 20 },
  step: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderRadius: 10,
    backgroundColor: theme.borderColorLightSecond,
  },
  stepText: { fontSize: 15, color: theme.colorPrimary },
  remove: { alignSelf: 'center', gap: 6, minWidth: 160, paddingHorizontal: 18 },
}));
