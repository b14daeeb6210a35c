/*
 * Fetches one training plan as HTML and shows it as a page, with loading, error and empty states
 * in its place. The route's `id` decides which plan is asked for and whether its dates stand above
 * it, while `routineName` goes only into the script appended to the HTML. Links pressed in the
 * page come back through `openExercise`, which turns them into navigation inside the app. The
 * error view and the page's own retry share one `reload`.
 */
import { View } from 'react-native';
import { Loading } from '@/components/Loading';
import { Text } from '@/components/Text';
import { HtmlPage } from '@/components/webPages/HtmlPage';
import { WebviewError } from '@/components/WebviewError';
import { useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getPlanService } from '@/features/account/selectors';
import { findExerciseByUrl } from '@/features/exercisesAtlas/atlas';
import { KeepAwake } from '@/platform/KeepAwake';
import { getTrainingPlanAPI } from '../requests';
import { EmptyPlan } from './EmptyPlan';
import { pageScript } from './pageScript';
import { planDates } from './planDates';
import { TrainingLogInfo } from './TrainingLogInfo';

/** A training plan as the page that its trainer made: the current one, or an earlier one by its id. */
export default function TrainingPlanScreen() {
  const styles = useStyles();
  const { mode } = useTheme();
  const { id = '', routineName } = useRouteParams('TrainingPlan') ?? {};
  // While the current one is open, a new one may take its place.
  const { syncObject } = useAppSelector(getPlanService).packages?.training ?? {};
  // `of` names what is being loaded: an earlier plan by its id, the current one by a text such as
  // "current spring". When `syncObject` becomes "summer" the text changes and the current plan is
  // fetched anew; an earlier plan's key doesn't depend on it.
  const { status, data, reload } = useLoaded(() => getTrainingPlanAPI(id, mode), {
    of: id || `current ${syncObject}`,
  });
  // An answer without `training`, or with no `html` in it, ends in `EmptyPlan` and not in the
  // error view.
  const { html = '', from, to } = data?.training ?? {};
  const dates = planDates(from, to);

  const body = () => {
    if (status === 'error') return <WebviewError handleAction={reload} />;
    if (status !== 'loaded') return <Loading />;
    return (
      <>
        {id !== '' && dates !== '' && (
          <View style={styles.dates}>
            <Text style={styles.datesText}>{dates}</Text>
          </View>
        )}
        {html ? (
          <>
            <TrainingLogInfo />
            <HtmlPage
              html={html + pageScript(routineName)}
              onLink={openExercise}
              onRetry={reload}
              style={styles.page}
            />
          </>
        ) : (
          <EmptyPlan />
        )}
      </>
    );
  };
  return (
    <View style={styles.screen}>
      {body()}
      <KeepAwake />
    </View>
  );
}

/** The plan's exercises link to their pages on the maker's site; the app has them itself. */
function openExercise(url: string) {
  // Addresses such as "/plan" or "mailto:…" are dropped here, so pressing them leaves the plan
  // open.
  if (!url.startsWith('https://')) return;
  const { title, id, bgzhtml } = findExerciseByUrl(url);
  // For an address that the atlas doesn't know, the title and id are undefined and the modal has
  // only `url` to go by.
  navigate('ExercisePreviewModal', { title, id, bgzhtml, url });
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  dates: { alignItems: 'center', justifyContent: 'center', height: 40, backgroundColor: '#000' },
  datesText: { fontSize: 15, color: '#fff' },
  page: { flex: 1, backgroundColor: theme.mode === 'dark' ? 'transparent' : '#fff' },
}));
