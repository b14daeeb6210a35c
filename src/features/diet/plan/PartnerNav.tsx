/*
 * Draws two tabs side by side, one for the user's own meals and one for the partner's, and reports
 * the pressed one through onChoose. It keeps no state: the highlight follows mode, so it moves
 * only once the parent passes the new value back.
 */
import { View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMode } from '../records';

type Props = { mode: PlanMode; onChoose: (mode: PlanMode) => void };

/**
 * The tabs appear in this order. The mode also serves as the React key, so no two entries may
 * share one.
 */
const choices: { mode: PlanMode; label: string }[] = [
  { mode: 'own', label: 'Twoje posiłki' },
  { mode: 'partner', label: 'Posiłki partnera' },
];

/** Chooses whose meals the days show. */
export function PartnerNav({ mode, onChoose }: Props) {
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={styles.choices}>
      {choices.map((choice) => {
        const isChosen = choice.mode === mode;
        return (
          <PressableOpacity
            key={choice.mode}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(choice.mode)}
            style={[styles.choice, isChosen && styles.chosen]}
          >
            <TextSemiBold style={[styles.label, isChosen && styles.chosenLabel]}>
              {choice.label}
            </TextSemiBold>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The hidden overflow clips the filled tab to the rounded border, and flex: 1 gives both tabs the
 * same width.
 */
const useStyles = makeStyles((theme) => ({
  choices: {
    flexDirection: 'row',
    overflow: 'hidden',
    marginBottom: 8,
    marginHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.colorPrimary,
    borderRadius: 12,
  },
  choice: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44, padding: 4 },
  chosen: { backgroundColor: theme.colorPrimary },
  label: { fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
  chosenLabel: { color: theme.bg },
}));
