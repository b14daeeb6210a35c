/*
 * Offers to swap a product's ingredient and carries the swap out. The button opens a card that
 * loads the possible replacements, and picking one sends an exchange that names the meals of the
 * user and of the partner. The request runs through `inTurnOfList` and `sendChange`, which is also
 * given a way to look up whether the swap is in the list already. Once there is an answer, the
 * card closes and the answer goes up through `replaceSuccess`. When the meals no longer match the
 * plan, a notice takes the button's place.
 */
import { useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { LoadingError } from '@/components/LoadingError';
import { LoadingLayer } from '@/components/LoadingLayer';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { getErrorText, getSaidText } from '@/core/errors/getErrorText';
import { images } from '@/core/images';
import { isOnItsWay, useLoaded } from '@/core/loading/useLoaded';
import { store } from '@/core/store/store';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { dietPlanMeals, dietPlanPartnerMeals } from '@/features/diet/selectors';
import { showAlert } from '@/platform/showAlert';
import { inTurnOfList } from '../actions';
import { toNumber } from '../list/sections';
import type { ShoppingExchangeOption, ShoppingListsAnswer, ShoppingProduct } from '../records';
import { exchangeProductInDietAPI, getListAPI, getProductExchangersAPI } from '../requests';
import { ProductInfo } from './ProductInfo';
import { mapDateWithMealIds } from './sourceMeals';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { sendChange } from '@/core/api/sendChange';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';

type Props = {
  /** The product's meals are still those of the plan. */
  isCorrect: boolean;
  product: ShoppingProduct;
  listId: RecordId;
  partnership: boolean;
  /**
   * The id is that of the new ingredient, not of the one it replaced.
   */
  replaceSuccess: (answer: ShoppingListsAnswer, ingredientId: RecordId) => void;
};

/** Swaps an ingredient for another one in all its meals, in plan and list at once. */
export function ReplaceWithButton({ isCorrect, ...props }: Props) {
  const styles = useStyles();
  // The card stands beside the choice between button and notice, not within it. If `isCorrect`
  // turns false while the card is open, the button gives way to the notice but the card stays.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      {isCorrect ? (
        <PressableOpacity
          accessibilityLabel="Wymień składnik w posiłkach"
          onPress={() => setIsOpen(true)}
          style={styles.button}
        >
          <Image
            aria-hidden
            source={images.navExchangeMeals}
            tintColor="#fff"
            style={styles.buttonIcon}
          />
          <TextSemiBold style={styles.buttonText}>Wymień składnik w posiłkach</TextSemiBold>
        </PressableOpacity>
      ) : (
        <Text style={styles.notice}>
          Brak możliwości wymiany składnika. Prawdopodobnie dieta została zmodyfikowana i posiłki
          nie pokrywają się z obecną listą zakupową. Jeśli to błąd spróbuj odświeżyć dietę lub
          wygeneruj ponownie listę zakupową.
        </Text>
      )}
      <ModalCard isOpen={isOpen} onClose={close} label="Wymiana składnika" tall isFirm>
        <Replacements {...props} handleClose={close} />
      </ModalCard>
    </>
  );
}

type ReplacementsProps = Omit<Props, 'isCorrect'> & { handleClose: () => void };

/**
 * Loads the options for one product and swaps it for the chosen one. A loading error takes the
 * place of heading, options and information together, with a way to try again.
 */
function Replacements({
  product,
  listId,
  partnership,
  replaceSuccess,
  handleClose,
}: ReplacementsProps) {
  const styles = useStyles();
  const { id, ingredient_id, amount, in_meals } = product;
  // `of` is made of the same four values as the request, so a changed amount or ingredient gives
  // another key. A value added to the request belongs in the key as well.
  const { status, data, failure, reload } = useLoaded(
    () => getProductExchangersAPI(id, ingredient_id, toNumber(amount), partnership),
    { of: `${id} ${ingredient_id} ${amount} ${partnership}`, onFailure: checkAuthError },
  );

  // Failures are caught in here, so the promise resolves after a failed swap too. The card then
  // stays open and another option can be picked.
  const replace = async (ingredient_dst_id: RecordId) => {
    try {
      // Read at the press and not through a hook, and once for both sides, so that the user's and
      // the partner's meals come from the same state of the plan. `send` keeps using this state
      // whenever it is run.
      const state = store.getState(); // the plan as it stands now
      const answer = await inTurnOfList(listId, () =>
        sendChange({
          // The links give the meals: a key "12" whose plan meal has `meal_id` 7 is sent as date
          // "12" with `meal_id` 7. A key that the plan doesn't have is still sent, with null.
          send: () =>
            exchangeProductInDietAPI({
              shopping_list_id: listId,
              shopping_product_id: id,
              ingredient_dst_id,
              meals: mapDateWithMealIds(in_meals?.my, dietPlanMeals(state)),
              partnerMeals: mapDateWithMealIds(in_meals?.partner, dietPlanPartnerMeals(state)),
            }),
          // Reads the list again and returns it if the swap shows there, otherwise undefined.
          find: async () => {
            const list = await getListAPI(listId);
            // Looks at the first list of the answer. An answer without lists gives an empty array,
            // in which nothing is found, so the swap counts as not done.
            const ingredients = list.items?.[0]?.products.map((one) => one.ingredient_id) ?? [];
            const has = (wanted?: RecordId) => ingredients.some((one) => isSameId(one, wanted));
            // Both halves are needed. In a list with ingredients 5 and 9, swapping 5 for 9 would
            // look done from the start if the presence of 9 were enough; that 5 is still there
            // shows that it isn't.
            return has(ingredient_dst_id) && !has(ingredient_id) ? list : undefined;
          },
        }),
      );
      // Reached after a successful exchange. An error thrown by this or the next call would end in
      // the catch below, just like a failed request.
      handleClose();
      replaceSuccess(answer, ingredient_dst_id);
    } catch (error) {
      // `checkAuthError` is asked before the text is looked at, so it sees errors without a text
      // as well.
      const text = getErrorText(error); // none for a request that was called off
      if (!checkAuthError(error) && text) showAlert('', text);
    }
  };

  return (
    <View style={styles.card}>
      <ProductInfo product={product} withAmount />
      <View style={styles.options}>
        {status === 'error' ? (
          <LoadingError errorText={getSaidText(failure)} handleAction={reload} />
        ) : (
          <>
            <Heading size={17} style={styles.heading}>
              Możesz wymienić na
            </Heading>
            <ScrollView style={styles.list}>
              {data && (
                <OnePressAtATime>
                  <Options items={data.ingredients} replace={replace} onClose={handleClose} />
                </OnePressAtATime>
              )}
            </ScrollView>
            <Information />
          </>
        )}
        {isOnItsWay(status) && <LoadingLayer />}
      </View>
    </View>
  );
}

type OptionsProps = {
  /**
   * Notes and ingredients mixed, drawn in the order they come in.
   */
  items: ShoppingExchangeOption[];
  /**
   * Returned to the round button as its action's result, so it stands for the whole swap and not
   * just for its start.
   */
  replace: (id: RecordId) => Promise<void>;
  onClose: () => void;
};

/**
 * Draws the options, or a single remark when there are none.
 */
function Options({ items, replace, onClose }: OptionsProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Serves the empty list and the notes among the options alike, which is why it carries a key of
  // its own. The default covers a note without a text, as `comment` is optional.
  const remark = (text = '') => (
    <View key={text} style={styles.remark}>
      <Icon name="chatbox-outline" size={44} color={theme.colorSecondary} />
      <Text style={styles.remarkText}>{text}</Text>
      <FormButton label="Ok" btnAction={onClose} />
    </View>
  );
  // An answer without options gets a remark with a button that closes the card, instead of a blank
  // area.
  if (items.length === 0) return remark('Brak dostępnych wymienników dla tego produktu');
  // Just the type "comment" is set apart; whatever else comes is drawn as an ingredient that can
  // be picked. The line below an option is left out for the last: of three entries, those at 0 and
  // 1 may have it and 2 doesn't.
  return items.map((item, index) =>
    item.type === 'comment' ? (
      remark(item.comment)
    ) : (
      <View key={item.id} style={[styles.option, index < items.length - 1 && styles.ruled]}>
        <View style={styles.optionRow}>
          <IngredientPicture img={item.img || null} size={48} />
          <View style={styles.optionTexts}>
            <Text style={styles.optionLabel}>{item.label}</Text>
            <Text style={styles.optionAmount}>
              <TextSemiBold>{`${toNumber(item.amount)} ${item.units ?? ''}`}</TextSemiBold>
              {`  ${item.variant || '-'}`}
            </Text>
          </View>
          <RoundButton
            icon="chevron-forward"
            label={`Wybierz: ${item.label}`}
            action={() => replace(item.id)}
            size={44}
            iconSize={22}
            face={theme.actionPrimary}
          />
        </View>
        {Boolean(item.comment) && <Text style={styles.comment}>{item.comment}</Text>}
        {item.default && <Text style={styles.default}>Składnik domyślny</Text>}
      </View>
    ),
  );
}

/**
 * Tells what a swap touches before one is picked. It stands outside the scrolling list, so it
 * doesn't scroll away with long options.
 */
function Information() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.information}>
      <Icon name="information-circle" size={22} color={theme.accent} />
      <Text style={styles.informationText}>
        {
          'Wybrany składnik zostanie zastąpiony we wszystkich posiłkach w diecie na bazie, których została utworzona lista zakupowa. Modyfikacji ulegną również posiłki partnera. \n\n'
        }
        <TextSemiBold>UWAGA!</TextSemiBold>
        {
          ' Jeśli spróbujesz wymienić składniki manualnie z pozycji widoku posiłku to obecna lista zakupowa stanie się nieaktualna i będzie wymagała ponownego wygenerowania.'
        }
      </Text>
    </View>
  );
}

/**
 * `card`, `options` and `list` pass `flex: 1` down, which bounds the list's height so that it
 * scrolls within the card. `overflow: 'hidden'` on `default` is there because iOS doesn't clip a
 * text's background to its rounded corners without it.
 */
const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 52,
    borderRadius: 26,
    backgroundColor: theme.actionPrimary,
  },
  buttonIcon: { width: 24, height: 24 },
  buttonText: { fontSize: 16, color: '#fff' },
  notice: {
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#f9931e',
    borderRadius: 10,
    fontSize: 14,
    lineHeight: 20,
    color: theme.mode === 'light' ? '#a85600' : '#f9931e',
  },
  card: { flex: 1, gap: 12, paddingTop: 20 },
  options: { flex: 1 },
  heading: { marginHorizontal: 20, marginBottom: 6 },
  list: { flex: 1 },
  option: { gap: 6, marginHorizontal: 20, paddingVertical: 12 },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: theme.borderColorLight },
  optionRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  optionTexts: { flex: 1, gap: 2 },
  optionLabel: { fontSize: 16, color: theme.colorPrimary },
  optionAmount: { fontSize: 14, color: theme.colorSecondary },
  comment: { fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
  default: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 12,
    color: '#fff',
    backgroundColor: '#267d28',
  },
  remark: { alignItems: 'center', gap: 14, paddingVertical: 24 },
  remarkText: {
    marginHorizontal: 24,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  information: {
    flexDirection: 'row',
    gap: 8,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  informationText: { flex: 1, fontSize: 12, lineHeight: 16, color: theme.colorSecondary },
}));
