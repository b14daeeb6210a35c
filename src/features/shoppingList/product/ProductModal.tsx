import { useState } from 'react';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Slider } from '@/components/Slider';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { getErrorText } from '@/core/errors/getErrorText';
import { readDecimal, toHundredths } from '@/core/numbers/decimals';
import { makeStyles } from '@/core/theme/makeStyles';
import { useIfThere } from '@/core/useIfThere';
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
import { BusyPressable } from '@/components/BusyPressable';
import type { RecordId } from '@/core/RecordId';

export type ProductModalProps = {
  data: ListData;
  productId: RecordId | null;
  updateProduct: (change: ShoppingProductChange) => Promise<void>;
  removeProduct: (id: RecordId) => Promise<void>;
  replaceSuccess: (answer: ShoppingListsAnswer, ingredientId: RecordId) => void;
  handleClose: () => void;
};

/** One product of the list: how much of it is bought already, or how much of an own one to buy. */
export function ProductModal(props: ProductModalProps) {
  const { data, productId, handleClose } = props;
  const product = data.products.find(({ id }) => id === productId);
  const shown = useLastKnown(product);
  const isOpen = product !== undefined && Boolean(product.source);
  return (
    <ModalCard isOpen={isOpen} onClose={handleClose} label={shown?.title ?? 'Produkt'}>
      {shown?.source === 'user' && <UserProduct key={formKey(shown)} {...props} product={shown} />}
      {shown?.source === 'diet' && <DietProduct {...props} product={shown} />}
    </ModalCard>
  );
}

/** When the service knows other amounts, the fields begin anew with them. */
const formKey = ({ id, amount, bought_amout, units }: ShoppingProduct) =>
  [id, amount, bought_amout, units].join(' ');

const WRONG_AMOUNT = 'Błędnie wypełnione pole.';

/** The amount as it is sent; null, with a word to the user, for what is no amount. */
function readAmount(text: string): string | null {
  const value = readDecimal(text);
  if (value === undefined || value >= 0) return text.replace(',', '.');
  showAlert('', WRONG_AMOUNT);
  return null;
}

function showFailure(failure: unknown): void {
  const text = getErrorText(failure); // none for a request that was called off
  if (text) showAlert('', text);
}

type BodyProps = ProductModalProps & { product: ShoppingProduct };

function DietProduct({ data, product, updateProduct, replaceSuccess, handleClose }: BodyProps) {
  const styles = useStyles();
  return (
    <View style={styles.body}>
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
      <BoughtForm
        key={formKey(product)}
        product={product}
        updateProduct={updateProduct}
        handleClose={handleClose}
      />
    </View>
  );
}

const MARKS = [0, 25, 50, 75, 100];

type BoughtFormProps = Pick<BodyProps, 'product' | 'updateProduct' | 'handleClose'>;

function BoughtForm({ product, updateProduct, handleClose }: BoughtFormProps) {
  const styles = useStyles();
  const { id, units } = product;
  const amount = toNumber(product.amount);
  const closeThis = useIfThere(handleClose);
  const [text, setText] = useState(String(toNumber(product.bought_amout)));

  const isCounted = ['szt.', 'g', 'ml'].includes(units) && Number.isInteger(amount);
  const fillPart = (percent: number) => {
    const part = (amount * percent) / 100;
    setText(String(percent >= 100 ? amount : isCounted ? Math.round(part) : toHundredths(part)));
  };
  const position = Math.min(amount, Math.max(0, readDecimal(text) || 0));

  const handleSave = async () => {
    const bought_amout = readAmount(text);
    if (bought_amout === null) return;
    const checked = Number(bought_amout) >= amount;
    await updateProduct({ id, bought_amout, checked }).then(closeThis, showFailure);
  };

  return (
    <View style={styles.form}>
      <TextSemiBold accessibilityRole="header" style={styles.heading}>
        Mam już kupione
      </TextSemiBold>
      <AmountField label="Ilość kupiona" value={text} onChange={setText} units={units} />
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
      <FormButton label="Zapisz" btnAction={handleSave} />
    </View>
  );
}

function UserProduct({ product, updateProduct, removeProduct, handleClose }: BodyProps) {
  const styles = useStyles();
  const { id, title } = product;
  const [text, setText] = useState(
    (product.amount ?? null) === null ? '' : String(toNumber(product.amount)),
  );
  const [units, setUnits] = useState(product.units);
  const handleSave = async () => {
    const amount = readAmount(text);
    if (amount === null) return;
    await updateProduct({ units, id, amount }).then(handleClose, showFailure);
  };

  return (
    <View style={styles.body}>
      <ProductInfo product={product} />
      <AmountField label="Ilość do kupienia" value={text} onChange={setText} units={units} />
      <UnitChoice value={units} onChange={setUnits} />
      <View style={styles.buttons}>
        <OnePressAtATime>
          <View style={styles.save}>
            <FormButton label="Zapisz" btnAction={handleSave} />
          </View>
          <BusyPressable
            accessibilityLabel={`Usuń z listy: ${title}`}
            action={() => removeProduct(id).catch(showFailure)}
            style={styles.remove}
          >
            <Icon name="trash-outline" size={26} color="#e00735" />
          </BusyPressable>
        </OnePressAtATime>
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  body: { gap: 18, paddingVertical: 20 },
  small: { fontSize: 13, color: theme.colorSecondary },
  form: { gap: 14 },
  heading: { fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  slider: { marginHorizontal: 20 },
  marks: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -10 },
  mark: { minWidth: 40, paddingVertical: 6, alignItems: 'center' },
  buttons: { flexDirection: 'row', alignItems: 'center', paddingRight: 20 },
  save: { flex: 1 },
  remove: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: theme.formBtnBgPending,
  },
}));
