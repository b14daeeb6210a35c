/*
 * Lists the finished challenges of one kind, chosen by the type in the route's params. The type
 * goes into the selector and the resulting records go to HistoryItem, along with the user's gender
 * for its wording.
 */
import { List } from '@/components/List';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getGender } from '@/features/account/selectors';
import { HistoryItem } from '../parts/HistoryItem';
import { getHistoryItems } from '../selectors';

/** The challenges that were completed, or those given up. */
export default function ChallengesHistoryScreen() {
  const styles = useStyles();
  // The route may be opened without params, hence the empty object; a missing type then falls back
  // to the completed ones.
  const { type = 'success' } = useRouteParams('ChallengesHistory') ?? {};
  const items = useAppSelector((state) => getHistoryItems(state, type));
  const gender = useAppSelector(getGender);
  return (
    <List
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <HistoryItem item={item} gender={gender} />}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  list: { backgroundColor: theme.bg },
  content: { gap: 8, padding: 16 },
}));
