/*
 * Shows the advice pages meant for the user as a menu, or a short text when there are none.
 * `useLoadedPart` gives the state of the load, which goes to `Loaded`, while the pages themselves
 * are selected from the store. `PlanStatusModal` stands outside `Loaded`, so it is rendered
 * whatever the state of the load.
 */
import { ScrollView, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { MenuBasicList } from '@/components/MenuBasicList';
import { Text } from '@/components/Text';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { PlanStatusModal } from '@/features/diet/planStatus/PlanStatusModal';
import { getRecommendations } from './actions';
import { getOwnMenu } from './selectors';

/** The pages of advice that are for this user and this plan. */
export default function RecommendationsBrowseScreen() {
  const styles = useStyles();
  const pages = useAppSelector(getOwnMenu);
  const recommendations = useLoadedPart((state) => state.recommendations, getRecommendations);
  // The entries lead to `RecommendationsPage`, the route inside the tab, and not to
  // `RecommendationsPageModal`, which lies over the whole app; both show the same screen. The
  // title travels with the id as a parameter.
  return (
    <View style={styles.screen}>
      <Loaded of={recommendations}>
        {pages.length > 0 ? (
          <ScrollView contentContainerStyle={styles.content}>
            <MenuBasicList
              items={pages.map(({ id, title }) => ({
                id,
                title,
                navigate: { routeName: 'RecommendationsPage', params: { id, title } },
              }))}
            />
          </ScrollView>
        ) : (
          <EmptyPlan />
        )}
      </Loaded>
      <PlanStatusModal />
    </View>
  );
}

function EmptyPlan() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Text style={styles.emptyText}>Tu pojawią się ważne informacje związane z Twoim planem.</Text>
    </View>
  );
}

/**
 * `content` is given to the scrolled container, so its padding moves with the entries and doesn't
 * cut them off at the edges.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 16 },
  empty: { flex: 1, justifyContent: 'center', padding: 24 },
  emptyText: { fontSize: 22, lineHeight: 30, textAlign: 'center', color: theme.colorPrimary },
}));
