/*
 * Shows one product in a full-screen modal, works out its energy and nutrients for the amount
 * typed, and saves that amount to a meal slot. `prepareProduct` runs first, so a catalogue product
 * and a logged meal go through the same form. The form holds the amount as text and the unit as an
 * index into the variants; both `Params` and the request are derived from these two. `Variants`
 * changes the unit through a bottom sheet and resets the amount with it. Saving and removing both
 * end in `handleSuccess`, closing without either in `handleClose`.
 */
import { useRef } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as v from 'valibot';
import { announce } from '@/components/announce';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormButton } from '@/components/FormButton';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { sleep } from '@/core/sleep';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { useIfThere } from '@/core/useIfThere';
import { addProduct, removeProduct } from '../actions/changeEntry';
import { calculateParam } from '../calculateParam';
import { selectedUnitIndex, unitLabel } from '@/features/products/product';
import type { ProductVariant } from '@/features/products/records';
import { weightInfoIDs } from '@/features/products/tables';
import { prepareProduct, type ModalRecord } from './prepareProduct';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { RoundButton } from '@/components/RoundButton';
import { addOnce } from '../actions/addOnce';

type Props = {
  /**
   * This alone opens and closes the modal; `product` only decides whether there is content in it.
   */
  show: boolean;
  date: string;
  /**
   * Sent as `meal_lp`: together with `date` it names the slot that the entry belongs to.
   */
  lp: number;
  /** It stays while the modal fades out. */
  product: ModalRecord | null;
  handleClose: () => void;
  /** It was logged or removed. */
  handleSuccess: () => void;
};

/** Asks how much of a product to log: whole amounts of one of its units. */
export function ProductModal({ show, product, handleClose, ...slot }: Props) {
  // `...slot` carries `date`, `lp` and `handleSuccess`. With a null product the modal has no
  // content, so `ProductAmount` can count on a record.
  return (
    <FullScreenModal isOpen={show} onClose={handleClose} label="Ilość produktu">
      {product && <ProductAmount {...slot} handleClose={handleClose} record={product} />}
    </FullScreenModal>
  );
}

/**
 * The amount stays text until it is submitted. The pattern wants at least one digit other than
 * zero and nothing but digits: '7' and '007' pass, while '', '0', '2.5' and '2,5' fail. The submit
 * button tests against the same rule, so both must agree on what is valid.
 */
const rules = v.object({
  amount: v.pipe(v.string(), v.regex(/^0*[1-9]\d*$/, 'Podaj liczbę całkowitą')),
  unitIndex: v.number(),
});

/**
 * The record is required here, in contrast to `product` in `Props`, which may be null.
 */
type AmountProps = Omit<Props, 'show' | 'product'> & { record: ModalRecord };

/**
 * A negative index, which would point at no unit, becomes 0, the first one. The list of units must
 * therefore hold at least one.
 */
const firstUnitIndex = (product: ReturnType<typeof prepareProduct>) =>
  Math.max(0, selectedUnitIndex(product));

/** Made anew at each opening. */
function ProductAmount({ date, lp, record, handleClose, handleSuccess }: AmountProps) {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // A record without a `title` comes back as it is; one with a `title` is turned into a product
  // with a single unit.
  const product = prepareProduct(record);
  // The defaults matter for a plain product: it starts at '100' and offers no removal.
  const { id, type, variants: units, selected_value = '100', allowRemove = false } = product;
  // Without a mode the record counts as a new addition, which decides below how it is sent.
  const { mode = 'add' } = product;
  // Shared by saving and removing, so both speak of the same slot and the same item.
  const slot = { date, meal_lp: lp, id, type };

  // The amount starts from `selected_variant_value`, or from `selected_value` if that is missing
  // or 0. A product last logged as 50 starts at '50', one never logged at '100', and a meal entry
  // of two portions at '2'. Both fields are plain form values, so the unit can be changed without
  // touching the record.
  const form = useAppForm({
    defaultValues: {
      amount: String(product.selected_variant_value || selected_value),
      unitIndex: firstUnitIndex(product),
    },
    rules,
    together: ['amount', 'unitIndex'],
    of: [date, lp, mode, type, id].join(' '),
    // `unitIndex` is a position in the list, so it is translated here into the variant's own id.
    // With 'kromka' at position 1 and id 3, the request carries 3.
    onSubmit: ({ amount, unitIndex }, key) => {
      // Leading zeros pass the rule and vanish here: '007' is sent as 7.
      const value = parseInt(amount, 10);
      const request = { ...slot, variant_id: units[unitIndex]!.id, value };
      // Only an addition takes the form's `key` along. Any other mode goes to `addProduct` without
      // one, and the mode is part of the request either way.
      return dispatch(
        mode === 'add' ? addOnce(key, { ...request, mode }) : addProduct({ ...request, mode }),
      );
    },
    onSaved: handleSuccess,
  });
  // `disabled` is taken from this field and locks the unit picker as well, so the amount and its
  // unit can't drift apart while the input is locked.
  const { value: amount, onChange: setAmount, disabled } = useField(form, 'amount');
  const { value: unitIndex, onChange: setUnitIndex } = useField(form, 'unitIndex');
  // `value` of a unit is its weight in grams. With a 'kromka' of 30 g and '7' typed, `Params` gets
  // 210. Text that is no number, such as '2,5', counts as 0 there, so the figures never show NaN
  // because of the input.
  const unit = units[unitIndex]!;

  // The modal can be closed while the removal is still under way, so success is reported through
  // `useIfThere` and not directly.
  const succeed = useIfThere(handleSuccess);
  // Unlike saving, this doesn't pass through the form, so neither the rule for the amount nor the
  // form's own handling of success applies.
  const remove = async () => {
    Keyboard.dismiss();
    // Removal is sent as a negative amount: an entry of '2' gives -2. It is taken from the record
    // and not from the field, so what the user has typed meanwhile doesn't count.
    const value = -parseInt(selected_value, 10);
    // The unit, too, is the one in the record, not the one chosen in the sheet. If the dispatch
    // rejects, `succeed` is not reached.
    await dispatch(removeProduct({ ...slot, variant_id: product.selected_variant_id, value }));
    succeed();
  };

  return (
    <AboveKeyboard style={{ paddingTop: insets.top }}>
      <Picture
        uri={type === 'user_meal' ? null : product.img}
        placeholder="meal_placeholder"
        style={styles.picture}
      />
      <RoundButton
        icon="close-circle"
        label="Zamknij"
        size={42}
        iconSize={42}
        color="#000"
        face="#fff"
        action={handleClose}
        style={[styles.close, { top: insets.top + 8 }]}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom: insets.bottom + 24 }}
      >
        <Heading size={20} numberOfLines={2} style={styles.name}>
          {product.value}
        </Heading>
        <Params perGram={product.per_gram} value={unit.value * (Number(amount) || 0)} />
        <View style={styles.choice}>
          <TextInput
            accessibilityLabel="Ilość"
            placeholder="0"
            placeholderTextColor={theme.inputPlaceholder}
            value={amount}
            onChangeText={setAmount}
            onFocus={() => setAmount('')}
            editable={!disabled}
            keyboardType="number-pad"
            style={styles.amount}
          />
          <Variants
            variants={units}
            index={unitIndex}
            disabled={disabled}
            handleChange={(index) => {
              // Unit and amount change together, because a number meant for grams makes no sense
              // for pieces: 100 g must not turn into 100 slices.
              setUnitIndex(index);
              // Position 0 is treated as the gram unit and gets '100', every later position '1'.
              // The reset also happens when the unit already chosen is pressed again.
              const usual = index > 0 ? '1' : '100';
              setAmount(usual);
              // The text field changes without being touched, which a screen reader user would
              // otherwise not notice.
              announce(`Ilość: ${usual}`);
            }}
          />
        </View>
        <OnePressAtATime>
          <SubmitButton
            form={form}
            label={allowRemove ? 'Zapisz zmiany' : 'Dodaj produkt'}
            icon="chevron-forward"
            disabled={!v.is(rules.entries.amount, amount)}
          />
          {allowRemove && (
            <FormButton label="Usuń produkt" icon="trash-outline" btnAction={remove} />
          )}
        </OnePressAtATime>
        {weightInfoIDs.includes(Number(id)) && (
          <Text style={styles.reminder}>
            Pamiętaj, że ten produkt należy zważyć przed obraniem!
          </Text>
        )}
      </ScrollView>
    </AboveKeyboard>
  );
}

/** What so many grams hold, in one line. */
function Params({ perGram, value }: { perGram: ModalRecord['per_gram']; value: number }) {
  // `value` is the total weight in grams, already multiplied by the unit. At 2.5 kcal per gram, 50
  // g show as 125 kcal.
  const styles = useStyles();
  const theme = useTheme();
  // Serves the three nutrients that are given in grams. Calories go through `calculateParam`
  // separately, with its third argument set and another unit behind the figure.
  const grams = (key: 'proteins' | 'fats' | 'carbohydrates') =>
    `${calculateParam(perGram[key], value)} g`;
  return (
    <View style={styles.params}>
      <Icon name="flame" size={18} color={theme.colorPrimary} />
      <TextSemiBold style={styles.param}>
        {calculateParam(perGram.calories, value, true)} kcal
      </TextSemiBold>
      <Text style={styles.param}>B: {grams('proteins')}</Text>
      <Text style={styles.param}>T: {grams('fats')}</Text>
      <Text style={styles.param}>W: {grams('carbohydrates')}</Text>
    </View>
  );
}

type VariantsProps = {
  variants: ProductVariant[];
  index: number;
  disabled: boolean;
  handleChange: (index: number) => void;
};

/** The chosen one is seen for a moment before the sheet goes. */
const CHOSEN_MS = 300;

/**
 * Shows the current unit as a button and the others in a sheet. It keeps no choice of its own:
 * `index` comes from the form, and `handleChange` sends a new one back.
 */
function Variants({ variants, index, disabled, handleChange }: VariantsProps) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  // With a single unit, as a meal entry has, the button is disabled and loses its arrow.
  const canChoose = variants.length > 1 && !disabled;
  const label = unitLabel(variants[index]?.label ?? '');
  // The choice is passed on first, so the radio button moves while the sheet is still open; the
  // pause comes only after that.
  const choose = async (position: number) => {
    handleChange(position);
    await sleep(CHOSEN_MS);
    // The modal may be gone after the pause. The ref is then null and there is nothing to close.
    await sheet.current?.close();
  };
  return (
    <>
      <PressableOpacity
        accessibilityLabel={`Jednostka, ${label}`}
        accessibilityState={{ disabled: !canChoose }}
        disabled={!canChoose}
        onPress={() => {
          // The amount field may still have the keyboard up, which would take the room at the
          // bottom where the sheet appears.
          Keyboard.dismiss();
          sheet.current?.open();
        }}
        style={styles.unit}
      >
        <Text numberOfLines={1} style={styles.unitLabel}>
          {label}
        </Text>
        {canChoose && <Icon name="chevron-down" size={18} color={theme.colorPrimary} />}
      </PressableOpacity>
      <BottomSheet ref={sheet} label="Jednostka" height={280} scrolls>
        <ScrollView>
          {variants.map((variant, position) => {
            // Compared by position, like everything else about the choice here; ids are only used
            // as keys and in requests.
            const isChosen = position === index;
            return (
              <PressableOpacity
                key={variant.id}
                role="radio"
                aria-checked={isChosen}
                accessibilityLabel={unitLabel(variant.label)}
                onPress={() => choose(position)}
                style={styles.sheetRow}
              >
                <TextSemiBold style={[styles.unitLabel, !isChosen && styles.other]}>
                  {unitLabel(variant.label)}
                </TextSemiBold>
                <Icon
                  name={isChosen ? 'radio-button-on' : 'radio-button-off'}
                  size={22}
                  color={isChosen ? theme.accent : theme.inputUnits}
                />
              </PressableOpacity>
            );
          })}
        </ScrollView>
      </BottomSheet>
    </>
  );
}

/**
 * `amount` and `unit` share flex, height and border so that they stand side by side as two equal
 * boxes.
 */
const useStyles = makeStyles((theme) => ({
  picture: { width: '100%', height: 150 },
  close: { position: 'absolute', left: 12 },
  name: { padding: 16, textAlign: 'center' },
  params: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  param: { fontSize: 14, color: theme.colorPrimary },
  choice: { flexDirection: 'row', gap: 12, marginVertical: 20, paddingHorizontal: 25 },
  amount: {
    flex: 1,
    minWidth: 0,
    height: 54,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
    fontSize: 24,
    textAlign: 'right',
    color: theme.inputColor,
  },
  unit: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 54,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
  unitLabel: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  other: { color: theme.inputPlaceholder },
  sheetRow: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    marginHorizontal: 20,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  reminder: { padding: 16, fontSize: 14, textAlign: 'center', color: theme.inputPlaceholder },
}));
