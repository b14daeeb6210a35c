/*
 * Turns a list of texts into rows, each with its number in a filled circle and the text beside it.
 * The rows come back as a bare array without a wrapper, so the space between them is up to the
 * parent. A missing list gives no rows.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

/** The numbered steps of a recipe. */
export function Steps({ steps = [] }: { steps?: string[] }) {
  const styles = useStyles();
  // The index is the key because two steps may have the same text. The shown number is one higher:
  // index 0 reads 1.
  return steps.map((step, index) => (
    <View key={index} style={styles.step}>
      <View style={styles.circle}>
        <TextSemiBold style={styles.number}>{index + 1}</TextSemiBold>
      </View>
      <Text style={styles.text}>{step}</Text>
    </View>
  ));
}

const useStyles = makeStyles((theme) => ({
  step: { flexDirection: 'row', gap: 12 },
  circle: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.actionPrimary,
  },
  number: { fontSize: 14, color: '#fff' },
  // Read from an arm's length, with full hands.
  text: { flex: 1, paddingTop: 1, fontSize: 17, lineHeight: 24, color: theme.colorPrimary },
}));
