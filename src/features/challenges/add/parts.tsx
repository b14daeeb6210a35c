import { ActivityIndicator, View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { makeStyles } from '@/core/theme/makeStyles';
import { durations } from '../tables';

type RangeBtnsProps = { selected: number; handleChange: (days: number) => void };

/** How long the challenge will last. */
export function RangeBtns({ selected, handleChange }: RangeBtnsProps) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label="Czas trwania" style={styles.ranges}>
      {durations.map(({ label, value }) => {
        const isChosen = value === selected;
        return (
          <PressableOpacity
            key={value}
            role="radio"
            accessibilityLabel={label}
            accessibilityState={{ checked: isChosen }}
            onPress={() => handleChange(value)}
            style={[styles.range, isChosen && styles.chosenRange]}
          >
            <Text style={[styles.rangeText, isChosen && styles.chosenRangeText]}>{label}</Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

type StartBtnProps = {
  bg: string;
  textColor?: string;
  handlePress: () => unknown;
  disabled?: boolean;
  /** The list of challenges is still on its way. */
  pending?: boolean;
};

export function StartBtn({
  bg,
  textColor = '#fff',
  handlePress,
  disabled = false,
  pending = false,
}: StartBtnProps) {
  const styles = useStyles();
  const action = useOnePressAtATime(handlePress);
  const isBusy = pending || action.pending;
  return (
    <PressableOpacity
      accessibilityLabel="Zaczynam!"
      accessibilityState={{ disabled: disabled || isBusy, busy: isBusy }}
      disabled={disabled || isBusy}
      onPress={action.press}
      style={[styles.start, { backgroundColor: bg }, disabled && !isBusy && styles.resting]}
    >
      {isBusy ? (
        <ActivityIndicator color={textColor} />
      ) : (
        <TextSemiBold style={[styles.startText, { color: textColor }]}>Zaczynam!</TextSemiBold>
      )}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => {
  const isLight = theme.mode === 'light';
  return {
    ranges: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: 8,
      paddingVertical: 12,
      paddingHorizontal: 16,
    },
    range: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: 18,
      borderRadius: 22,
      backgroundColor: isLight ? '#eef0f4' : theme.bgLight,
    },
    chosenRange: { backgroundColor: theme.colorPrimary },
    rangeText: { fontSize: 16, color: theme.colorPrimary },
    chosenRangeText: { color: theme.bg },
    start: {
      alignItems: 'center',
      justifyContent: 'center',
      height: 60,
      marginVertical: 10,
      marginHorizontal: 25,
      borderRadius: 30,
    },
    startText: { fontSize: 20 },
    resting: { opacity: 0.2 },
  };
});
