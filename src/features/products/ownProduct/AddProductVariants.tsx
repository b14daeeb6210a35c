/*
 * Lets the user enter the weights of a product's variants and choose in a bottom sheet which of
 * them have a field. The list of shown names is worked out on each render from the product and
 * from the user's own toggles, and both the fields and the sheet's checkboxes read it. The weights
 * themselves live in the parent form under `variants`, so hiding a name has to clear its value
 * there as well.
 */
import { useRef, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { ScrollView, View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import type { AppForm } from '@/core/forms/useAppForm';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { OwnProduct } from '../records';
import { productVariantsSchema } from '../tables';
import { FormField } from '../parts/FieldRow';
import type { ProductValues } from './AddOwnProductScreen';

/**
 * Offered when there is no product, or when the product has no variants.
 */
const FIRST_SHOWN = ['sztuka', 'porcja', 'opakowanie'];

/**
 * A product with variants shows just those that have a number as weight; the usual three names
 * aren't added to them. One with only "porcja" at 150 therefore starts with a single field.
 */
function getInitialShownList(product?: OwnProduct): string[] {
  const variants = product?.variants ?? [];
  if (variants.length === 0) return FIRST_SHOWN;
  return variants.filter(({ weight }) => typeof weight === 'number').map(({ name }) => name);
}

type Props = { form: AppForm<ProductValues>; product?: OwnProduct };

/** What a piece, a glass, a packet of the product weighs. */
export function AddProductVariants({ form, product }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  /** What the user has shown or hidden; all else is as the product has it. */
  const [toggled, setToggled] = useState<Record<string, boolean>>({});
  // Worked out anew on each render instead of being kept in state, so a product that reaches the
  // store later still decides which fields appear.
  const initial = getInitialShownList(product);
  // `??` matters here: a stored false must hide a name the product has, and only a name never
  // toggled falls back to `initial`. Filtering the table keeps the table's order, whatever order
  // the names were pressed in.
  const shown = productVariantsSchema.filter((name) => toggled[name] ?? initial.includes(name));

  // Flips what is shown now rather than the entry in `toggled`, which is missing until the first
  // press. If "sztuka" is shown from the start, its first press stores false and clears the
  // weight; a second press brings the field back empty.
  const toggle = (name: string) => {
    const isShown = shown.includes(name);
    setToggled({ ...toggled, [name]: !isShown });
    if (isShown) form.change(`variants.${name}`, ''); // what is hidden isn't saved
  };

  return (
    <View style={styles.editor}>
      {shown.map((name) => (
        <FormField
          key={name}
          form={form}
          name={`variants.${name}`}
          label={name}
          placeholder="ile"
          units="g"
          digitsOnly
        />
      ))}
      <TextButton
        label="Pokaż więcej wariantów"
        icon="chevron-forward"
        color={theme.colorPrimary}
        fontSize={15}
        onPress={() => sheet.current?.open()}
      />
      <BottomSheet ref={sheet} label="Warianty produktu" height={420} scrolls>
        <View style={styles.header}>
          <TextSemiBold style={styles.title}>{`Wybrane gramatury (${shown.length})`}</TextSemiBold>
          <TextButton
            label="Zamknij"
            spoken="Zamknij listę wariantów"
            isThin
            fontSize={15}
            onPress={() => void sheet.current?.close()}
          />
        </View>
        <ScrollView>
          {productVariantsSchema.map((name) => (
            <VariantRow
              key={name}
              form={form}
              name={name}
              isShown={shown.includes(name)}
              onPress={() => toggle(name)}
            />
          ))}
        </ScrollView>
      </BottomSheet>
    </View>
  );
}

type RowProps = {
  form: AppForm<ProductValues>;
  name: string;
  isShown: boolean;
  onPress: () => void;
};

/**
 * One line of the sheet, pressed as a whole and announced as a checkbox. The last name of the
 * table gets no rule below it.
 */
function VariantRow({ form, name, isShown, onPress }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Subscribes to this one weight, so the row redraws when it changes, also when `toggle` clears
  // it. An empty weight shows no grams at all.
  const weight = useWatch({ control: form.control, name: `variants.${name}` });
  return (
    <PressableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      accessibilityState={{ checked: isShown }}
      onPress={onPress}
      style={[styles.row, name !== productVariantsSchema.at(-1) && styles.ruled]}
    >
      <Text style={[styles.name, !isShown && styles.hidden]}>{name}</Text>
      {weight !== '' && <Text style={styles.weight}>{`${weight} g`}</Text>}
      <Icon
        name={isShown ? 'checkmark-circle' : 'radio-button-off'}
        size={24}
        color={isShown ? '#ef0049' : theme.colorThird}
      />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  editor: { gap: 10 },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  title: { flex: 1, minWidth: 0, fontSize: 17, color: theme.colorPrimary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    marginHorizontal: 20,
  },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: theme.borderColorLight },
  name: { flex: 1, minWidth: 0, fontSize: 16, color: theme.colorPrimary },
  hidden: { color: theme.inputPlaceholder },
  weight: { fontSize: 16, color: theme.colorPrimary },
}));
