/*
 * Loads the products that can replace one ingredient and dispatches the exchange for the one
 * chosen. useProposals supplies the options, List draws them and save wraps the dispatch; both
 * hooks are given the same onClose.
 */
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { replaceIngredient } from '../../actions/changeMeal';
import { LoadingLayer } from '../../LoadingLayer';
import { getMealPlanExchangesAPI } from '../../requests';
import { useProposals } from '../proposals/useProposals';
import { useSaving } from '../useSaving';
import { List } from './List';

type Props = {
  dateOrderID: string;
  mealID: number;
  /** The product that the plan itself put there, also after an exchange. */
  sourceID: number;
  onClose: () => void;
};

/** The products that may take the ingredient's place. */
export function Exchanges({ dateOrderID, mealID, sourceID, onClose }: Props) {
  const dispatch = useAppDispatch();
  const { isSaving, save } = useSaving(onClose);
  // Falsy options mean that the answer is still awaited, which keeps the loading layer up. An
  // empty array is truthy, so it shows neither the list nor the layer.
  const options = useProposals(
    async () => (await getMealPlanExchangesAPI(dateOrderID, mealID, sourceID)).ingredients,
    onClose,
  );

  return (
    <>
      {options && options.length > 0 && (
        <List
          items={options}
          replace={(id) =>
            save(() => dispatch(replaceIngredient(dateOrderID, mealID, sourceID, id)))
          }
          onClose={onClose}
        />
      )}
      {(!options || isSaving) && <LoadingLayer />}
    </>
  );
}
