/*
 * Lists the meals that can replace a planned one, with a notice on what the exchange means for
 * shopping lists and for the diet. It marks the default meal by comparing ids and hands the shared
 * replace function to every row.
 */
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMealReplacementOption } from '../../records';
import { ProposalsList } from '../proposals/ProposalsList';
import { Meal } from './Meal';

type Props = {
  items: PlanMealReplacementOption[];
  /** The option that the plan had there first. */
  defaultId: string;
  replace: (id: string) => void;
};

/**
 * The index is part of the key, so a meal offered twice still gets two distinct keys, such as
 * "77-0" and "77-3". The last of three meals is the one at index 2.
 */
export function List({ items, defaultId, replace }: Props) {
  return (
    <ProposalsList notice={<Notice />}>
      {items.map((meal, index) => (
        <Meal
          key={`${meal.id}-${index}`}
          meal={meal}
          isDefault={meal.id === defaultId}
          last={index === items.length - 1}
          replace={replace}
        />
      ))}
    </ProposalsList>
  );
}

/** Keeps its size whatever the phone's letters are: larger, it would leave no room for the meals. */
function Notice() {
  // Scaling is switched off on the nested text as well as on the outer one, so the two keep the
  // same proportions. The blank lines are explicit '\n\n' strings because JSX folds line breaks in
  // the source.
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
