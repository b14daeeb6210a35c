import { View } from 'react-native';
import { getErrorText } from '@/core/errors/getErrorText';
import { makeStyles } from '@/core/theme/makeStyles';
import { Text } from './Text';
import { TextButton } from './TextButton';

type Props = {
  /** What `useSearch` gave. */
  of: { failure: unknown; searchAgain: () => void };
};

/** Stands above what an earlier search has found: an empty list would say that there is no such thing. */
export function SearchFailure({ of: { failure, searchAgain } }: Props) {
  const styles = useStyles();
  // A lost connection comes as its text.
  const text = typeof failure === 'string' ? failure : getErrorText(failure);
  if (!text) return null;
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="alert" style={styles.text}>
        {text}
      </Text>
      <TextButton
        label="Spróbuj ponownie"
        fontSize={15}
        onPress={searchAgain}
        style={styles.again}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 4,
    paddingHorizontal: 16,
    backgroundColor: theme.bgLight,
  },
  text: { flex: 1, fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  again: { minHeight: 48 },
}));
