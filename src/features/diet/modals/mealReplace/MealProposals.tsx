/*
 * Fits the replacement of a meal into the general Proposals component. Options are loaded by the
 * meal's date and num, drawn as MealProposal, and the chosen one is dispatched with that same date
 * and num through the save function that Proposals passes in. Nothing else of the meal is used.
 */
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { replaceMeal } from '../../actions/changeMeal';
import type { PlanMeal } from '../../records';
import { getMealPlanReplaceMealAPI } from '../../requests';
import { Proposals } from '../proposals/Proposals';
import { MealProposal } from './MealProposal';

type Props = { meal: PlanMeal; onClose: () => void };

/** The meals that may take the place of this one. */
export function MealProposals({ meal: { date, num }, onClose }: Props) {
  // The default option is recognised by its id, which is the date and num joined by an underscore.
  // For num 3 on 2026-05-04 that is "2026-05-04_3", so an option with the id "77" gets no badge.
  const dispatch = useAppDispatch();
  return (
    <Proposals
      load={async () => (await getMealPlanReplaceMealAPI(date, num)).meals}
      renderProposal={(option, save) => (
        <MealProposal
          meal={option}
          isDefault={option.id === `${date}_${num}`}
          onChoose={() => save(() => dispatch(replaceMeal(option.id, date, num)))}
        />
      )}
      notice={<Notice />}
      onClose={onClose}
    />
  );
}

/** Keeps its size whatever the phone's letters are: larger, it would leave no room for the meals. */
function Notice() {
  // The nested text switches scaling off as well, so the emphasised part doesn't outgrow the rest.
  // JSX folds line breaks in the source, hence the explicit '\n\n'.
  const styles = useStyles();
  return (
    <Text allowFontScaling={false} style={styles.notice}>
      Wymieniony posiłek nie zostanie uwzględniony w poprzednio wygenerowanych listach zakupowych.
      Po dokonaniu zmian prosimy o ponowne utworzenie listy.{'\n\n'}
      <TextSemiBold allowFontScaling={false}>
        Proponowane posiłki mają zbliżoną kaloryczność do dania z planu. Pamiętaj jednak, że zbyt
        częsta ich wymiana może wpływać na znaczącą zmianę rozkładu makroskładników i wiązać się z
        mniejszą efektywnością przygotowanego planu dietetycznego.
      </TextSemiBold>
      {'\n\n'}Jeżeli dany posiłek lub rodzaj posiłku Ci nie odpowiada napisz do nas poprzez kontakt
      z ekspertem.
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  notice: { fontSize: 12, lineHeight: 14, color: theme.colorSecondary },
}));
