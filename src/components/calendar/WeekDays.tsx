import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { calendarNames } from './calendarNames';

/** The names of the week's days above their columns; each day says its own to a screen reader. */
export function WeekDays({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return (
    <View aria-hidden style={[styles.row, style]}>
      {calendarNames.weekDays.map((name) => (
        <Text key={name} maxFontSizeMultiplier={1.3} style={styles.name}>
          {name}
        </Text>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row' },
  name: {
    flex: 1,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
}));
