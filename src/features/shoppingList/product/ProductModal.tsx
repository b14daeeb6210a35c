/*
 * Shows one product of a shopping list in a modal and lets its amount be changed. The product's
 * `source` picks the form: one from the diet gets the amount bought, with its shares and meals
 * above, and one of the user's own gets the amount to buy, a unit and a delete button. Both forms
 * keep the amount as typed text and go through the same `save`, which checks it before it submits.
 * The change then goes out through `updateProduct`, and a saved form calls `handleClose`. The
 * product itself is looked up in `data` at each render, so the modal follows the list.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { check, object, pipe, string } from 'valibot';
import { FormButton } from '@/components/FormButton';
import { Heading } from '@/components/Heading';
import { FieldScroll } from '@/components/keyboard/FieldScroll';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Slider } from '@/components/Slider';
import { Text } from '@/components/Text';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { getErrorText } from '@/core/errors/getErrorText';
import { readDecimal, toHundredths } from '@/core/numbers/decimals';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { showAlert } from '@/platform/showAlert';
import { toNumber } from '../list/sections';
import type { ListData } from '../list/useListData';
import type { ShoppingListsAnswer, ShoppingProduct, ShoppingProductChange } from '../records';
import { AmountField } from './AmountField';
import { ProductInfo } from './ProductInfo';
import { Shares } from './Shares';
import { SourceInfo } from './SourceInfo';
import { UnitChoice } from './UnitChoice';
import { useLastKnown } from '@/core/loading/useLastKnown';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import type { RecordId } from '@/core/RecordId';

export type ProductModalProps = {
  data: ListData;
  /**
   * Null while no product is chosen: the lookup then finds nothing and the modal is closed.
   */
  productId: RecordId | null;
  updateProduct: (change: ShoppingProductChange) => Promise<void>;
  removeProduct: (id: RecordId) => Promise<void>;
  /**
   * Handed down to the swap inside `SourceInfo`; this component doesn't call it itself.
   */
  replaceSuccess: (answer: ShoppingListsAnswer, ingredientId: RecordId) => void;
  handleClose: () => void;
};

/** One product of the list: how much of it is bought already, or how much of an own one to buy. */
export function ProductModal(props: ProductModalProps) {
  const { data, productId, handleClose } = props;
  // A product that leaves the list makes this undefined, which closes the modal without
  // `handleClose` being called.
  const product = data.products.find(({ id }) => id === productId);
  // The contents are drawn from `shown` and not from `product`. Whether the card is open and what
  // stands in it are thus decided apart, and the card need not turn empty at the moment the
  // product goes.
  const shown = useLastKnown(product);
  // Without a `source` neither of the two bodies would match, so such a product doesn't open an
  // empty card.
  const isOpen = product !== undefined && Boolean(product.source);
  return (
    <ModalCard isOpen={isOpen} onClose={handleClose} label={shown?.title ?? 'Produkt'} scrolls>
      {shown?.source === 'user' && <UserProduct key={shown.id} {...props} product={shown} />}
      {shown?.source === 'diet' && <DietProduct key={shown.id} {...props} product={shown} />}
    </ModalCard>
  );
}

/** An amount as it is sent. An empty field is one too, and takes the amount away. */
const asSent = (text: string) => text.replace(',', '.');

/**
 * A null reading counts as 0 and passes, which is how an empty field gets through. A reading of -1
 * fails, and so does NaN, because NaN >= 0 is false.
 */
const amountRules = pipe(
  string(),
  check((text) => (readDecimal(text) ?? 0) >= 0),
);

/** What is no amount is told in an alert: the fields have no room for it. */
async function save(form: Pick<AppForm<never>, 'check' | 'submit'>): Promise<void> {
  // The check has to be awaited before the submit. When it fails, nothing is sent and the modal
  // stays open with the text as it was typed.
  if (await form.check()) return form.submit();
  showAlert('', 'Błędnie wypełnione pole.');
}

/**
 * `checkAuthError` stands first in the condition, so it gets to see a failure that has no text
 * too. When it answers true, no alert is shown here.
 */
function showFailure(failure: unknown): void {
  const text = getErrorText(failure); // none for a request that was called off
  if (!checkAuthError(failure) && text) showAlert('', text);
}

/**
 * `product` is the record that was found, so the bodies needn't deal with a missing one.
 */
type BodyProps = ProductModalProps & { product: ShoppingProduct };

/**
 * Fills the part above the form. The shares appear for a list with a partner, and the meals with
 * their swap for a list whose products are linked to the plan. The two flags are independent of
 * each other.
 */
function DietProduct({ data, product, updateProduct, replaceSuccess, handleClose }: BodyProps) {
  return (
    <BoughtForm product={product} updateProduct={updateProduct} handleClose={handleClose}>
      <ProductInfo product={product} withAmount />
      {data.partnership && <Shares product={product} />}
      {data.show_in_diet && (
        <SourceInfo
          product={product}
          listId={data.id}
          partnership={data.partnership}
          replaceSuccess={replaceSuccess}
        />
      )}
    </BoughtForm>
  );
}

/**
 * In per cent, like the slider's own scale. They have to stay evenly apart, because the row under
 * the slider spreads them at equal distances whatever their values are.
 */
const MARKS = [0, 25, 50, 75, 100];

type BoughtFormProps = Pick<BodyProps, 'product' | 'updateProduct' | 'handleClose'> & {
  /** Stands above the form. */
  children: ReactNode;
};

/**
 * The field's text is the one state here. Slider and marks write into it through `fillPart`, and
 * the slider's place is worked out from it again, so the three can't drift apart.
 */
function BoughtForm({ product, updateProduct, handleClose, children }: BoughtFormProps) {
  const styles = useStyles();
  const { id, units } = product;
  const amount = toNumber(product.amount);
  const form = useAppForm({
    of: id,
    defaultValues: { bought: String(toNumber(product.bought_amout)) },
    rules: object({ bought: amountRules }),
    // Saving also decides `checked`: with 2 to buy, "1,5" is sent as "1.5" and leaves the product
    // unchecked, while "2" checks it. The comma must be replaced before `Number` reads the text,
    // as `Number('1,5')` is NaN and would never count as enough.
    onSubmit: ({ bought }) => {
      const bought_amout = asSent(bought);
      return updateProduct({ id, bought_amout, checked: Number(bought_amout) >= amount });
    },
    onSaved: handleClose,
    onFailure: showFailure,
  });
  const { value: text, onChange: setText, disabled } = useField(form, 'bought');

  // Pieces, grams and millilitres are filled in whole numbers, unless the amount to buy is itself
  // a fraction.
  const isCounted = ['szt.', 'g', 'ml'].includes(units) && Number.isInteger(amount);
  // Half of 3 "szt." is 1.5 and is filled in as 2. A quarter of 1.1 kg is 0.275 and goes through
  // `toHundredths` instead.
  const fillPart = (percent: number) => {
    const part = (amount * percent) / 100;
    // The whole is taken as it is and not rounded. An amount of 0.333 cut to 0.33 would fall short
    // of the comparison in `onSubmit`, and the product would stay unchecked at 100%.
    setText(String(percent >= 100 ? amount : isCounted ? Math.round(part) : toHundredths(part)));
  };
  // Bounds the slider and leaves the text alone: 5 typed for an amount of 3 stays 5 in the field
  // while the slider stands at its end. A null or NaN reading puts it at 0.
  const position = Math.min(amount, Math.max(0, readDecimal(text) || 0));

  return (
    <>
      <FieldScroll>
        <View style={styles.body}>
          {children}
          <View style={styles.form}>
            <Heading style={styles.heading}>Mam już kupione</Heading>
            <AmountField
              label="Ilość kupiona"
              value={text}
              onChange={setText}
              disabled={disabled}
              units={units}
            />
            <View style={styles.slider}>
              <Slider
                label="Część kupiona"
                // By per cent: steps of 0.055 kg would end before the whole 1.1.
                value={amount > 0 ? (position / amount) * 100 : 0}
                max={100}
                step={5}
                valueText={`${position} ${units}`}
                onChange={fillPart}
              />
              <View style={styles.marks}>
                {MARKS.map((percent) => (
                  <PressableOpacity
                    key={percent}
                    accessibilityLabel={`Kupione ${percent}%`}
                    hitSlop={6}
                    onPress={() => fillPart(percent)}
                    style={styles.mark}
                  >
                    <Text style={styles.small}>{`${percent}%`}</Text>
                  </PressableOpacity>
                ))}
              </View>
            </View>
          </View>
        </View>
      </FieldScroll>
      <View style={styles.below}>
        <FormButton label="Zapisz" btnAction={() => save(form)} pending={form.submitting} />
      </View>
    </>
  );
}

/**
 * Edits what is to be bought. Deleting goes past the form: nothing here closes the modal
 * afterwards, it closes when the product is gone from `data`. A failed deletion is told in an
 * alert and the modal stays.
 */
function UserProduct({ product, updateProduct, removeProduct, handleClose }: BodyProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, title } = product;
  // A null amount starts as an empty field and not as 0. The rules cover the amount alone, since
  // the unit is chosen from a strip and not typed.
  const form = useAppForm({
    of: id,
    defaultValues: {
      amount: product.amount === null ? '' : String(toNumber(product.amount)),
      units: product.units,
    },
    together: ['amount', 'units'],
    rules: object({ amount: amountRules }),
    // `checked` and the amount bought are left out of this change.
    onSubmit: ({ amount, units }) => updateProduct({ units, id, amount: asSent(amount) }),
    onSaved: handleClose,
    onFailure: showFailure,
  });
  const amount = useField(form, 'amount');
  // The chosen unit feeds both the strip and the amount field, so the field shows it before
  // anything is saved.
  const units = useField(form, 'units');

  return (
    <>
      <FieldScroll>
        <View style={styles.body}>
          <ProductInfo product={product} />
          <AmountField
            label="Ilość do kupienia"
            value={amount.value}
            onChange={amount.onChange}
            disabled={amount.disabled}
            units={units.value}
          />
          <UnitChoice value={units.value} onChange={units.onChange} />
        </View>
      </FieldScroll>
      <View style={[styles.below, styles.buttons]}>
        <OnePressAtATime>
          <View style={styles.save}>
            <FormButton label="Zapisz" btnAction={() => save(form)} pending={form.submitting} />
          </View>
          <RoundButton
            icon="trash"
            label={`Usuń z listy: ${title}`}
            action={() => removeProduct(id).catch(showFailure)}
            size={60}
            iconSize={26}
            color="#e00735"
            spinnerColor={theme.colorSecondary}
            face={theme.formBtnBgPending}
          />
        </OnePressAtATime>
      </View>
    </>
  );
}

/**
 * The negative margin on `marks` moves the outer marks towards the ends of the slider: a mark 40
 * wide has its middle 10 from the edge instead of 20.
 */
const useStyles = makeStyles((theme) => ({
  body: { gap: 18, paddingTop: 20, paddingBottom: 4 },
  below: { paddingBottom: 10 },
  small: { fontSize: 13, color: theme.colorSecondary },
  form: { gap: 14 },
  heading: { textAlign: 'center' },
  slider: { marginHorizontal: 20 },
  marks: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -10 },
  mark: { minWidth: 40, paddingVertical: 6, alignItems: 'center' },
  buttons: { flexDirection: 'row', alignItems: 'center', paddingRight: 20 },
  save: { flex: 1 },
}));
