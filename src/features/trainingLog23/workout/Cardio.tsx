/*
 * Shows the planned cardio minutes with a field for the minutes done, and nothing at all when no
 * cardio is planned. Both the field and the button that fills in the whole plan write `cardioDone`
 * to the workout's form, and the component reads it back from there, so it keeps no copy of its
 * own. Once the plan is reached, a check mark takes the button's place; the warm-up and stretching
 * sections use the same mark.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { CardioPlan, usePlannedCardio } from './PlanTexts';
import { useWorkout, useWorkoutForm } from './workoutForm';

/**
 * Caps what is typed: the field takes three characters, which would otherwise allow 999.
 */
const MOST_MINUTES = 250;

/**
 * Reads whole minutes from the field: '45' gives 45, '300' gives 250 and '12,5' gives 12. Text
 * without a number gives '' rather than NaN, so that the field can be emptied.
 */
const toMinutes = (text: string): number | '' => {
  const minutes = parseInt(text, 10);
  return Number.isNaN(minutes) ? '' : Math.min(minutes, MOST_MINUTES);
};

/** The planned cardio, and how much of it was done. */
export function Cardio() {
  const styles = useStyles();
  const theme = useTheme();
  const form = useWorkoutForm();
  const planned = usePlannedCardio();
  // An emptied field is kept as '', which counts as 0 in the comparison below. With 30 planned, 29
  // still shows the button, while 30 or more shows the mark.
  const done = useWorkout((workout) => workout.cardioDone);
  if (planned === 0) return null;
  return (
    <View>
      <CardioPlan minutes={planned} />
      <View style={styles.row}>
        <Text style={styles.label}>Wykonano</Text>
        <TextInput
          accessibilityLabel="Wykonane minuty cardio"
          inputMode="numeric"
          maxLength={3}
          placeholder="..."
          placeholderTextColor={theme.inputPlaceholder}
          selectTextOnFocus
          value={String(done ?? '')}
          onChangeText={(text) => form.set({ cardioDone: toMinutes(text) })}
          style={styles.input}
        />
        <Text style={styles.label}>min</Text>
        <View style={styles.gap} />
        {Number(done) < planned ? (
          <PillButton
            label="Max."
            spoken={`Całe ${planned} minut`}
            icon="checkmark"
            iconSize={20}
            isThin
            height={44}
            fontSize={16}
            onPress={() => form.set({ cardioDone: planned })}
            style={styles.max}
          />
        ) : (
          <DoneMark />
        )}
      </View>
    </View>
  );
}

/** A section of the workout is done. */
export function DoneMark() {
  return (
    <View style={useStyles().done}>
      <Icon name="checkmark" label="wykonane" size={20} color="#fff" />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, marginTop: 4 },
  label: { fontSize: 16, color: theme.colorPrimary },
  input: {
    width: 64,
    height: 44,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 8,
    fontSize: 18,
    textAlign: 'center',
    color: theme.inputColor,
  },
  gap: { flex: 1 },
  max: { gap: 6, paddingHorizontal: 16 },
  done: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#67cc0d',
  },
}));
