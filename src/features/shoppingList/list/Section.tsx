/*
 * Draws one section of the list: its heading, then the first `drawn` of its products as rows, with
 * a box to tick on the left and a button that opens the product on the right. Section and row are
 * both memoised with comparisons of their own, which look at the fields on screen and not at
 * object identity. A tick goes from the box to the service, and comes back as new records that
 * redraw just what differs. Heading and rows hand their views to `note`, under keys from headingOf
 * and rowOf, so that the list can be scrolled to them.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { announce } from '@/components/announce';
import { BusyPressable } from '@/components/BusyPressable';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import type { RecordId } from '@/core/RecordId';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { ShoppingProduct } from '../records';
import { Badge } from './Badge';
import { capitalised } from './capitalised';
import { CheckIcon } from './CheckIcon';
import { amountsOf, BOUGHT, type ShoppingListSection } from './sections';
import { headingOf, rowOf, type SectionScroll } from './useSectionScroll';

/**
 * Handed down from the list through the section to the rows. None of the four takes part in the
 * comparisons below, so a row goes on calling those of its last drawing: a callback given here
 * must still work when it is an older one.
 */
type RowProps = {
  tickProduct: (id: RecordId, checked: boolean) => Promise<void>;
  showProduct: (id: RecordId) => void;
  noteTick: () => void;
  note: SectionScroll['note'];
};
/**
 * `drawn` counts products from the front of `data`. The whole of `data` comes along even while few
 * are drawn, since the badge shows its full length.
 */
type SectionProps = RowProps & ShoppingListSection & { drawn: number };

/**
 * The fields that decide whether a row is drawn anew. One that the row starts to show has to be
 * added here, or a change in it alone stays unseen. They are compared with ===, so an amount that
 * turns from '1.2' into 1.2 counts as a change, and `id` makes a mere change of order count too.
 */
const SHOWN = [
  'id',
  'title',
  'img',
  'checked',
  'amount',
  'bought_amout',
  'units',
  'weight_label',
] as const;

/** Each answer brings new records for all products: only what is seen counts. */
const looksTheSame = (before: ShoppingProduct, after: ShoppingProduct | undefined) =>
  SHOWN.every((field) => before[field] === after?.[field]);

/** Drawn anew only when one of its products is. */
export const Section = memo(
  function Section({ title, data, drawn, note, ...row }: SectionProps) {
    // The title is missing from the comparison below because the list uses it as the section's
    // key: an instance keeps one title for life. The badge follows by way of data.length.
    const styles = useStyles();
    // Stripes go by the place within the section, so index 1, the second row, is the first `even`
    // one. When a product above goes, the rows below swap stripes, which is why the row compares
    // `even` as well.
    return (
      <View>
        <View ref={(view) => note(headingOf(title), view)} style={styles.section}>
          <Heading>{capitalised(title)}</Heading>
          {title === BOUGHT && <Badge amount={data.length} />}
        </View>
        {data.slice(0, drawn).map((product, index) => (
          <ListItem key={product.id} data={product} even={index % 2 === 1} note={note} {...row} />
        ))}
      </View>
    );
  },
  (before, after) =>
    before.drawn === after.drawn &&
    before.data.length === after.data.length &&
    before.data.every((product, index) => looksTheSame(product, after.data[index])),
);

type ListItemProps = RowProps & { data: ShoppingProduct; even: boolean };

/**
 * Compared apart from its section: a tick redraws the section, but of its rows just the one whose
 * fields changed, as long as the stripes stay where they are.
 */
const ListItem = memo(
  function ListItem({ data, even, showProduct, note, ...ticking }: ListItemProps) {
    const styles = useStyles();
    const theme = useTheme();
    const { id, title, checked, units, weight_label } = data;
    // An amount of '1.50' with '0.50' bought gives total 1.5 and left 1, shown as "1 kg / 1.5 kg".
    // With nothing bought the two are equal and the second part is left out.
    const { total, left } = amountsOf(data);
    // Box and button lie side by side as two targets, so a tap on the box doesn't open the
    // product. Boolean() keeps a blank weight_label from being handed to the View as a bare
    // string, which React Native wants inside a Text.
    return (
      <View ref={(view) => note(rowOf(id), view)} style={[styles.item, even && styles.evenItem]}>
        <ItemBtnCheck id={id} title={title} checked={checked} {...ticking} />
        <PressableOpacity
          accessibilityLabel={`${title}, ${left} ${units}, więcej`}
          onPress={() => showProduct(id)}
          style={styles.itemButton}
        >
          <View style={styles.itemTexts}>
            <Text numberOfLines={3} style={[styles.itemTitle, checked && styles.boughtTitle]}>
              {title}
            </Text>
            {Boolean(weight_label) && <Text style={styles.small}>{weight_label}</Text>}
            <View style={styles.amountLine}>
              <TextSemiBold style={styles.left}>{`${left} ${units}`}</TextSemiBold>
              {left < total && <Text style={styles.small}>{` / ${total} ${units}`}</Text>}
              <View style={styles.more}>
                <Text style={styles.moreText}>Więcej</Text>
                <Icon name="ellipsis-horizontal-outline" size={12} color={theme.colorThird} />
              </View>
            </View>
          </View>
          <IngredientPicture img={data.img || null} size={52} />
        </PressableOpacity>
      </View>
    );
  },
  (before, after) => before.even === after.even && looksTheSame(before.data, after.data),
);

type ItemBtnCheckProps = Pick<ShoppingProduct, 'id' | 'title' | 'checked'> &
  Pick<RowProps, 'tickProduct' | 'noteTick'>;

/** The row shows its new state once the service has it. */
function ItemBtnCheck({ id, title, checked, tickProduct, noteTick }: ItemBtnCheckProps) {
  const styles = useStyles();
  const toggleChecked = async () => {
    // Comes before the request, so that the pause after which products move begins again with the
    // tap itself, however long the answer takes.
    noteTick();
    // `checked` is the state before the tap, hence the seeming swap: a box that was ticked now
    // says "Do kupienia".
    const tell = () => announce(checked ? `Do kupienia: ${title}` : `Kupione: ${title}`);
    // One `then` with two handlers: the new state is announced after a success alone, and a
    // failure goes to checkAuthError. Since the row is not changed ahead of the answer, a failed
    // tick leaves nothing to undo and the next tap asks for the same state again.
    await tickProduct(id, !checked).then(tell, checkAuthError);
  };
  // The comparison with true makes a missing `checked` count as not ticked.
  return (
    <BusyPressable
      accessibilityRole="checkbox"
      accessibilityLabel={`${title}, kupione`}
      accessibilityState={{ checked: checked === true }}
      action={toggleChecked}
      spinnerColor="#999999"
      style={styles.check}
    >
      <CheckIcon checked={checked} />
    </BusyPressable>
  );
}

/**
 * itemTexts takes the free width, so a long title wraps beside the picture; the auto margin of
 * `more` pushes it to the right end of the amount line.
 */
const useStyles = makeStyles((theme) => ({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 18,
    paddingBottom: 6,
    paddingHorizontal: 16,
  },
  item: {
    flexDirection: 'row',
    minHeight: 72,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  evenItem: { backgroundColor: theme.mode === 'light' ? 'rgba(0, 0, 0, 0.03)' : '#1e2027' },
  check: { width: 60, alignItems: 'center', justifyContent: 'center' },
  itemButton: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingRight: 16,
  },
  itemTexts: { flex: 1, gap: 3 },
  itemTitle: { fontSize: 16, lineHeight: 20, color: theme.colorPrimary },
  boughtTitle: { textDecorationLine: 'line-through', color: theme.colorThird },
  small: { fontSize: 13, color: theme.colorThird },
  amountLine: { flexDirection: 'row', alignItems: 'center' },
  left: { fontSize: 15, color: theme.accent },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 'auto',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 6,
  },
  moreText: { fontSize: 11, color: theme.colorThird },
}));
