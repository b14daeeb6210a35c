import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { HeaderBtnSettings } from '@/components/header/HeaderBtnSettings';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { checkErrors } from '@/core/errors/checkErrors';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { tl23GetAll, tl23Part } from '../actions/tl23GetAll';
import { tl23ExercisesObjs, tl23ItemsObjs } from '../selectors';
import { BrowseExercises } from './BrowseExercises';
import { BrowseItems } from './BrowseItems';
import { BrowseTemplates } from './BrowseTemplates';
import { SettingsModal } from './SettingsModal';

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
  const navigation = useNavigation();
  const { status, reload, reloadAndTell } = useLog();
  const [tab, setTab] = useState(0);
  const [areSettingsOpen, setSettingsOpen] = useState(false);
  const reloadFromHeader = useEffectEvent(reloadAndTell);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <>
          <HeaderBtnSettings handlePress={() => setSettingsOpen(true)} />
          <HeaderBtnGap />
          <HeaderBtnReloadAsync handlePress={() => reloadFromHeader()} />
        </>
      ),
    });
  }, [navigation]);

  return (
    <View style={styles.screen}>
      {status === 'loading' && <Loading />}
      {status === 'error' && <LoadingError handleAction={() => reload()} />}
      {status === 'done' && (
        <SwipeTabs tabs={tabs} index={tab} onChange={setTab} renderPage={(key) => pages[key]} />
      )}
      <SettingsModal show={areSettingsOpen} setShow={setSettingsOpen} />
    </View>
  );
}

/** Once there is something to show it stays on screen, whatever becomes of later loads. */
function useLog() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const isLoading = isOnItsWay(useLoadedPart(tl23Part, tl23GetAll, checkErrors).status);
  const hasData = useAppSelector((state) => {
    const { loaded, templates, items } = tl23Part(state);
    return loaded || templates.length > 0 || items.length > 0;
  });
  const [wasShown, setWasShown] = useState(hasData);
  if (hasData && !wasShown) setWasShown(true);

  // Ahead of the tabs, which read both: on a slow phone the walk through years of workouts and the
  // drawing of a tab are too much for one frame's time.
  const entries = useAppSelector(({ trainingLog23 }) => trainingLog23.trainingLogItems);
  useEffect(() => {
    const walk = setTimeout(() => {
      tl23ItemsObjs(store.getState());
      tl23ExercisesObjs(store.getState());
    }, 100);
    return () => clearTimeout(walk);
  }, [store, entries]);

  const reload = () => dispatch(tl23GetAll(true)).catch(checkErrors);
  const reloadAndTell = async () => {
    await reload();
    // Not after a failure, and not while a later load is still on its way.
    if (!tl23Part(store.getState()).loaded) return;
    BaseNotify({
      title: 'Twój zuvuviza zururedove jest aktualny',
      duration: 1500,
      componentProps: { type: 'success' },
    });
  };

  const status = wasShown ? 'done' : isLoading ? 'loading' : 'error';
  return { status, reload, reloadAndTell } as const;
}

const useStyles = makeStyles((theme) => ({ screen: { flex: 1, backgroundColor: theme.bg } }));
