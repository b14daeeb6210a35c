import { useState } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SheetHeader } from '@/components/SheetHeader';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTimeForm } from '../sheets/TimeEntry';
import { useWorkoutForm } from '../workoutForm';
import { ModeCountdown } from './ModeCountdown';
import { ModeTimer } from './ModeTimer';
import { startCountdown } from './startCountdown';

const tabs = [
  { name: 'countdown', label: 'Odlicz przerwę' },
  { name: 'timer', label: 'Stoper' },
] as const;

/** The stopwatch's sheet. Its tab and the length typed last stay while it is closed. */
export function WorkoutStopwatch() {
  const styles = useStyles();
  const workout = useWorkoutForm();
  const { stopwatch: sheet } = workout.sheets;
  const [tab, setTab] = useState<(typeof tabs)[number]['name']>('countdown');
  const length = useTimeForm({ minutes: '1', seconds: '30' }, ({ minutes, seconds }) =>
    startCountdown(workout, 60 * minutes + seconds),
  );
  return (
    <BottomSheet ref={sheet} label="Stoper">
      <SheetHeader sheet={sheet}>
        {tabs.map(({ name, label }) => (
          <PressableOpacity
            key={name}
            role="tab"
            aria-selected={name === tab}
            onPress={() => setTab(name)}
            style={styles.tab}
          >
            <TextSemiBold style={[styles.tabText, name === tab && styles.chosen]}>
              {label}
            </TextSemiBold>
          </PressableOpacity>
        ))}
      </SheetHeader>
      <View style={styles.body}>
        {tab === 'countdown' ? <ModeCountdown length={length} /> : <ModeTimer />}
      </View>
    </BottomSheet>
  );
}

const useStyles = makeStyles((theme) => ({
  tab: { height: 48, justifyContent: 'center', paddingHorizontal: 12 },
  tabText: { fontSize: 16, color: theme.mode === 'light' ? '#63698e' : theme.colorThird },
  chosen: { color: theme.colorPrimary },
  // As high for every tab and state, so that nothing jumps under a finger.
  body: { minHeight: 256, justifyContent: 'center', paddingVertical: 16 },
}));
