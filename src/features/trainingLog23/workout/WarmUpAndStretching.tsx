/*
 * Shows the warm-up and the stretching as folding sections, each with its planned exercises and
 * one switch for all of them. The two differ only in their texts and in the name that picks their
 * fields in the workout's form. Whether a section is done lives in the form, whereas its folding
 * is local state, so a finished section can be opened again without changing the workout.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Switch } from '@/components/Switch';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { amountPerSide, PlannedExercise } from '../parts/PlannedExercise';
import { DoneMark } from './Cardio';
import { useWorkout, useWorkoutForm } from './workoutForm';

export const WarmUp = () => (
  <Section name="warmUp" title="Rozgrzewka" doneLabel="Rozgrzewka wykonana" />
);

export const Stretching = () => (
  <Section name="stretching" title="Rozciąganie" doneLabel="Rozciąganie wykonane" />
);

type SectionProps = { name: 'warmUp' | 'stretching'; title: string; doneLabel: string };

/** Exercises without sets, ticked off together; done, they fold up. */
function Section({ name, title, doneLabel }: SectionProps) {
  const styles = useStyles();
  const theme = useTheme();
  const form = useWorkoutForm();
  const entries = useWorkout((workout) => workout[name]?.items);
  // 'warmUp' gives 'warmUpDone'. `as const` keeps the literal type, which lets TypeScript use the
  // result as a field of the workout.
  const doneField = `${name}Done` as const;
  // Anything but true, a missing value included, counts as not done.
  const isDone = useWorkout((workout) => workout[doneField] === true);
  // `isDone` sets only the starting state, so a section that is done when mounted begins folded.
  // After that, folding follows the presses on the header and the switch.
  const [isCollapsed, setIsCollapsed] = useState(isDone);
  // Covers both a missing section and one without exercises; the switch is left out too, as there
  // would be nothing to tick off. It must stay below the hooks.
  if (!entries?.length) return null;

  const toggleDone = () => {
    // `isDone` still has its value from before the press: ticking off turns false into a folded
    // section, and taking the tick back unfolds it.
    setIsCollapsed(!isDone);
    form.set({ [doneField]: !isDone });
  };
  return (
    <View>
      <PressableOpacity
        accessibilityLabel={title}
        aria-expanded={!isCollapsed}
        onPress={() => setIsCollapsed(!isCollapsed)}
        style={styles.header}
      >
        <TextSemiBold style={styles.title}>{title}</TextSemiBold>
        <Icon
          name={isCollapsed ? 'chevron-down' : 'chevron-up'}
          size={20}
          color={theme.colorPrimary}
        />
        <View style={styles.gap} />
        {isDone && <DoneMark />}
      </PressableOpacity>
      <Collapsible isOpen={!isCollapsed}>
        {entries.map(({ exerciseId, seriesNote, seriesPerSide }, index) => (
          <PlannedExercise
            key={index}
            exerciseId={exerciseId}
            amount={amountPerSide(seriesNote, seriesPerSide)}
          />
        ))}
      </Collapsible>
      <CtrlSwitch label={doneLabel} value={isDone} onToggle={toggleDone} />
    </View>
  );
}

type SwitchProps = { label: string; value: boolean; onToggle: () => void };

/**
 * The switch and the text beside it call the same `onToggle`, which makes a larger target. The
 * text is kept out of the tab order and hidden from screen readers, since the switch already
 * carries it as its label.
 */
function CtrlSwitch({ label, value, onToggle }: SwitchProps) {
  const styles = useStyles();
  const theme = useTheme();
  const text = value ? label : 'Oznacz jako wykonane';
  return (
    <View style={styles.switch}>
      <Switch
        label={text}
        value={value}
        onChange={onToggle}
        trackColor={{ true: '#54a909', false: '#717b87' }}
        thumbColor={value ? '#67cc0d' : '#f4f3f4'}
      />
      <PressableOpacity aria-hidden tabIndex={-1} onPress={onToggle} style={styles.switchText}>
        <TextSemiBold style={{ fontSize: 16, color: value ? theme.colorPrimary : '#798492' }}>
          {text}
        </TextSemiBold>
      </PressableOpacity>
    </View>
  );
}

/**
 * `gap` is an empty view that takes the free width and so pushes the done mark to the right end of
 * the header.
 */
const useStyles = makeStyles((theme) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginTop: 16 },
  title: { fontSize: 19, color: theme.colorPrimary },
  gap: { flex: 1 },
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  switchText: { flex: 1, minHeight: 44, justifyContent: 'center' },
}));
