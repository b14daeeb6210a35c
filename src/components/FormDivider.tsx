import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { Text } from './Text';

/** A rule between two parts of a form, with a word in its middle when `text` is given. */
export function FormDivider({ text = '' }: { text?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      {text !== '' && <Text style={styles.text}>{text}</Text>}
      <View style={styles.line} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 25, marginVertical: 16 },
  line: { flex: 1, height: 1, backgroundColor: theme.formDividerLineColor },
  text: { marginHorizontal: 16, color: theme.formDividerColor },
}));
