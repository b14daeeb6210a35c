/*
 * Loads the meals that can replace the one at a given date and num, and dispatches the replacement
 * when one is chosen. The two hooks share handleClose.
 */
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { replaceMeal } from '../../actions/changeMeal';
import { LoadingLayer } from '../../LoadingLayer';
import type { PlanMeal } from '../../records';
import { getMealPlanReplaceMealAPI } from '../../requests';
import { useProposals } from '../proposals/useProposals';
import { useSaving } from '../useSaving';
import { List } from './List';

type Props = {
  meal: Pick<PlanMeal, 'date' | 'num'>;
  handleClose: () => void;
};

/** The meals that may take the place of this one. */
export function Replacements({ meal: { date, num }, handleClose }: Props) {
  const dispatch = useAppDispatch();
  const { isSaving, save } = useSaving(handleClose);
  // Until the options arrive they are falsy and the loading layer shows. An empty array ends the
  // loading but draws no list.
  const options = useProposals(
    async () => (await getMealPlanReplaceMealAPI(date, num)).meals,
    handleClose,
  );

  return (
    <>
      {options && options.length > 0 && (
        <List
          items={options}
          defaultId={`${date}_${num}`}
          replace={(id) => save(() => dispatch(replaceMeal(id, date, num)))}
        />
      )}
      {(!options || isSaving) && <LoadingLayer />}
    </>
  );
}
