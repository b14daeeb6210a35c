/*
 * Adds a divider reading "lub" and the reload button beneath the chat button of an empty day.
 * NoMeals passes it to EmptyDay as children only when the shown date is today.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { BtnReloadFC } from './BtnReloadFC';

/** Under today's empty day: the plan may only have come incomplete. */
export function NoMealsTodayActions() {
  const styles = useStyles();
  return (
    <>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.or}>lub</Text>
        <View style={styles.line} />
      </View>
      <BtnReloadFC />
    </>
  );
}

/**
 * The two lines share the width that the word and the gaps leave of 200.
 */
const useStyles = makeStyles((theme) => ({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, width: 200, marginVertical: 4 },
  line: { flex: 1, height: 1, backgroundColor: theme.borderColorLight },
  or: { fontSize: 15, color: theme.inputPlaceholder },
}));
