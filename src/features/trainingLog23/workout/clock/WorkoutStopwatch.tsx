/*
 * Holds the stopwatch's bottom sheet with its two tabs, the countdown and the timer. What must
 * outlast a closing, the chosen tab and the length form, is kept in the outer component, while the
 * inner one decides at each opening which tab to show. Submitting the length form starts a rest in
 * the workout form, which the tabs and the header's pill then read.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SheetHeader } from '@/components/SheetHeader';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTimeForm, type TimeForm } from '../sheets/TimeEntry';
import { useWorkoutForm } from '../workoutForm';
import { ModeCountdown } from './ModeCountdown';
import { ModeTimer } from './ModeTimer';
import { startCountdown } from './startCountdown';
import { isResting } from './stopwatch';

const tabs = [
  { name: 'countdown', label: 'Odlicz przerwę' },
  { name: 'timer', label: 'Stoper' },
] as const;
/**
 * Derived from the list, so a tab added there joins the type by itself; this needs the `as const`
 * above.
 */
type Tab = (typeof tabs)[number]['name'];

/** The stopwatch's sheet. Its tab and the length typed last stay while it is closed. */
export function WorkoutStopwatch() {
  const workout = useWorkoutForm();
  const { stopwatch: sheet } = workout.sheets;
  const [lastTab, setLastTab] = useState<Tab>('countdown');
  // The fields hold text and the callback gets numbers: the first values, 1 and 30, give 60 * 1 +
  // 30 = 90 seconds. "Start" and "Odlicz ponownie" both end here by submitting this form.
  const length = useTimeForm('rest', { minutes: '1', seconds: '30' }, ({ minutes, seconds }) =>
    startCountdown(workout, 60 * minutes + seconds),
  );
  return (
    <BottomSheet ref={sheet} label="Stoper">
      <Tabs length={length} lastTab={lastTab} onChoose={setLastTab} />
    </BottomSheet>
  );
}

type TabsProps = { length: TimeForm; lastTab: Tab; onChoose: (tab: Tab) => void };

/** Made anew at each opening: while a rest runs, the sheet opens on it. */
function Tabs({ length, lastTab, onChoose }: TabsProps) {
  const styles = useStyles();
  const { get, sheets } = useWorkoutForm();
  // The function runs once per opening, so a rest that begins while the sheet is open doesn't pull
  // somebody away from the timer's tab.
  const [tab, setTab] = useState<Tab>(() => (isResting(get()) ? 'countdown' : lastTab));
  // One call changes this opening, the other the next. A sheet that opened on the countdown
  // because of a rest leaves `lastTab` alone, so a timer chosen earlier comes back once the rest
  // is over.
  const choose = (name: Tab) => {
    setTab(name);
    onChoose(name);
  };
  return (
    <>
      <SheetHeader sheet={sheets.stopwatch}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ name, label }) => (
            <PressableOpacity
              key={name}
              role="tab"
              aria-selected={name === tab}
              onPress={() => choose(name)}
              style={styles.tab}
            >
              <TextSemiBold
                maxFontSizeMultiplier={1.2} // more runs under the closing button
                style={[styles.tabText, name === tab && styles.chosen]}
              >
                {label}
              </TextSemiBold>
            </PressableOpacity>
          ))}
        </View>
      </SheetHeader>
      <View style={styles.body}>
        {tab === 'countdown' ? <ModeCountdown length={length} /> : <ModeTimer />}
      </View>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  tabs: { flexDirection: 'row' },
  tab: { height: 48, justifyContent: 'center', paddingHorizontal: 12 },
  tabText: { fontSize: 16, color: theme.mode === 'light' ? '#63698e' : theme.colorThird },
  chosen: { color: theme.colorPrimary },
  // As high for every tab and state, so that nothing jumps under a finger.
  body: { minHeight: 256, justifyContent: 'center', paddingVertical: 16 },
}));
