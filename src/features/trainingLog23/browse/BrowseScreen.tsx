import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { HeaderBtnSettings } from '@/components/header/HeaderBtnSettings';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { checkErrors } from '@/core/errors/checkErrors';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import type { RootState } from '@/core/store/rootReducer';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { tl23GetAll, tl23Part } from '../actions/tl23GetAll';
import { tl23ExercisesObjs, tl23ItemsObjs } from '../selectors';
import { BrowseExercises } from './BrowseExercises';
import { BrowseItems } from './BrowseItems';
import { BrowseTemplates } from './BrowseTemplates';
import { SettingsModal } from './SettingsModal';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { Loaded } from '@/components/Loaded';
import { useHeader } from '@/core/navigation/useHeader';

const tabs = [
  { key: 'templates', label: 'Plany / szablony' },
  { key: 'history', label: 'Historia wpisów' },
  { key: 'exercises', label: 'Ćwiczenia' },
] as const;

const pages = {
  templates: <BrowseTemplates />,
  history: <BrowseItems />,
  exercises: <BrowseExercises />,
};

/** The workout log: what one can train, what one did, and every exercise of it. */
export default function BrowseScreen() {
  const styles = useStyles();
  const log = useLog();
  const [tab, setTab] = useState(0);
  const [areSettingsOpen, setSettingsOpen] = useState(false);

  useHeader({
    headerRight: () => (
      <>
        <HeaderBtnSettings handlePress={() => setSettingsOpen(true)} />
        <HeaderBtnGap />
        <HeaderBtnReloadAsync handlePress={log.reloadAndTell} />
      </>
    ),
  });

  return (
    <View style={styles.screen}>
      <Loaded of={log}>
        <SwipeTabs tabs={tabs} index={tab} onChange={setTab} renderPage={(key) => pages[key]} />
      </Loaded>
      <SettingsModal show={areSettingsOpen} setShow={setSettingsOpen} />
    </View>
  );
}

function useLog() {
  const store = useStore<RootState>();
  const log = useLoadedPart(tl23Part, tl23GetAll, checkErrors);
  // What was just saved can be shown although the rest wasn't read yet.
  const hasData = useAppSelector((state) => {
    const { templates, items } = tl23Part(state);
    return templates.length > 0 || items.length > 0;
  });

  // Prepares what the tabs show before one of them is drawn: on a slow phone, going through years of workouts
  // and drawing a tab take too long together.
  const entries = useAppSelector(({ trainingLog23 }) => trainingLog23.trainingLogItems);
  useEffect(() => {
    const walk = setTimeout(() => {
      tl23ItemsObjs(store.getState());
      tl23ExercisesObjs(store.getState());
    }, 100);
    return () => clearTimeout(walk);
  }, [store, entries]);

  const reloadAndTell = async () => {
    await log.reload();
    // Not after a failure, and not while a later load is still on its way.
    if (tl23Part(store.getState()).loaded) notifySuccess('Twój zuvuviza zururedove jest aktualny');
  };
  return { ...log, isKnown: log.isKnown || hasData, reloadAndTell };
}

const useStyles = makeStyles((theme) => ({ screen: { flex: 1, backgroundColor: theme.bg } }));
