import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';

/** What a proposal would take the place of: its picture with its texts beside it. */
export function Selected({ picture, children }: { picture: ReactNode; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.replaced}>
      {picture}
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  replaced: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  texts: { flex: 1, gap: 4 },
}));
