/*
 * Sets the amount and unit of a product in the diary, for a new entry or for one already logged. A
 * route with a product goes straight to the form; a route with an entry key first loads the
 * product behind it, and falls back to a view that offers removal if there is none. The form works
 * with an index into the product's units and turns it into a unit id on submit. An entry whose
 * unit has gone from its product keeps that unit, with its figures worked out from the diary
 * instead of the product.
 */
import { useNavigation } from '@react-navigation/native';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import * as v from 'valibot';
import { announce, announceResult } from '@/components/announce';
import { ErrorText } from '@/components/ErrorText';
import { FormButton } from '@/components/FormButton';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { Picture } from '@/components/Picture';
import { Select } from '@/components/Select';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { decimal } from '@/core/forms/rules';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { isOnItsWay, useLoaded, type LoadStatus } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { addProduct, removalOf, removeProduct } from '../actions/changeEntry';
import { nutritionPerPortion } from '../nutritionPerPortion';
import { hasPicture, selectedUnitIndex, unitLabel } from '@/features/products/product';
import type { Product, ProductVariant } from '@/features/products/records';
import { getProductByKeyAPI } from '@/features/products/requests';
import { getEntryByKey } from '../selectors';
import { slotName, slotTitle } from '../slotTitle';
import { PhotoProposal } from './PhotoProposal';
import {
  EntryForm,
  REMOVAL_QUESTION,
  SingleVariant,
  useEntryHeader,
  type EntryValues,
} from './EntryForm';
import { addOnce } from '../actions/addOnce';

type Params = RouteParams['DietLogProduct'];

/** How much of a product was eaten: one that is to be logged, or one of an entry, by its key. */
export default function ProductScreen() {
  const params = useRouteParams('DietLogProduct');
  // The React key ties the loading and the form to one entry: with another entry key they are
  // mounted anew and carry no state over.
  if ('key' in params)
    return <LoggedProduct key={params.key} params={params} entryKey={params.key} />;
  return <ProductForm params={params} product={params.product} />;
}

type LoggedProps = { params: Params; entryKey: string | number };

function LoggedProduct({ params, entryKey }: LoggedProps) {
  const { status, data, reload } = useLoaded(() => getProductByKeyAPI(entryKey), { of: entryKey });
  // The data is looked at before the status, so a product that is at hand shows its form whatever
  // the status says.
  if (data?.Product) return <ProductForm params={params} product={data.Product} />;
  return <WithoutProduct params={params} status={status} reload={reload} />;
}

type WithoutProductProps = { params: Params; status: LoadStatus; reload: () => unknown };

/** The entry of a product that is gone or can't be read can't be changed, but it can be removed. */
function WithoutProduct({ params, status, reload }: WithoutProductProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { date, meal_lp, allowRemove } = params;
  const entry = useEntry(params);
  // The removal request is built from the diary's entry, as there is no product to take an id or a
  // type from. Hence an entry missing from the store can't be removed here, and nothing is offered
  // while the product may still arrive.
  const canRemove = !isOnItsWay(status) && allowRemove && entry !== undefined;
  const remove = async () => {
    if (entry) await dispatch(removeProduct(removalOf(entry)));
  };
  const title = slotTitle(slotName(meal_lp), date);
  // This hook has to stay above the returns below, since React needs the same hooks to run on each
  // render.
  const { removeAndClose, isRemoving } = useEntryHeader(title, canRemove ? remove : null);
  if (isOnItsWay(status)) return <Loading />;
  const removal = canRemove && (
    <FormButton
      label="Usuń wpis"
      btnAction={removeAndClose}
      question={REMOVAL_QUESTION}
      icon="trash-outline"
      pending={isRemoving}
    />
  );
  // An error may pass, so it offers another try. An answer without a product gets no such button,
  // just the message and the removal.
  if (status === 'error') {
    return (
      <View style={styles.failed}>
        <View style={styles.failure}>
          <LoadingError errorText="Błąd wczytywania produktu." handleAction={reload} />
        </View>
        {removal}
      </View>
    );
  }
  return (
    <View style={styles.notFound}>
      <TextSemiBold style={styles.notFoundTitle}>Błąd wczytywania produktu.</TextSemiBold>
      <Text style={styles.notFoundText}>Nie udało się znaleźć wskazanego produktu.</Text>
      {removal}
    </View>
  );
}

/**
 * The range applies to the number typed, whatever the unit: 1500 is the limit for grams and for
 * slices alike.
 */
const rules = v.object({
  qty: v.pipe(
    v.string(),
    v.nonEmpty('To Pole jest wymagane.'),
    decimal.isNumber('Błędnie wypełnione pole.'),
    decimal.isBetween(0.1, 1500, 'Podaj wartość w zakresie 0.1-1500'),
  ),
  variantIndex: v.number(),
});

function ProductForm({ params, product }: { params: Params; product: Product }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { date, meal_lp, mode = 'set', allowRemove = false } = params;
  const { id, type, value: name, img, per_gram, variants: units } = product;
  const leave = useLeave(params);

  const lostUnit = useLostUnit(params, product);
  // `of` names what is being edited. Product 7 of type `ingredient`, added to slot 3, gives
  // `2026-05-04 3 add ingredient 7`; the entry with key 5 gives `2026-05-04 3 set 5`.
  const form = useAppForm<EntryValues>({
    defaultValues: presetOf(product, lostUnit !== null),
    rules,
    together: ['qty', 'variantIndex'],
    // Not the product itself: the same one may be found again with another amount.
    of: [date, meal_lp, mode, 'key' in params ? params.key : `${type} ${id}`].join(' '),
    onSubmit: ({ qty, variantIndex }, key) => {
      // The lost unit must come first. Its index was raised from below zero to 0, so going by the
      // index would save the entry under the product's first unit. A product without units sends
      // 0.
      const variant_id = lostUnit ? lostUnit.id : (units[variantIndex]?.id ?? 0);
      const request = { id, value: readDecimal(qty)!, variant_id, type, date, meal_lp };
      return dispatch(
        mode === 'add' ? addOnce(key, { ...request, mode }) : addProduct({ ...request, mode }),
      );
    },
    onSaved: () => {
      if (mode === 'add') announceResult(`Dodano: ${name}`);
      leave();
    },
  });
  // Watched, so that the figures follow the unit as soon as another one is chosen.
  const variantIndex = useWatch({ control: form.control, name: 'variantIndex' });
  const unit = units[variantIndex];

  // This is the unit the product came with, not the one picked in the form since: the removal has
  // to name what the diary holds.
  const variant_id = product.selected_variant_id ?? 0;
  const remove = () => dispatch(removeProduct({ id, value: 0, variant_id, type, date, meal_lp }));
  const title = slotTitle(slotName(meal_lp), date);
  const { isRemoving } = useEntryHeader(title, allowRemove ? remove : null);

  // Product figures are per gram and `unitSize` is the unit's weight: half a slice of 30 g at 2.5
  // kcal gives 37.5. A lost unit's figures already stand for one whole unit, so its size is 1.
  return (
    <EntryForm
      form={form}
      name={name}
      picture={
        !hasPicture(img) && type !== 'user_product' && product.custom_photo ? (
          <PhotoProposal id={id} />
        ) : (
          <Picture
            uri={hasPicture(img) ? img : null}
            placeholder="meal_placeholder"
            style={styles.picture}
          />
        )
      }
      nutrition={lostUnit?.nutrition ?? per_gram}
      unitSize={lostUnit ? 1 : (unit?.value ?? 0)}
      isRemoving={isRemoving}
    >
      {mode === 'add' && units.length > 1 ? (
        <Variants form={form} variants={units} />
      ) : (
        <SingleVariant label={lostUnit ? lostUnit.label : (unit?.label ?? '')} />
      )}
    </EntryForm>
  );
}

/** The unit and the amount to begin with: those that came with the product. */
function presetOf(product: Product, isUnitLost: boolean): EntryValues {
  // A negative index means that the selected unit isn't among the product's units. With unit 9
  // gone and an amount of 2, a logged entry keeps `2`, while a new one starts at `100` of the
  // first unit. An amount of 0 counts as none.
  const index = selectedUnitIndex(product);
  const amount = product.selected_variant_value;
  // An amount of a unit that is gone says nothing about another one.
  const qty = amount && (index >= 0 || isUnitLost) ? String(amount) : usualAmount(index);
  return { qty, variantIndex: Math.max(0, index) };
}

/**
 * Relies on the first unit being the small one, such as the gram: 100 of it, but one of any later
 * unit. An index below zero gets 100 too.
 */
const usualAmount = (variantIndex: number) => (variantIndex > 0 ? '1' : '100');

/** The diary's entry that the screen was opened for, if it was opened for one. */
const useEntry = (params: Params) =>
  useAppSelector((state) => getEntryByKey(state, 'key' in params ? params.key : undefined));

/**
 * The unit of an entry may have gone from its product since. The entry keeps it, and the diary's figures say
 * what one of that unit holds.
 */
function useLostUnit(params: Params, product: Product) {
  const entry = useEntry(params);
  // A product without an entry key has no lost unit, even if its selected id is unknown; it falls
  // back to the first unit.
  if (!('key' in params) || selectedUnitIndex(product) >= 0) return null;
  // An entry of 2 units with 80 kcal gives 40 for one, so 3 of them show 120. If the diary lacks
  // the entry, the label is empty and there are no figures.
  return {
    id: product.selected_variant_id ?? 0,
    label: entry?.variant_label ?? '',
    nutrition: entry ? nutritionPerPortion(entry) : {},
  };
}

/** Back to where the screen was opened, or on to what the slot holds now. */
function useLeave(params: Params) {
  const navigation = useNavigation();
  const close = useCloseScreen();
  return () => {
    // The slot is opened when the route asks for it with `backAdded`; otherwise the screen just
    // closes.
    if (!('routeMode' in params) || params.routeMode !== 'backAdded') return close();
    if (!navigation.isFocused()) return; // the user has left already
    const { meal_lp, date, routeMode } = params;
    navigate('DietLogAdd', { lp: meal_lp, title: slotName(meal_lp), date, routeMode });
  };
}

type VariantsProps = { form: AppForm<EntryValues>; variants: ProductVariant[] };

/** Chooses the unit; the amount begins anew with each. */
function Variants({ form, variants }: VariantsProps) {
  const styles = useStyles();
  const { value, onChange, error, disabled } = useField(form, 'variantIndex');
  return (
    <View style={styles.variants}>
      <Select
        label="Jednostka"
        items={variants}
        selectedIndex={value}
        defaultButtonText=""
        rowText={({ label }) => unitLabel(label)}
        disabled={disabled}
        onSelect={(_, index) => {
          // Keeping the old number would turn 100 grams into 100 slices. The amount changes
          // without being touched, so it is also announced.
          form.setValue('qty', usualAmount(index));
          announce(`Ilość: ${usualAmount(index)}`);
          onChange(index);
        }}
        buttonStyle={error !== undefined && styles.wrong}
      />
      {error !== undefined && <ErrorText text={error} style={styles.error} />}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  picture: { width: '100%', height: 120, borderRadius: 12 },
  variants: { flex: 1 },
  wrong: { borderColor: '#e00735' },
  error: { marginTop: 4, fontSize: 12, textAlign: 'right', color: theme.danger },
  failed: { flex: 1, padding: 24 },
  failure: { flex: 1 },
  notFound: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  notFoundTitle: { fontSize: 20, textAlign: 'center', color: theme.colorPrimary },
  notFoundText: { fontSize: 16, textAlign: 'center', color: theme.inputPlaceholder },
}));
