/*
 * Draws one row of a shopping list, with a checkbox on the left and a pressable body that calls
 * `onSelect`. `useTick` runs the tick as a fixed sequence of sliding out, sending the change and
 * sliding back, and gives the row its animated value. The box shows `checked` from the props and
 * no local guess, so it changes only when the store does, and a failed request leaves it as it
 * was.
 */
import { useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { animationDriver } from '@/components/overlay/animationDriver';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ignoreSecondTap } from '@/platform/secondTap';
import { updateProduct } from './actions';
import { capitalised } from '../list/capitalised';
import { CheckIcon } from '../list/CheckIcon';
import { toNumber } from '../list/sections';
import type { ShoppingProduct } from '../records';

type Props = {
  data: ShoppingProduct;
  listId: RecordId;
  /** The first of its category. */
  showCategory: boolean;
  /** Without it the row can only be ticked. */
  onSelect?: () => void;
};

/**
 * One value drives the whole row: at 0 it is opaque and in place, at 0.5 half transparent and 40
 * to the right, at 1 invisible and 80 to the right. The category heading lies inside the animated
 * view and moves along. Texts that may be empty are tested with `Boolean`, because a bare empty
 * string would be rendered as a child of a `View`, which React Native does not accept outside
 * `Text`.
 */
export function ProductItem({ data, listId, showCategory, onSelect }: Props) {
  const styles = useStyles();
  const { title, img, checked, category, weight_label } = data;
  const { slide, toggleChecked } = useTick(data, listId);
  return (
    <Animated.View
      style={{
        opacity: slide.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
        transform: [
          { translateX: slide.interpolate({ inputRange: [0, 1], outputRange: [0, 80] }) },
        ],
      }}
    >
      {showCategory && Boolean(category) && (
        <Heading size={15} style={styles.category}>
          {capitalised(category)}
        </Heading>
      )}
      <View style={styles.row}>
        <PressableOpacity
          accessibilityRole="checkbox"
          accessibilityLabel={`${title}, kupione`}
          accessibilityState={{ checked }}
          onPress={toggleChecked}
          style={styles.check}
        >
          <CheckIcon checked={checked} />
        </PressableOpacity>
        <PressableOpacity
          accessibilityRole={onSelect ? 'button' : 'text'}
          disabled={!onSelect}
          onPress={onSelect}
          style={styles.content}
        >
          <View style={styles.texts}>
            <Text numberOfLines={3} style={[styles.title, checked && styles.boughtTitle]}>
              {title}
            </Text>
            {Boolean(weight_label) && (
              <TextSemiBold style={styles.weight}>{weight_label}</TextSemiBold>
            )}
            <AmountBox {...data} />
          </View>
          <IngredientPicture img={img || null} size={52} />
        </PressableOpacity>
      </View>
    </Animated.View>
  );
}

/**
 * Milliseconds for one direction; a tick spends them once before the request and once after it.
 */
const EXIT_MS = 50;

/** The row slides away and stands in the other group once the service has it; else it comes back. */
function useTick({ id, checked }: ShoppingProduct, listId: RecordId) {
  const dispatch = useAppDispatch();
  // The initialiser runs once per mounted row, so later renders keep the same animated value and a
  // running slide is not lost.
  const [slide] = useState(() => new Animated.Value(0));
  // A ref and not state: it changes at once, so a second press that comes before the next render
  // already sees it.
  const isRunning = useRef(false);
  // Turns the animation into a promise, so that `toggleChecked` can await it.
  const slideTo = (toValue: number) =>
    new Promise((resolve) => {
      // `start` calls back when the animation ends and also when it is stopped, so the promise
      // resolves either way and the tick cannot hang on it.
      Animated.timing(slide, { toValue, duration: EXIT_MS, ...animationDriver }).start(resolve);
    });
  const toggleChecked = async () => {
    if (isRunning.current) return;
    // Set before the first `await`; any later and two quick presses would both pass the check
    // above and send two requests.
    isRunning.current = true;
    await slideTo(1);
    // Sends the opposite of what the row showed when pressed. The failure is handled here so that
    // the steps below still run and the row comes back ready for another press.
    await dispatch(updateProduct({ id, listId, checked: !checked })).catch(manageErrors);
    ignoreSecondTap(); // the next product moves up to this place
    isRunning.current = false;
    // Runs after success and failure alike, since a row left at 1 would stay invisible. The lock
    // is already open, so a press during this slide counts.
    await slideTo(0);
  };
  return { slide, toggleChecked };
}

/**
 * Shows the amount with its unit, or three dots when there is none. The people icon needs both an
 * amount and a partner's amount that is neither null nor undefined.
 */
function AmountBox({ amount, partner_amount, units }: ShoppingProduct) {
  const styles = useStyles();
  const theme = useTheme();
  // Compared with null and not by truthiness, so an amount of 0 still counts as one and gets its
  // text.
  const hasAmount = amount !== null;
  return (
    <View style={styles.amount}>
      {hasAmount && partner_amount !== null && partner_amount !== undefined && (
        <Icon name="people" size={15} color={theme.mode === 'light' ? '#5763af' : '#98a3e6'} />
      )}
      {hasAmount ? (
        <Text style={styles.amountText}>{`${toNumber(amount)} ${units}`}</Text>
      ) : (
        <Icon name="ellipsis-horizontal" size={16} color={theme.colorSecondary} />
      )}
    </View>
  );
}

/**
 * `row` sets no `alignItems`, so its children stretch: the area around the check icon is 60 wide
 * and as high as the row, not just as big as the icon.
 */
const useStyles = makeStyles((theme) => ({
  category: { marginTop: 14, marginHorizontal: 16 },
  row: {
    flexDirection: 'row',
    minHeight: 76,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  check: { width: 60, alignItems: 'center', justifyContent: 'center' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingRight: 16,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: { fontSize: 16, lineHeight: 20, color: theme.colorPrimary },
  boughtTitle: { textDecorationLine: 'line-through', color: theme.colorThird },
  weight: { fontSize: 12, color: theme.inputPlaceholder },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
  },
  amountText: { fontSize: 14, color: theme.colorPrimary },
}));
