/*
 * Loads the list of earlier plans and shows a spinner, an empty message or a menu of date ranges.
 * Each entry leads to the TrainingPlan screen with the id of its plan.
 */
import { ScrollView, View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Loading } from '@/components/Loading';
import { MenuBasicList } from '@/components/MenuBasicList';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useLoaded } from '@/core/loading/useLoaded';
import { makeStyles } from '@/core/theme/makeStyles';
import { getTrainingPlanHistoryAPI } from '../requests';
import { planDates } from './planDates';

/** The user's earlier training plans. A chosen one opens in place of the current one. */
export default function TrainingHistoryScreen() {
  const styles = useStyles();
  // `items` is an empty list as long as there is no data, so its length alone doesn't tell
  // loading, failure and a truly empty history apart.
  const { status, data: items = [], reload } = useLoaded(getTrainingPlanHistoryAPI);

  const body = () => {
    // Has to come before the check for length, or the empty message would show during the first
    // load.
    if (status === 'initialLoading') return <Loading />;
    // After an error the message gets a button to retry; after a successful empty answer it gets
    // none. Items already at hand stay visible whatever the status says.
    if (items.length === 0)
      return <EmptyHistory onRetry={status === 'error' ? reload : undefined} />;
    return (
      <ScrollView contentContainerStyle={styles.list}>
        <MenuBasicList
          items={items.map(({ id, start_date, end_date }) => ({
            id,
            title: planDates(start_date, end_date),
            navigate: { routeName: 'TrainingPlan', params: { id } },
          }))}
        />
      </ScrollView>
    );
  };
  return <View style={styles.screen}>{body()}</View>;
}

/** `onRetry`: nobody knows yet whether there are any. */
function EmptyHistory({ onRetry }: { onRetry?: () => unknown }) {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <TextSemiBold style={styles.title}>Brak poprzednich planów treningowych!</TextSemiBold>
      <Text style={styles.text}>
        {'W tym miejscu pojawi się historia\nTwoich planów treningowych.'}
      </Text>
      {onRetry && <FormButton label="Spróbuj ponownie" icon="reload" btnAction={onRetry} />}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  list: { padding: 16 },
  empty: { flex: 1, justifyContent: 'center', gap: 12, padding: 25 },
  title: { fontSize: 24, lineHeight: 30, textAlign: 'center', color: theme.colorPrimary },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: theme.colorSecondary },
}));
