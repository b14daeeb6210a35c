/*
 * Shows the form that creates an own product, or edits an existing one when the route carries an
 * id. The stored product is turned into texts by `valuesOf`, the fields edit those texts, and on
 * submit they become numbers and lists again for one dispatched action. The photo takes two paths:
 * for a new product it waits in the form until submit, for an existing one it is dispatched by
 * itself. The screen holds the photo's fetching flag and combines it with the header's removal
 * flag to disable the save button.
 */
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { Select } from '@/components/Select';
import { Text } from '@/components/Text';
import { manageErrors } from '@/core/errors/manageErrors';
import type { AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import {
  v22addOrUpdateProduct,
  v22removeOwnProduct,
  v22updateProductImage,
} from '../actions/ownProducts';
import type { OwnProduct, SentImage } from '../records';
import { getOwnProductById } from '../selectors';
import { categoriesSchema, productVariantsSchema } from '../tables';
import { DividerLabel, FieldRow, FormField, InputBox } from '../parts/FieldRow';
import { ItemForm, useItemForm } from '../parts/ItemForm';
import { asText, macroNumbers, macroTexts, type MacroTexts } from '../parts/macros';
import { tellWrongForm } from '../parts/saving';
import { useEditHeader } from '../parts/useEditHeader';
import { productSchema } from '../rules';
import { AddProductVariants } from './AddProductVariants';
import { UploadPhoto } from './UploadPhoto';

export type ProductValues = MacroTexts & {
  name: string;
  brand: string;
  category: string;
  gtin: string;
  /** The photo of a new product. That of an existing product is saved by itself. */
  image: string;
  /** Grams in one piece, glass and so on, by the unit's name. */
  variants: Record<string, string>;
};

/**
 * Gives each field a starting text, so without a product the form begins blank. The image starts
 * blank even when the product has a photo, because `PhotoField` then shows the one in the store.
 */
const valuesOf = (product?: OwnProduct): ProductValues => ({
  name: product?.title ?? '',
  brand: product?.brand ?? '',
  category: product?.category ?? '',
  gtin: String(product?.gtin ?? ''), // a text: codes may begin with 0
  ...macroTexts(product),
  image: '',
  variants: Object.fromEntries(
    productVariantsSchema.map((name) => {
      // Goes through the names of the table rather than the product's own variants, so each name
      // gets an entry and a stored variant with a name outside the table gets none. A stored
      // weight of 250 becomes "250", while a missing weight or 0 becomes an empty text.
      const weight = product?.variants.find((variant) => variant.name === name)?.weight;
      return [name, weight ? asText(weight) : ''];
    }),
  ),
});

/** As on the button that leads here. */
const GREEN = '#267d28';

/** Makes a product of the user's own, or changes one. */
export default function AddOwnProductScreen() {
  const dispatch = useAppDispatch();
  // Opened without params, the screen has no id and therefore makes a new product.
  const { id } = useRouteParams('DietLogAddOwnProduct') ?? {};
  const product = useAppSelector((state) => getOwnProductById(state, id));
  // Kept here rather than beside the photo, because the save button needs it too: the form can't
  // be saved while a photo is still on its way.
  const [isFetching, setIsFetching] = useState(false);

  // `follows` is false in just one case: an id was given but the store has no product for it.
  const { form, scroll } = useItemForm<ProductValues>({
    defaultValues: valuesOf(product),
    follows: id === undefined || product !== undefined,
    rules: productSchema as never,
    // Takes out the values that need reshaping and passes the others on. The order of the spreads
    // matters: `macroNumbers(values)` comes after `values`, so its numbers replace the texts of
    // the same names. A barcode of nothing but spaces is sent as undefined, and a missing photo as
    // null.
    onSubmit: ({ variants, gtin, image, ...values }, key) =>
      dispatch(
        v22addOrUpdateProduct(
          {
            ...values,
            ...macroNumbers(values),
            gtin: gtin.trim() || undefined,
            image: image || null,
            allow_public: false,
            variants: productVariantsSchema.flatMap((name) => {
              // A name without a readable weight adds nothing to the list. With "50" for "sztuka"
              // and nothing for "porcja", the result is `[{ name: 'sztuka', weight: 50 }]`.
              const weight = readDecimal(variants[name] ?? '');
              return weight === undefined ? [] : [{ name, weight }];
            }),
          },
          id,
          key,
        ),
      ),
    saved: id ? 'Zapisano pomyślnie!' : 'Produkt utworzony!',
  });

  // Checks before submitting, so that a form with mistakes can be answered here with a scroll and
  // a notice. A correct form goes straight on, and `useItemForm` then deals with success or
  // refusal.
  const submit = async () => {
    if (await form.check()) return form.submit();
    await form.submit(); // shows each field's message
    // The variants are left out because their fields are at the end of the form. A missing product
    // name scrolls to the top, whereas a wrong weight of a variant alone leaves the user where the
    // message is.
    const { variants: _, ...upper } = form.getValues();
    // `Object.keys` gives plain strings, hence the cast. It holds because `variants`, the one key
    // outside `TextName`, was removed in the line before.
    const isWrong = (name: string) => form.control.getFieldState(name as TextName).invalid;
    // A wrong variant stands right above the button.
    if (Object.keys(upper).some(isWrong)) scroll.current?.scrollToTop();
    tellWrongForm();
  };

  // The header gets its title and remove button only when there is an id. `isRemoving` comes back
  // so that the save button is disabled while the removal runs.
  const { isRemoving } = useEditHeader(id !== undefined, {
    title: 'Edytuj produkt',
    question: 'Czy na pewno chcesz usunąć ten produkt?',
    // The `!` holds because the remove button exists only when `id` is defined.
    remove: () => dispatch(v22removeOwnProduct(id!)),
    removed: 'Produkt usunięty!',
  });

  return (
    <ItemForm
      scroll={scroll}
      button={
        <FormButton
          label={id ? 'Zapisz zmiany' : 'Dodaj produkt'}
          btnAction={submit}
          pending={form.submitting}
          disabled={isRemoving || isFetching}
          color={GREEN}
        />
      }
    >
      <FormField form={form} name="name" label="Nazwa produktu" required stacked />
      <FormField form={form} name="brand" label="Marka" />
      <DividerLabel />
      <CategoryField form={form} />
      <DividerLabel />
      <BarcodeField form={form} />
      <DividerLabel label="100 g produktu zawiera" />
      <FormField
        form={form}
        name="macro_energy"
        label="Wartość energetyczna"
        required
        digitsOnly
        units="kcal"
      />
      <FormField form={form} name="macro_fats" label="Tłuszcze" required units="g" />
      <FormField form={form} name="macro_carbohydrates" label="Węglowodany" required units="g" />
      <FormField form={form} name="macro_proteins" label="Białka" required units="g" />
      <PhotoField
        form={form}
        product={product}
        isFetching={isFetching}
        onFetching={setIsFetching}
      />
      <DividerLabel
        label="Dodatkowe warianty występowania"
        description="Możesz podać dodatkowe warianty występowania w celu łatwiejszego uzupełniania dziennika dietetycznego. Gramatury bez podanych wartości zostaną pominięte przy zapisie."
      />
      <AddProductVariants form={form} product={product} />
      <DividerLabel />
    </ItemForm>
  );
}

/**
 * The fields whose value is a single text. `variants` holds a record, so it is addressed by paths
 * such as `variants.porcja` instead.
 */
type TextName = Exclude<keyof ProductValues, 'variants'>;

/**
 * A stored category that isn't in the table gives index -1, and its own text is then handed over
 * as the default button text, so the value isn't lost from view. With no category the prompt is
 * handed over instead. An error shows only after the field was touched.
 */
function CategoryField({ form }: { form: AppForm<ProductValues> }) {
  const styles = useStyles();
  const { value, onChange, error, touched, disabled } = useField(form, 'category');
  return (
    <FieldRow label="Kategoria" error={touched ? error : undefined}>
      <Select
        label="Kategoria"
        items={categoriesSchema}
        selectedIndex={categoriesSchema.indexOf(value)}
        onSelect={onChange}
        disabled={disabled}
        defaultButtonText={value || 'Wybierz kategorię'}
        buttonStyle={styles.select}
      />
    </FieldRow>
  );
}

/**
 * The two fetching props take their types from `UploadPhoto`, since `PhotoField` passes them
 * through unchanged.
 */
type PhotoProps = Pick<ComponentProps<typeof UploadPhoto>, 'isFetching' | 'onFetching'> & {
  form: AppForm<ProductValues>;
  product?: OwnProduct;
};

/** A new product takes its photo along. That of one which is there changes at once. */
function PhotoField({ form, product, ...fetching }: PhotoProps) {
  const dispatch = useAppDispatch();
  const { value, onChange } = useField(form, 'image');
  // For a new product the photo goes into the form, with null kept as an empty text because the
  // field holds texts. For an existing one the returned promise lasts until the update has
  // settled, which keeps the photo tile pending that long. A failed update goes to `manageErrors`
  // here and not to the form.
  const change = async (image: SentImage) => {
    if (!product) return onChange(image ?? '');
    await dispatch(v22updateProductImage(image, product.id)).catch(manageErrors);
  };
  return (
    <UploadPhoto
      {...fetching}
      label="Dodaj zdjęcie produktu"
      value={product ? (product.image?.uri ?? null) : value}
      onChangeImage={change}
    />
  );
}

/**
 * Typing and scanning write to the same `gtin` field, so the same rules and error apply to both.
 * `lookUp` hands the code back as it is, because the form needs only the code itself and not a
 * product found by it.
 */
function BarcodeField({ form }: { form: AppForm<ProductValues> }) {
  const styles = useStyles();
  const theme = useTheme();
  const [isScanning, setIsScanning] = useState(false);
  const { value, onChange, error, touched, disabled } = useField(form, 'gtin');
  // The row and the input get the same error, so the message and the red frame appear together,
  // and not before the field was touched.
  const shownError = touched ? error : undefined;
  return (
    <>
      <FieldRow label="Kod kreskowy" stacked error={shownError}>
        <View style={styles.barcode}>
          <View style={styles.code}>
            <InputBox
              label="Kod kreskowy"
              value={value}
              onChange={onChange}
              error={shownError}
              disabled={disabled}
              keyboardType="number-pad"
            />
          </View>
          <PressableOpacity
            accessibilityLabel="Skanuj kod kreskowy"
            disabled={disabled}
            onPress={() => setIsScanning(true)}
            style={styles.scan}
          >
            <Icon name="barcode-outline" size={22} color={theme.colorPrimary} />
            <Text style={styles.scanText}>Skanuj</Text>
          </PressableOpacity>
        </View>
      </FieldRow>
      <CodeScanner
        isOpen={isScanning}
        onClose={() => setIsScanning(false)}
        lookUp={(code) => code}
        onFound={(code) => {
          // The scanned code replaces whatever was typed before, and then the scanner closes.
          onChange(code);
          setIsScanning(false);
        }}
        isPlain
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  select: {
    minHeight: 48,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 10,
    backgroundColor: 'transparent',
  },
  barcode: { flexDirection: 'row', gap: 10 },
  code: { flex: 1 },
  scan: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 10,
  },
  scanText: { fontSize: 14, fontWeight: '600', color: theme.colorPrimary },
}));
