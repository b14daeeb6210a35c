import { useNavigation, usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { orientation } from '@/platform/orientation';
import { systemBars } from '@/platform/systemBars';
import { BasicVideo } from './BasicVideo';
import { PlayerLoading } from './PlayerLoading';

/** The screen slides in before the phone turns. */
const TURN_DELAY_MS = 800;

/**
 * One film over the whole screen, with the phone lying on its side. What closes the screen is held up until
 * the phone stands upright again; only a way to a tab, by a banner, can't be.
 */
export default function FullPlayerScreen() {
  const navigation = useNavigation();
  const {
    source = '',
    poster,
    initialSeconds,
    eventName,
    eventData,
  } = useRouteParams('FullPlayer') ?? {};
  const [phase, setPhase] = useState<'opening' | 'playing' | 'leaving' | 'left'>('opening');
  const removal = useRef<NavigationAction>(null);

  usePreventRemove(phase !== 'left', ({ data }) => {
    if (removal.current) return; // the screen is closing already
    removal.current = data.action;
    setPhase(orientation.settlingMs > 0 ? 'leaving' : 'left');
  });

  useEffect(() => {
    if (phase === 'opening') {
      const timer = setTimeout(() => setPhase('playing'), TURN_DELAY_MS);
      return () => clearTimeout(timer);
    }
    if (phase === 'playing') {
      systemBars.showStatusBar(false);
      orientation.lockToLandscape();
      return () => {
        orientation.lockToPortrait();
        systemBars.showStatusBar(true);
      };
    }
    if (phase === 'leaving') {
      const timer = setTimeout(() => setPhase('left'), orientation.settlingMs);
      return () => clearTimeout(timer);
    }
    if (phase === 'left') navigation.dispatch(removal.current!);
  }, [navigation, phase]);

  return (
    <View style={styles.screen}>
      {phase === 'playing' ? (
        <BasicVideo
          source={source}
          poster={poster}
          initialSeconds={initialSeconds}
          eventName={eventName}
          eventData={eventData}
        />
      ) : (
        <PlayerLoading />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#000' } });
