/*
 * Draws a small square button with a forward chevron and hands its press to the caller. The icon
 * carries no text, so `name` goes into the accessibility label, which lets a screen reader tell
 * the buttons of several proposals apart.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** What is chosen. */
  name: string;
  onPress: () => void;
};

/** Takes one of the proposals of a modal. */
export function ChooseBtn({ name, onPress }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={`Wybierz: ${name}`}
      onPress={onPress}
      style={styles.touchArea}
    >
      <View style={styles.button}>
        <Icon name="chevron-forward" size={24} color={theme.colorPrimary} />
      </View>
    </PressableOpacity>
  );
}

/**
 * The touch area is 44 by 44 and the drawn square 40 by 40, so centring leaves a rim of 2 on each
 * side that still takes a press.
 */
const useStyles = makeStyles((theme) => ({
  touchArea: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
  },
}));
