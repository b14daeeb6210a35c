/*
 * Draws menu items as rows on a raised card, with an optional picture, dot and label around the
 * title. A press follows the item's route. What the marks show to the eye is also put into words
 * for a screen reader, so a new mark needs a word in `spoken` as well.
 */
import { Image, View } from 'react-native';
import { images } from '@/core/images';
import { follow } from '@/core/navigation/navigate';
import type { RouteTarget } from '@/core/navigation/RouteParams';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { TextSemiBold } from './TextSemiBold';

/**
 * Shared by the message dot and the background of the "Nowość" label, so that both change
 * together.
 */
const SIGNAL_COLOR = '#e00735';

export type MenuListItem = {
  /**
   * Serves as the React key, so it has to be unique within the menu.
   */
  id: number;
  title: string;
  /** A key of the image registry; "" for no picture. */
  img?: string;
  /**
   * Without a target the row is still drawn with its chevron, but a press does nothing.
   */
  navigate?: RouteTarget;
  /** Shows the new-message dot. */
  chat?: boolean;
  /** Shows the "Nowość" label. */
  newLabel?: boolean;
};

/** A menu of rows with pictures, on one card. */
export function MenuList({ items = [] }: { items?: readonly MenuListItem[] }) {
  // `singleRowCard` takes away the padding above and below, since a lone row's minimum height of
  // 60 gives it room enough.
  const styles = useStyles();
  return (
    <View style={[styles.card, items.length === 1 && styles.singleRowCard]}>
      {items.map((item, index) => (
        <Row key={String(item.id)} item={item} ruled={index < items.length - 1} />
      ))}
    </View>
  );
}

function Row({ item, ruled }: { item: MenuListItem; ruled: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  // The default "" lets a missing `img` and an empty one take the same path: no picture is drawn.
  const { title, img = '', navigate: target, chat = false, newLabel = false } = item;
  // The label is spoken in place of the texts inside the row, so the marks have to be in it.
  // `filter(Boolean)` drops those not set: title "Czat" with `chat` alone gives "Czat, nowa
  // wiadomość".
  const spoken = [title, chat && 'nowa wiadomość', newLabel && 'nowość'].filter(Boolean).join(', ');
  return (
    <PressableOpacity
      accessibilityLabel={spoken}
      onPress={() => target && follow(target)}
      style={[styles.row, ruled && styles.ruled]}
    >
      {img !== '' && (
        <Image
          aria-hidden
          source={images[img]}
          resizeMode="contain"
          tintColor={theme.colorPrimary}
          style={styles.picture}
        />
      )}
      {chat && (
        <View style={styles.dot}>
          <Icon name="ellipse" size={12} color={SIGNAL_COLOR} />
        </View>
      )}
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {newLabel && (
        <View style={styles.newLabel}>
          <TextSemiBold style={styles.newLabelText}>Nowość</TextSemiBold>
        </View>
      )}
      <Icon name="chevron-forward" size={16} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  card: { ...raisedCard(theme), padding: 10 },
  singleRowCard: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60 },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: theme.borderColorLight },
  picture: { width: 30, height: 30, marginRight: 8 },
  dot: { marginLeft: 5 },
  title: { flex: 1, paddingHorizontal: 8, fontWeight: '700', color: theme.colorPrimary },
  newLabel: {
    marginHorizontal: 5,
    paddingVertical: 2,
    paddingHorizontal: 5,
    borderRadius: 8,
    backgroundColor: SIGNAL_COLOR,
  },
  newLabelText: { fontSize: 12, color: '#fff' },
}));
