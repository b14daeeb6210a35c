/*
 * Fits the exchange of an ingredient into the general Proposals component. It supplies the loader,
 * the drawing of one option and the notice about shopping lists. An option of type "comment"
 * becomes a message that can only be closed; any other becomes a product whose button runs the
 * exchange through the save function that Proposals passes in.
 */
import { Text } from '@/components/Text';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { replaceIngredient } from '../../actions/changeMeal';
import { getMealPlanExchangesAPI } from '../../requests';
import { Proposals } from '../proposals/Proposals';
import { Comment } from './Comment';
import { IngredientProposal } from './IngredientProposal';

type Props = {
  /** The meal's place in the plan. */
  id: string;
  /** The meal's recipe. */
  mealID: number;
  /** The product that the plan itself put there, also after an exchange. */
  sourceID: number;
  onClose: () => void;
};

/** The products that may take the ingredient's place. */
export function IngredientProposals({ id, mealID, sourceID, onClose }: Props) {
  const styles = useStyles();
  // The exchange names the plan's own product and the new one, never the one standing there now.
  // If the plan put 10 there, 11 has replaced it and the user picks 12, the action gets sourceID
  // 10 and option.id 12.
  const dispatch = useAppDispatch();
  return (
    <Proposals
      load={async () => (await getMealPlanExchangesAPI(id, mealID, sourceID)).ingredients}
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

const useStyles = makeStyles((theme) => ({
  notice: { fontSize: 13, lineHeight: 17, color: theme.colorSecondary },
}));
