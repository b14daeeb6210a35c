/*
 * Centres a title and an explaining text on the theme's background, where a list would otherwise
 * be.
 */
import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { Text } from './Text';
import { TextSemiBold } from './TextSemiBold';

/** In place of a list that the user fills by marking things. */
export function NoFavorites({ title, text }: { title: string; text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.place}>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * `flex: 1` makes the notice take all the height its parent leaves; in a parent without a height
 * of its own there would be nothing to centre in.
 */
const useStyles = makeStyles((theme) => ({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 24,
    backgroundColor: theme.bg,
  },
  title: { fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
