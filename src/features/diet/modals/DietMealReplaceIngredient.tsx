/*
 * Shows the ingredient to be exchanged and, under it, what the service offers in its place. The
 * caller holds the open state, as `ingredient` itself opens the modal and null closes it.
 * `IngredientProposals` loads the options and draws each by its type: a product to choose, or a
 * comment with a button that just closes. A choice goes through `save`, which awaits the
 * dispatched `replaceIngredient` and then closes the modal.
 */
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { replaceIngredient } from '../actions/changeMeal';
import { IngredientPicture } from '@/components/IngredientPicture';
import type { IngredientExchangeOption, PlanMeal, PlanMealIngredient } from '../records';
import { getMealPlanExchangesAPI } from '../requests';
import { ChooseBtn, DefaultBadge, Proposals, Selected } from './Proposals';

type Props = {
  meal: Partial<PlanMeal>;
  /** The one to exchange; the modal is open while there is one. */
  ingredient: PlanMealIngredient | null;
  onClose: () => void;
};

/** Exchanges an ingredient of an own meal for a product that the service proposes. */
export function DietMealReplaceIngredient({ meal: { id, meal_id }, ingredient, onClose }: Props) {
  const styles = useStyles();
  // The proposals need the meal's place, its recipe and the source product. If one of them is
  // missing, the ingredient still shows but nothing is requested. The ternary ends in null because
  // `&&` could yield a numeric 0 or an empty string, and React Native doesn't allow bare text or
  // numbers outside a text component.
  return (
    <ModalCard label="Wymiana składnika" isOpen={ingredient !== null} onClose={onClose} tall>
      {ingredient && (
        <>
          <Selected picture={<IngredientPicture img={ingredient.img} size={60} />}>
            <TextSemiBold style={styles.chosen}>{ingredient.label}</TextSemiBold>
            <Amount of={ingredient} />
          </Selected>
          {id && meal_id && ingredient.orginal_id ? (
            <IngredientProposals
              id={id}
              mealID={meal_id}
              sourceID={ingredient.orginal_id}
              onClose={onClose}
            />
          ) : null}
        </>
      )}
    </ModalCard>
  );
}

type IngredientProposalsProps = {
  /** The meal's place in the plan. */
  id: string;
  /** The meal's recipe. */
  mealID: number;
  /** The product that the plan itself put there, also after an exchange. */
  sourceID: number;
  onClose: () => void;
};

/** The products that may take the ingredient's place. */
function IngredientProposals({ id, mealID, sourceID, onClose }: IngredientProposalsProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The same three ids ask for the options and, with `option.id` added, make the exchange. The
  // source is the plan's own product, which may differ from the one shown after an earlier
  // exchange. An option of type 'comment' gets no `save`, so it can't lead to a change.
  return (
    <Proposals
      load={() => getMealPlanExchangesAPI(id, mealID, sourceID)}
      renderProposal={(option, save) =>
        option.type === 'comment' ? (
          <Comment text={option.comment} onClose={onClose} />
        ) : (
          <IngredientProposal
            ingredient={option}
            onChoose={() =>
              save(() => dispatch(replaceIngredient(id, mealID, sourceID, option.id)))
            }
          />
        )
      }
      notice={
        <Text style={styles.notice}>
          Wymieniony składnik nie zostanie uwzględniony w poprzednio wygenerowanych listach
          zakupowych. Po dokonaniu zmian prosimy o ponowne utworzenie listy.
        </Text>
      }
      onClose={onClose}
    />
  );
}

type IngredientProposalProps = {
  ingredient: IngredientExchangeOption;
  /**
   * Has to return the promise of `save`, which `ChooseBtn` hands to its one-press hook.
   */
  onChoose: () => Promise<void>;
};

/** A product to choose. */
function IngredientProposal({ ingredient, onChoose }: IngredientProposalProps) {
  const styles = useStyles();
  // This `comment` is a remark on a product that can still be chosen, and an empty one draws
  // nothing. Options of type 'comment' don't get here, as `IngredientProposals` draws them with
  // `Comment`.
  const { img, label, comment } = ingredient;
  return (
    <View style={styles.ingredient}>
      <View style={styles.main}>
        <IngredientPicture img={img} size={40} />
        <View style={styles.texts}>
          <TextSemiBold style={styles.label}>{label}</TextSemiBold>
          <Amount of={ingredient} />
        </View>
        <ChooseBtn name={label} onPress={onChoose} />
      </View>
      {comment ? <Text style={styles.comment}>{comment}</Text> : null}
      {ingredient.default && <DefaultBadge>Składnik domyślny</DefaultBadge>}
    </View>
  );
}

/** What the dietitian says instead of a proposal. */
function Comment({ text, onClose }: { text?: string; onClose: () => void }) {
  // The button gets `onClose` directly and not through `save`: there is no change to await, and
  // `RequestInAppReview` isn't called on this path.
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.answer}>
      <Icon name="chatbox-outline" size={80} color={theme.colorThird} />
      <Text style={styles.answerText}>{text}</Text>
      <View style={styles.button}>
        <FormButton label="Ok" btnAction={onClose} />
      </View>
    </View>
  );
}

/**
 * Asks for just the three fields it shows, so both an ingredient of the plan and an exchange
 * option can be passed.
 */
type AmountProps = { of: Pick<PlanMealIngredient, 'variant' | 'amount' | 'units'> };

/** How much of a product, in a household measure and in its unit. */
function Amount({ of: { variant, amount, units } }: AmountProps) {
  // A missing or empty `variant` shows as a dash: an amount of 150 with the units "g" gives "- |
  // 150 g".
  const styles = useStyles();
  return (
    <Text style={styles.amount}>
      {variant || '-'} | {amount} {units}
    </Text>
  );
}

/**
 * `texts` takes the width left between the picture of 40 and the button's touch area of 44, so a
 * long label wraps and doesn't push the button out of the row.
 */
const useStyles = makeStyles((theme) => ({
  chosen: { fontSize: 18, lineHeight: 24, color: theme.colorPrimary },
  notice: { fontSize: 13, lineHeight: 17, color: theme.colorSecondary },
  ingredient: { gap: 6, paddingVertical: 10 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  comment: { fontSize: 14, lineHeight: 19, color: theme.colorSecondary },
  answer: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  answerText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorPrimary },
  button: { width: 200 },
  amount: { fontSize: 15, lineHeight: 20, color: theme.colorSecondary },
}));
