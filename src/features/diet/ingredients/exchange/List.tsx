/*
 * Shows what an ingredient can be exchanged for: a heading, a scrolling list of options and a
 * notice about shopping lists. Options come in two kinds, told apart by `type`: comments get the
 * way to close, the rest get the way to replace. The list decides nothing itself and only passes
 * these callbacks on.
 */
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { IngredientExchangeOption } from '../../records';
import { Comment } from './Comment';
import { Ingredient } from './Ingredient';

type Props = {
  items: IngredientExchangeOption[];
  /**
   * Called with an id and given to ingredient rows only.
   */
  replace: (id: number) => void;
  onClose: () => void;
};

export function List({ items, replace, onClose }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // A fragment, so the three parts are laid out by the parent. The heading and notice stand
  // outside the `ScrollView` and stay in view however long the list is. `index` counts comments
  // too: after a comment at 0, the first ingredient gets 1.
  return (
    <>
      <TextSemiBold accessibilityRole="header" style={styles.header}>
        Możesz wymienić na
      </TextSemiBold>
      <ScrollView contentContainerStyle={styles.items}>
        {items.map((item, index) =>
          item.type === 'comment' ? (
            <Comment key={index} data={item} onClose={onClose} />
          ) : (
            <Ingredient key={index} ingredient={item} index={index} replace={replace} />
          ),
        )}
      </ScrollView>
      <View style={styles.footer}>
        <Icon name="information-circle" size={16} color={theme.colorThird} />
        <Text style={styles.notice}>
          Wymieniony składnik nie zostanie uwzględniony w poprzednio wygenerowanych listach
          zakupowych. Po dokonaniu zmian prosimy o ponowne utworzenie listy.
        </Text>
      </View>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  header: { paddingTop: 12, paddingHorizontal: 16, fontSize: 16, color: theme.colorPrimary },
  items: { paddingHorizontal: 16 },
  footer: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  notice: { flex: 1, fontSize: 13, lineHeight: 17, color: theme.colorSecondary },
}));
