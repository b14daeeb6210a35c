/*
 * Lists the user's own products and meals in two switchable halves, each row with an edit area and
 * an add action. The lists come from the store, while a loading hook fetches them and its state
 * matters here just as long as both are empty. A meal is logged straight from its row and reported
 * through `onSuccess`; a product first goes to a screen of its own with the slot's date and
 * number. The buttons for making new items appear in both the empty and the filled view.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { List } from '@/components/List';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { AddCircle, AddEntry } from '../parts/AddCircle';
import { CreateButtons } from '../parts/CreateButtons';
import type { OwnMeal, OwnProduct } from '@/features/products/records';
import { dietLogOwnMeals, dietLogOwnProducts } from '@/features/products/selectors';
import { useLoadedOwnItems } from '@/features/products/useLoadedOwnItems';
import { ChoiceStrip, Choice } from '@/components/ChoiceStrip';
import { Loaded } from '@/components/Loaded';

/**
 * The values double as the `value` of the choices in `halves`, so a new mode needs a choice there
 * and a branch in the rendering of `Own`.
 */
type Mode = 'products' | 'meals';
/**
 * Where an entry will go: `lp` is sent as `meal_lp` when something is logged.
 */
type Slot = { date: string; lp: number };
/**
 * Meals need the callback because they are logged in place; product rows take a plain `Slot`, as
 * their logging goes on in another screen.
 */
type MealSlot = Slot & {
  /** A meal was logged. */
  onSuccess: () => void;
};

/** The user's own products and meals: to be logged, changed or made. */
export function Own({ date, lp, onSuccess }: MealSlot) {
  const styles = useStyles();
  // Handed to `Loaded` in the empty view alone. Once the store holds a product or a meal, the
  // lists are drawn without waiting for this.
  const own = useLoadedOwnItems();
  const products = useAppSelector(dietLogOwnProducts);
  const meals = useAppSelector(dietLogOwnMeals);
  // Opens on the half that has something to show: 0 products and 2 meals give 'meals', while 3 and
  // 2, or 0 and 0, give 'products'. React takes this value at the first render alone, so later
  // changes to the lists don't switch the half under the user's finger.
  const [mode, setMode] = useState<Mode>(
    meals.length > 0 && products.length === 0 ? 'meals' : 'products',
  );

  // Half a screen has room for the list alone: what stands around it scrolls along.
  const isLow = useWindowDimensions().height < LOW;

  // What was made is then listed.
  const newProduct = () => {
    // The half is switched before leaving, so that it already stands behind the form when the user
    // comes back.
    setMode('products');
    navigate('DietLogAddOwnProduct');
  };
  const newMeal = () => {
    setMode('meals');
    navigate('DietLogAddOwnMeal');
  };
  // Built once and placed in one of two spots: inside the empty view, or in the bar that goes with
  // the lists.
  const buttons = <CreateButtons newProduct={newProduct} newMeal={newMeal} />;

  // Both lists have to be empty to get here; if just one is, the switch stays usable and that half
  // shows its own `ListEmptyComponent`. `Loaded` stands around the message because empty lists may
  // also mean that nothing has been read yet, and then it would be wrong to say the user has no
  // items.
  if (products.length === 0 && meals.length === 0) {
    return (
      <Loaded of={own}>
        <EmptyInfo>{buttons}</EmptyInfo>
      </Loaded>
    );
  }
  // Made as an element, not a component, because it is placed either above the list or inside it
  // as its header.
  const nav = (
    <View style={styles.nav}>
      <ChoiceStrip choices={halves} chosen={mode} onChoose={setMode} />
    </View>
  );
  const bar = <View style={styles.buttons}>{buttons}</View>;
  // Either `false`, whose spread adds no props, or the header and footer of the list. The same
  // `isLow` decides whether `nav` and `bar` are drawn outside, so each shows exactly once: at a
  // height of 480 they scroll with the rows, at 500 they stay fixed.
  const inList = isLow && { ListHeaderComponent: nav, ListFooterComponent: bar };
  return (
    <>
      {!isLow && nav}
      {mode === 'products' ? (
        <List
          {...inList}
          data={products}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <OwnProductsListItem data={item} date={date} lp={lp} />}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={<Text style={styles.none}>Nie masz jeszcze własnych produktów.</Text>}
          contentContainerStyle={styles.list}
        />
      ) : (
        <List
          {...inList}
          data={meals}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <OwnMealListItem data={item} date={date} lp={lp} onSuccess={onSuccess} />
          )}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={<Text style={styles.none}>Nie masz jeszcze własnych posiłków.</Text>}
          contentContainerStyle={styles.list}
        />
      )}
      {!isLow && bar}
    </>
  );
}

/**
 * Compared with `<`, so a window exactly this high still counts as tall. The window is measured on
 * each render, which lets a rotation or a split screen move the controls.
 */
const LOW = 500;

/**
 * Kept outside the component, so the strip gets the same array on each render. The order here is
 * the order on screen.
 */
const halves: Choice<Mode>[] = [
  { value: 'products', label: 'Twoje produkty' },
  { value: 'meals', label: 'Twoje posiłki' },
];

/**
 * One tap logs the meal, with no screen for the amount: the request is complete here, with a
 * `value` of 1 portion. Because of that it carries the title, weight and nutrients along with the
 * id.
 */
function OwnMealListItem({ data, date, lp, onSuccess }: MealSlot & { data: OwnMeal }) {
  const styles = useStyles();
  // The three macronutrients are left out here because they may be missing; each is sent as 0 in
  // that case, so the request holds a number for all of them.
  const { id, title, weight, macro_energy } = data;
  return (
    <Row
      label={`${title}, porcja ${weight} g, ${macro_energy} kcal`}
      picture={<Picture placeholder="meal_placeholder" style={styles.plate} />}
      onEdit={() => navigate('DietLogAddOwnMeal', { id })}
      action={
        <AddEntry
          name={title}
          request={{
            date,
            meal_lp: lp,
            id,
            value: 1,
            type: 'user_meal',
            mode: 'add',
            title,
            weight,
            macro_energy,
            macro_carbohydrates: data.macro_carbohydrates ?? 0,
            macro_fats: data.macro_fats ?? 0,
            macro_proteins: data.macro_proteins ?? 0,
          }}
          onSuccess={onSuccess}
        />
      }
    >
      <TextSemiBold numberOfLines={3} style={styles.title}>
        {title}
      </TextSemiBold>
      <Text style={styles.detail}>
        porcja {weight} g • <TextSemiBold style={styles.energy}>{macro_energy} kcal</TextSemiBold>
      </Text>
    </Row>
  );
}

/**
 * Unlike a meal, a product can't be logged from the row: the add circle opens `DietLogProduct` in
 * 'add' mode with the product and the slot, so no `onSuccess` is needed here.
 */
function OwnProductsListItem({ data, date, lp }: Slot & { data: OwnProduct }) {
  const styles = useStyles();
  // `formatted` is the shape the product screen takes, and it may be absent. The row then has no
  // add circle but can still be edited. That condition is also what makes the `product!` in `add`
  // hold: the function is handed over just where `product` is present.
  const { id, title, category, image, formatted: product } = data;
  const add = () =>
    navigate('DietLogProduct', {
      product: product!,
      date,
      meal_lp: lp,
      mode: 'add',
      routeMode: 'backAdded',
    });
  return (
    <Row
      label={title}
      picture={<IngredientPicture img={image?.uri} size={40} />}
      onEdit={() => navigate('DietLogAddOwnProduct', { id })}
      action={product ? <AddCircle name={title} add={add} /> : null}
    >
      <TextSemiBold numberOfLines={1} style={styles.title}>
        {title}
      </TextSemiBold>
      {category ? <Text style={styles.detail}>{category}</Text> : null}
    </Row>
  );
}

/**
 * `label` is what a screen reader says for the edit area; it is separate from `children`, since
 * the visible texts may be split or cut to a number of lines.
 */
type RowProps = {
  label: string;
  picture: ReactNode;
  onEdit: () => void;
  action: ReactNode;
  children: ReactNode;
};

/**
 * The edit area and the action are siblings, not one inside the other, so a press on the add
 * circle doesn't open the editor too and a screen reader can reach both. The edit area adds ",
 * edytuj" to its label, which tells it from the action beside it.
 */
function Row({ label, picture, onEdit, action, children }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <PressableOpacity
        accessibilityLabel={`${label}, edytuj`}
        onPress={onEdit}
        style={styles.body}
      >
        {picture}
        <View style={styles.texts}>{children}</View>
        <Icon name="create" size={19} color={theme.inputPlaceholder} />
      </PressableOpacity>
      <View style={styles.action}>{action}</View>
    </View>
  );
}

/**
 * A component and not a ready element, since the themed styles come from a hook that must run
 * during a render.
 */
const Separator = () => <View style={useStyles().separator} />;

/**
 * Scrolls, because the texts and the buttons together may not fit a low window or large letters.
 */
function EmptyInfo({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.empty}>
      <TextSemiBold style={styles.emptyTitle}>
        Obecnie nie masz żadnych własnych produktów i posiłków.
      </TextSemiBold>
      <TextSemiBold style={styles.emptyTitle}>Jeśli je dodasz – pojawią się tutaj!</TextSemiBold>
      <Text style={styles.emptyText}>
        Skorzystaj z poniższych opcji, jeśli chcesz dodać do dziennika dietetycznego posiłek, który
        nie znajduje się w planie, bądź trafisz na produkt, którego nie ma jeszcze w naszej bazie.
      </Text>
      {children}
    </ScrollView>
  );
}

/**
 * In a row, `body` has `flex: 1` and takes the width the action leaves; `texts` does the same
 * between the picture and the pencil, so long titles wrap or get cut instead of pushing the icon
 * out.
 */
const useStyles = makeStyles((theme) => ({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  none: { padding: 24, fontSize: 16, textAlign: 'center', color: theme.inputPlaceholder },
  nav: { marginTop: 12, marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  separator: { height: 1, backgroundColor: theme.borderColorLight },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
  },
  plate: { width: 40, height: 40, borderRadius: 8 },
  texts: { flex: 1 },
  title: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  detail: { fontSize: 14, lineHeight: 19, color: theme.inputPlaceholder },
  energy: { color: theme.colorPrimary },
  action: {
    marginLeft: 12,
    paddingLeft: 12,
    borderLeftWidth: 1,
    borderLeftColor: theme.borderColorLight,
  },
  buttons: { flexDirection: 'row', gap: 16, paddingVertical: 10, paddingHorizontal: 16 },
  empty: { gap: 12, padding: 24 },
  emptyTitle: { fontSize: 18, lineHeight: 24, textAlign: 'center', color: theme.colorPrimary },
  emptyText: {
    marginBottom: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.inputPlaceholder,
  },
}));
