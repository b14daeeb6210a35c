/*
 * Shows the user's shopping lists as rows, with floating buttons for making a new one. Loading is
 * started through the store, and the rows are read from the store by a selector. A row opens its
 * list, and a separate button beside it removes the list after a question. With no lists, a hint
 * takes the place of the rows and the add button pulses. The card that makes a list from the diet
 * is mounted along with the buttons and opened by a state kept there.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FloatingButton } from '@/components/FloatingButton';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getPlanShoppingListService } from '@/features/account/selectors';
import { getAll, removeList } from './actions';
import { NoLists } from '../browse/NoLists';
import type { ShoppingListRecord } from '../records';
import { DietGenerate } from './DietGenerate';
import { getLists } from './selectors';
import { Loaded } from '@/components/Loaded';

/** All shopping lists as the store holds them. */
export default function BrowseScreen() {
  const styles = useStyles();
  const lists = useLoadedPart(({ shoppingList }) => shoppingList, getAll, checkAuthError);
  // Read apart from the state of loading, so that Loaded can be told when there are already lists
  // to show.
  const items = useAppSelector(getLists);
  return (
    <View style={styles.screen}>
      <Loaded of={lists} known={items.length > 0}>
        {items.length === 0 ? (
          <NoLists />
        ) : (
          <List
            data={items}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <Item item={item} />}
            contentContainerStyle={styles.content}
          />
        )}
        <Buttons pulses={items.length === 0} />
      </Loaded>
    </View>
  );
}

/** The days of a diet list, as short as they can be told. */
export function getRange(from: string, to: string): string {
  // The slices count on days written as yyyy-MM-dd: characters 5 to 7 are the month and those from
  // 8 on the day.
  const whole = 'dd MMMM yyyy';
  if (from === to) return formatDay(from, whole);
  // Within one month the first day gives only its number: 2030-05-03 to 2030-05-09 becomes '03-'
  // followed by the whole form of the 9th, so month and year are told once.
  if (from.slice(5, 7) === to.slice(5, 7)) return `${from.slice(8)}-${formatDay(to, whole)}`;
  // Across months both ends are written in full and in digits, since the month of the first can't
  // be left out: 2030-05-30 to 2030-06-02 gives 30-05-2030-02-06-2030.
  return `${formatDay(from, 'dd-MM-yyyy')}-${formatDay(to, 'dd-MM-yyyy')}`;
}

function Item({ item }: { item: ShoppingListRecord }) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, title, color, type, from_date, to_date, partnership, products } = item;
  // Only the tick counts here, not the amount bought so far; a product whose checked is missing
  // counts as still to buy. Two ticked of five show as 2/5.
  const bought = products.filter(({ checked }) => checked).length;
  // The remove button is a sibling of the pressable part, not a child of it, so pressing it does
  // not open the list as well. An empty list shows a plus instead of 0/0, though the spoken label
  // still gives both counts. The range of days is told for diet lists only.
  return (
    <View style={styles.item}>
      <PressableOpacity
        accessibilityLabel={`${title}, kupione ${bought} z ${products.length}`}
        onPress={() => navigate('ShoppingListPreview', { id, title })}
        style={styles.itemButton}
      >
        <View style={[styles.counter, { backgroundColor: color || '#000' }]}>
          {products.length === 0 ? (
            <Icon name="add" size={26} color="#fff" />
          ) : (
            <Text style={styles.counterText}>
              <TextSemiBold>{bought}</TextSemiBold>
              {`/${products.length}`}
            </Text>
          )}
          {partnership && (
            <View style={styles.partner}>
              <Icon name="people" size={13} color="#fff" />
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {type === 'diet' && (
            <TextSemiBold style={styles.range}>
              {getRange(from_date ?? '', to_date ?? '')}
            </TextSemiBold>
          )}
        </View>
        <Icon name="chevron-forward" size={20} color={theme.colorSecondary} />
      </PressableOpacity>
      <RemoveButton id={id} title={title} />
    </View>
  );
}

/**
 * The dispatch is handed over as the action, together with the question and its answer, so asking
 * is left to RoundButton. The title stands in both the label and the question, which tells apart
 * the otherwise equal buttons of the rows.
 */
function RemoveButton({ id, title }: Pick<ShoppingListRecord, 'id' | 'title'>) {
  const theme = useTheme();
  const dispatch = useAppDispatch();
  return (
    <RoundButton
      icon="trash-outline"
      label={`Usuń listę ${title}`}
      action={() => dispatch(removeList(id))}
      question={`Czy na pewno chcesz usunąć listę zakupową - ${title}?`}
      answers={{ yes: 'Tak' }}
      size={44}
      iconSize={20}
      color={theme.colorSecondary}
      face={theme.borderColorLightSecond}
    />
  );
}

/** The way to a new list, made by hand or from the diet plan. */
function Buttons({ pulses }: { pulses: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  // Decides only whether the button for the diet is drawn; a list can be made by hand either way.
  const { available } = useAppSelector(getPlanShoppingListService);
  const [isGenerating, setIsGenerating] = useState(false);
  // Built once and placed either inside Pulse or bare, so both cases share the same button and
  // action.
  const addButton = (
    <RoundButton
      icon="add"
      label="Utwórz listę"
      action={() => navigate('ShoppingListAdd')}
      size={60}
      iconSize={30}
      face={theme.actionPrimary}
      style={styles.floating}
    />
  );
  // The inset is added to the distance from the edge: an inset of 34 puts the buttons 54 above the
  // bottom. DietGenerate stands outside both conditions and is told isOpen instead of being
  // mounted on demand; that is why the choice in its form is still there when the card opens
  // again.
  return (
    <>
      <View style={[styles.buttons, { bottom: bottom + 20 }]}>
        {pulses ? <Pulse endless>{addButton}</Pulse> : addButton}
        {available && (
          <FloatingButton
            label="Wygeneruj listę z diety"
            color="#267d28"
            onPress={() => setIsGenerating(true)}
          />
        )}
      </View>
      <DietGenerate isOpen={isGenerating} onClose={() => setIsGenerating(false)} />
    </>
  );
}

/**
 * The buttons are laid over the list and take no room in it, hence the large padding under the
 * content. The partner badge hangs 7 over the corner of the counter, and its radius of half its
 * size makes it round.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingBottom: 200 }, // the last row stays above the buttons
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  itemButton: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 80,
    paddingHorizontal: 16,
  },
  counter: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  counterText: { fontSize: 16, color: '#fff' },
  partner: {
    position: 'absolute',
    top: -7,
    right: -7,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: 12,
    backgroundColor: '#5763af',
  },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 17, color: theme.colorPrimary },
  range: { fontSize: 13, color: theme.colorSecondary },
  buttons: { position: 'absolute', right: 20, alignItems: 'flex-end', gap: 14 },
  floating: { boxShadow: '0px 2px 8px #00000040' },
}));
