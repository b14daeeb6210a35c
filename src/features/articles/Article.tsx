/*
 * Draws an article as a card with its picture above its title, and opens the article when pressed.
 * It passes the title along with the id, so the opened screen has a heading before the text is
 * loaded.
 */
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import type { ArticleSummary } from './records';

/** An article's card. */
export function Article({ article: { id, title, image } }: { article: ArticleSummary }) {
  // The title is cut after two lines, but the accessibility label carries it whole.
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel={title}
      onPress={() => navigate('ArticleModal', { title, id })}
      style={styles.card}
    >
      <Picture uri={image} placeholder="meal_placeholder" style={styles.picture} />
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </PressableOpacity>
  );
}

/**
 * The card stretches to the space its parent gives it, and the picture's height follows from its
 * width: 270 wide makes 200 high.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    flex: 1,
    borderRadius: 8,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
    boxShadow: theme.mode === 'light' ? '0px 2px 7px #b5bfc640' : undefined,
  },
  picture: {
    width: '100%',
    aspectRatio: 1.35,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  title: { padding: 10, fontSize: 15, fontWeight: '500', color: theme.colorPrimary },
}));
