import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/** Stands in place of a list that has nothing yet. */
export function EmptyListInfo({ text }: { text: string }) {
  const styles = useStyles();
  return <Text style={styles.box}>{text}</Text>;
}

const useStyles = makeStyles((theme) => ({
  box: {
    margin: 16,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: theme.os === 'ios' ? 'solid' : 'dashed', // iOS draws no dashes round corners
    borderColor: theme.inputBorder,
    borderRadius: 12,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
}));
