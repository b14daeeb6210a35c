import { useRef, useState } from 'react';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { FormScroll, type FormScrollHandle } from '@/components/keyboard/FormScroll';
import { PressableOpacity } from '@/components/PressableOpacity';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { Select } from '@/components/Select';
import { Text } from '@/components/Text';
import { manageErrors } from '@/core/errors/manageErrors';
import { setBackendErrors } from '@/core/forms/setBackendErrors';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useLostSave } from '@/core/loading/useLostSave';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getOwnAll } from '@/features/dietLog/actions/getOwnAll';
import {
  v22addOrUpdateProduct,
  v22removeOwnProduct,
  v22updateProductImage,
} from '@/features/dietLog/actions/ownProducts';
import type { OwnProduct, SentImage } from '@/features/dietLog/records';
import { dietLogOwnProducts, getOwnProductById } from '@/features/dietLog/selectors';
import { categoriesSchema, productVariantsSchema } from '@/features/dietLog/tables';
import { DividerLabel, FieldRow, FormField, InputBox } from '../parts/FieldRow';
import { asNumber, asText, tellRefusal, tellSuccess, tellWrongForm } from '../parts/saving';
import { useEditHeader } from '../parts/useEditHeader';
import { productSchema } from '../rules';
import { AddProductVariants } from './AddProductVariants';
import { UploadPhoto } from './UploadPhoto';

export type ProductValues = {
  name: string;
  brand: string;
  category: string;
  gtin: string;
  macro_energy: string;
  macro_fats: string;
  macro_carbohydrates: string;
  macro_proteins: string;
  /** Grams in one piece, glass and so on, by the unit's name. */
  variants: Record<string, string>;
};

const valuesOf = (product?: OwnProduct): ProductValues => ({
  name: product?.title ?? '',
  brand: product?.brand ?? '',
  category: product?.category ?? '',
  gtin: String(product?.gtin ?? ''), // a text: codes may begin with 0
  macro_energy: asText(product?.macro_energy),
  macro_fats: asText(product?.macro_fats),
  macro_carbohydrates: asText(product?.macro_carbohydrates),
  macro_proteins: asText(product?.macro_proteins),
  variants: Object.fromEntries(
    productVariantsSchema.map((name) => {
      const weight = product?.variants?.find((variant) => variant.name === name)?.weight;
      return [name, weight ? asText(weight) : ''];
    }),
  ),
});

const productsCalled = (state: RootState, name: string) =>
  dietLogOwnProducts(state)
    .filter(({ title }) => title.trim() === name.trim())
    .map(({ id }) => id);

/** Makes a product of the user's own, or changes one. */
export default function AddOwnProductScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { id } = useRouteParams('DietLogAddOwnProduct') ?? {};
  const product = useAppSelector((state) => getOwnProductById(state, id));
  const [newPhoto, setNewPhoto] = useState<SentImage>(null);
  const photo = id ? (product?.image?.uri ?? null) : newPhoto;
  const photoUpload = useRef<Promise<unknown>>(undefined);
  const scroll = useRef<FormScrollHandle>(null);
  const findLostSave = useLostSave(() => getOwnAll(true), productsCalled);

  const form = useAppForm<ProductValues>({
    defaultValues: valuesOf(product),
    rules: productSchema as never,
    onSubmit: async ({ variants, gtin, ...values }) => {
      try {
        await photoUpload.current; // or its answer would come after the save's and undo it
        const stored = dispatch((_, getState) => getOwnProductById(getState(), id));
        await dispatch(
          v22addOrUpdateProduct(
            {
              ...values,
              gtin: gtin.trim() || null,
              macro_energy: asNumber(values.macro_energy),
              macro_fats: asNumber(values.macro_fats),
              macro_carbohydrates: asNumber(values.macro_carbohydrates),
              macro_proteins: asNumber(values.macro_proteins),
              image: id ? (stored?.image?.uri ?? null) : newPhoto,
              allow_public: product?.allow_public ?? false,
              variants: productVariantsSchema.flatMap((name) => {
                const weight = asNumber(variants[name] ?? '');
                return weight === null ? [] : [{ name, weight }];
              }),
            },
            id ?? (await findLostSave(values.name)),
          ),
        );
      } catch (failure) {
        setBackendErrors(form, failure);
        scroll.current?.scrollToTop();
        return tellRefusal(failure);
      }
      tellSuccess(id ? 'Zapisano pomyślnie!' : 'Produkt utworzony!');
      close();
    },
  });

  const submit = async () => {
    if (await form.check()) return form.submit();
    await form.submit(); // shows each field's message
    const { variants: _, ...upper } = form.getValues();
    const isWrong = (name: string) => form.control.getFieldState(name as TextName).invalid;
    // A wrong variant stands right above the button.
    if (Object.keys(upper).some(isWrong)) scroll.current?.scrollToTop();
    tellWrongForm();
  };

  const changePhoto = async (image: SentImage) => {
    if (!id) return setNewPhoto(image);
    const upload = dispatch(v22updateProductImage(image, id));
    photoUpload.current = upload.catch(() => undefined);
    await upload.catch((failure) => {
      setBackendErrors(form, failure);
      manageErrors(failure);
    });
  };

  // Opened before the own products had loaded: the fields fill once.
  const [isFilled, setFilled] = useState(product !== undefined || !id);
  if (product && !isFilled) {
    setFilled(true);
    form.reset(valuesOf(product));
  }

  useEditHeader(id !== undefined, {
    title: 'Edytuj produkt',
    question: 'Czy na pewno chcesz usunąć ten produkt?',
    remove: () => dispatch(v22removeOwnProduct(id!)),
    removed: 'Produkt usunięty!',
  });

  return (
    <FormScroll ref={scroll} style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.fields}>
        <FormField form={form} name="name" label="Nazwa produktu" required stacked />
        <FormField form={form} name="brand" label="Marka" />
        <CategoryField form={form} />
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
        <UploadPhoto label="Dodaj zdjęcie produktu" value={photo} onChangeImage={changePhoto} />
        <DividerLabel
          label="Dodatkowe warianty występowania"
          description="Możesz podać dodatkowe warianty występowania w celu łatwiejszego uzupełniania dziennika dietetycznego. Gramatury bez podanych wartości zostaną pominięte przy zapisie."
        />
        <AddProductVariants key={String(isFilled)} form={form} initialProduct={product} />
        <DividerLabel />
      </View>
      <FormButton
        label={id ? 'Zapisz zmiany' : 'Dodaj produkt'}
        btnAction={submit}
        pending={form.submitting}
      />
    </FormScroll>
  );
}

type TextName = Exclude<keyof ProductValues, 'variants'>;

function CategoryField({ form }: { form: AppForm<ProductValues> }) {
  const styles = useStyles();
  const { value, onChange, error, touched } = useField(form, 'category');
  return (
    <FieldRow label="Kategoria" error={touched ? error : undefined}>
      <Select
        label="Kategoria"
        items={categoriesSchema}
        selectedIndex={categoriesSchema.indexOf(value)}
        onSelect={onChange}
        defaultButtonText={value || 'Wybierz kategorię'}
        buttonStyle={styles.select}
      />
    </FieldRow>
  );
}

function BarcodeField({ form }: { form: AppForm<ProductValues> }) {
  const styles = useStyles();
  const theme = useTheme();
  const [isScanning, setIsScanning] = useState(false);
  const { value, onChange, error, touched } = useField(form, 'gtin');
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
              keyboardType="number-pad"
            />
          </View>
          <PressableOpacity
            accessibilityLabel="Skanuj kod kreskowy"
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
          onChange(code);
          setIsScanning(false);
        }}
        isPlain
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingTop: 16, paddingBottom: 40 },
  fields: { gap: 14, paddingHorizontal: 16 },
  select: {
    height: 48,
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
    height: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 10,
  },
  scanText: { fontSize: 14, fontWeight: '600', color: theme.colorPrimary },
}));
