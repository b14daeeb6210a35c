import { useEffect, useState } from 'react';
import { AppState, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '@/components/Loading';
import { outOfReach } from '@/components/outOfReach';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { getStatus } from './actions/getStatus';
import { StatusViews } from './parts/StatusViews';
import { StepsInfo } from './parts/StepsInfo';

/** The partner diet: how it stands, what can be done about it and how it works. */
export default function BrowseScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [isInitialised, setIsInitialised] = useState(false);

  useEffect(() => {
    void dispatch(getStatus()).then(() => setIsInitialised(true));
    // The partner may have answered meanwhile.
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') void dispatch(getStatus());
    });
    return () => appState.remove();
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      <ScrollView
        {...(!isInitialised && outOfReach)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: insets.bottom }}
      >
        <View style={styles.status}>
          <StatusViews />
        </View>
        <StepsInfo />
      </ScrollView>
      {!isInitialised && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Loading />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bg },
  status: { backgroundColor: theme.mode === 'light' ? theme.bg : theme.bgLight },
  cover: { backgroundColor: theme.mode === 'light' ? '#ffffffe6' : `${theme.bg}e6` },
}));
