/*
 * Shows whether a meal is in the diary and reports presses, with `inDiary` switching label, icon
 * and colours together. It keeps no state: the look changes when the parent passes another
 * `inDiary`, and a press reaches `onPress` in either state.
 */
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** The meal's. */
  title: string;
  inDiary: boolean;
  onPress: () => void;
};

/** Logs a card's meal in the food diary, also a second time. */
export function DiaryControl({ title, inDiary, onPress }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // Serves as the visible text and, followed by the meal's title, as the spoken one, for example
  // "Dodany, Zupa"; the title tells the cards of a day apart.
  const label = inDiary ? 'Dodany' : 'Dodaj do dziennika';
  return (
    <PressableOpacity
      accessibilityLabel={`${label}, ${title}`}
      onPress={onPress}
      style={[styles.control, !inDiary && styles.pill]}
    >
      <TextSemiBold style={[styles.label, inDiary && styles.added]}>{label}</TextSemiBold>
      <Icon
        name={inDiary ? 'checkmark-circle' : 'add-circle'}
        size={24}
        color={inDiary ? GREEN : theme.colorPrimary}
      />
    </PressableOpacity>
  );
}

/**
 * Declared below the component but read when it renders, by which time the module has run to its
 * end.
 */
const GREEN = '#67cc0d';

/**
 * The pill marks a meal that isn't logged yet; a logged one has no background, just green text and
 * icon.
 */
const useStyles = makeStyles((theme) => ({
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 22,
  },
  pill: { backgroundColor: theme.mode === 'light' ? '#f7f8f9' : theme.bgLight },
  label: { fontSize: 14, color: theme.colorPrimary },
  added: { color: GREEN },
}));
