/*
 * Shows articles as a scrolling list of rows, each with the title on the left and a small picture
 * on the right. Pressing a row opens the article with its id and title. The caller supplies the
 * articles and, through the choice, tells when the list should go back to its top.
 */
import { dragClosesKeyboard } from '@/components/keyboard/dragClosesKeyboard';
import { List } from '@/components/List';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useBackToTop } from '@/components/useBackToTop';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import type { ArticleSummary } from './records';

type Props = {
  items: readonly ArticleSummary[];
  /** What chose the articles, such as a category: a new one takes the list to its top. */
  choice?: unknown;
};

/** Articles one below the other. */
export function ArticlesList({ items, choice }: Props) {
  // Row keys are the article ids, so an id may occur only once in the items. With "handled" taps,
  // a press on a row works at once while the keyboard is open, instead of just closing it.
  const styles = useStyles();
  return (
    <List
      ref={useBackToTop(choice)}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Row article={item} />}
      keyboardShouldPersistTaps="handled"
      {...dragClosesKeyboard}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * An article without a picture still gets its row here.
 */
function Row({ article: { id, title, image } }: { article: ArticleSummary }) {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel={title}
      onPress={() => navigate('ArticleModal', { title, id })}
      style={styles.row}
    >
      <Text style={styles.title}>{title}</Text>
      <Picture uri={image} style={styles.picture} />
    </PressableOpacity>
  );
}

/**
 * In a window 360 wide the row has 328 after the paddings: the picture takes 82, the gap 14 and
 * the title the remaining 232.
 */
const useStyles = makeStyles((theme) => ({
  list: { flex: 1, backgroundColor: theme.bg },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  title: { flex: 1, fontSize: 16, lineHeight: 22, color: theme.colorPrimary },
  picture: {
    width: '25%',
    aspectRatio: 1.25,
    borderRadius: 8,
    backgroundColor: theme.mode === 'light' ? '#e9eff4' : theme.bgLight,
  },
}));
