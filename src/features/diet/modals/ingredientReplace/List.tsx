/*
 * Lays out the loaded options in a ProposalsList, under one shared notice, and picks the component
 * for each by its type.
 */
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import type { IngredientExchangeOption } from '../../records';
import { ProposalsList } from '../proposals/ProposalsList';
import { Comment } from './Comment';
import { Ingredient } from './Ingredient';

type Props = {
  items: IngredientExchangeOption[];
  replace: (id: number) => void;
  onClose: () => void;
};

export function List({ items, replace, onClose }: Props) {
  const styles = useStyles();
  // Shopping lists generated earlier don't take in the exchange, so the user is told to create
  // them again.
  const notice = (
    <Text style={styles.notice}>
      Wymieniony składnik nie zostanie uwzględniony w poprzednio wygenerowanych listach zakupowych.
      Po dokonaniu zmian prosimy o ponowne utworzenie listy.
    </Text>
  );
  // Rows are keyed by position, which suits a list that keeps its order while it is shown. The
  // same index tells Ingredient whether to draw its rule.
  return (
    <ProposalsList notice={notice}>
      {items.map((item, index) =>
        item.type === 'comment' ? (
          <Comment key={index} data={item} onClose={onClose} />
        ) : (
          <Ingredient key={index} ingredient={item} index={index} replace={replace} />
        ),
      )}
    </ProposalsList>
  );
}

const useStyles = makeStyles((theme) => ({
  notice: { fontSize: 13, lineHeight: 17, color: theme.colorSecondary },
}));
