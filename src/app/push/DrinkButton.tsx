/*
 * A press books 250 ml for a day through `updateDay`, and the alert closes once that succeeds. The
 * day and the target total are kept in a ref, so a retry aims at the same result instead of adding
 * again.
 */
import { useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { today } from '@/core/dates/day';
import { manageErrors } from '@/core/errors/manageErrors';
import { images } from '@/core/images';
import { sleep } from '@/core/sleep';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { updateDay } from '@/features/irrigation/actions';

/** The button looks done until the alert is out of sight. */
const LEAVING_MS = 250;

/** Books a glass of water, then closes the alert. */
export function DrinkButton({ close }: { close: () => void }) {
  const dispatch = useAppDispatch();
  // Pressed again after a failure it is still the same glass, and may be booked already.
  const glass = useRef<{ day?: string; total?: number }>({});
  const addGlass = () => {
    const day = glass.current.day ?? today();
    // Kept before the request goes out, so a retry after midnight still counts for the day of the
    // first press.
    glass.current.day = day;
    const addOnce = (total: number) => {
      // The first total seen fixes the target: 500 gives 750. If a retry finds 750 already booked,
      // the result stays 750; if another source has raised it to 1000, `Math.max` keeps 1000.
      const sum = glass.current.total ?? total + GLASS_ML;
      glass.current.total = sum;
      return Math.max(total, sum);
    };
    return dispatch(updateDay(day, addOnce));
  };
  const { press, pending } = useOnePressAtATime(async () => {
    try {
      await addGlass();
    } catch (failure) {
      // Returning here leaves the alert open, so the user can press again.
      return manageErrors(failure);
    }
    close();
    await sleep(LEAVING_MS);
  });
  return (
    <PressableOpacity aria-busy={pending} onPress={press} style={styles.pill}>
      <Image
        aria-hidden
        source={pending ? images.irrigationGlassFull : images.irrigationGlassAdd}
        resizeMode="contain"
        style={styles.glass}
      />
      <TextSemiBold style={styles.label}>{pending ? 'Gotowe' : 'Wypij'}</TextSemiBold>
    </PressableOpacity>
  );
}

const GLASS_ML = 250;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: '#fff',
    boxShadow: '0px 1px 6px #00000040',
  },
  glass: { width: 24, height: 28 },
  label: { fontSize: 16, color: '#2b5bc9' },
});
