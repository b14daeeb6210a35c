import { Image, StyleSheet } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { today } from '@/core/dates/day';
import { manageErrors } from '@/core/errors/manageErrors';
import { images } from '@/core/images';
import { sleep } from '@/core/sleep';
import type { AppThunk } from '@/core/store/AppThunk';
import { store } from '@/core/store/store';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { updateDay } from '@/features/irrigation/updateDay';

/** The button looks done until the alert is out of sight. */
const LEAVING_MS = 250;

/** Books a glass of water, then closes the alert. */
export function DrinkButton({ close }: { close: () => void }) {
  const dispatch = useAppDispatch();
  const { press, pending } = useOnePressAtATime(async () => {
    try {
      await dispatch(addGlass());
    } catch (failure) {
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

const nextStoreChange = () =>
  new Promise<void>((resolve) => {
    const stop = store.subscribe(() => {
      stop();
      resolve();
    });
  });

/** Books one glass on the day of the call, after any other change of the water under way. */
const addGlass = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const day = today();
  // While one is under way `updateDay` would book nothing.
  while (getState().irrigation.pending) await nextStoreChange();
  await dispatch(updateDay(day, GLASS_ML));
};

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
