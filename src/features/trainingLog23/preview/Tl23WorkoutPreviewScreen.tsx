/*
 * Shows one saved workout from the diary and offers sharing, editing and removal from the header.
 * The route's id picks the entry out of the store's table, `useLastKnown` holds on to it, and that
 * held workout feeds the body, the header buttons and the share card alike. While a removal is
 * pending, a loading layer is drawn and the menu stays shut; the screen closes once the removal
 * has resolved.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type BottomSheetHandle } from '@/components/BottomSheet';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnMore } from '@/components/header/HeaderBtnMore';
import { HeaderBtnShare } from '@/components/header/HeaderBtnShare';
import { Loaded } from '@/components/Loaded';
import { LoadingLayer } from '@/components/LoadingLayer';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useLastKnown } from '@/core/loading/useLastKnown';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { push } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { tl23GetAll, tl23Part } from '../actions/tl23GetAll';
import { tl23RemoveWorkout } from '../actions/workouts';
import { MissingWorkout } from '../parts/MissingWorkout';
import { tl23ItemsObjs } from '../selectors';
import { workoutDoneNotify } from '../share/shareCards';
import { PreviewWorkout } from './PreviewWorkout';
import { MenuSheet } from '@/components/MenuSheet';
import { useHeader } from '@/core/navigation/useHeader';

/** A saved workout, to read, share, correct or delete. */
export default function Tl23WorkoutPreviewScreen() {
  const styles = useStyles();
  // Added to the 16 of padding below the sets, so the last one can be scrolled clear of the system
  // bar: an inset of 34 gives 50.
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const id = useRouteParams('TrainingLog23WorkoutPreview')?.id;
  // The table is keyed by `String(item.id)` and holds notes as well as workouts, so an id that
  // belongs to a note must count as no workout.
  const entry = useAppSelector(tl23ItemsObjs)[String(id)];
  // While it is being removed it stays in sight.
  const workout = useLastKnown(entry?.type === 'training' ? entry : undefined);
  const log = useLoadedPart(tl23Part, tl23GetAll);
  const menu = useRef<BottomSheetHandle>(null);

  // `close` hangs on the action's promise, so a rejected removal leaves the screen open.
  const { press: remove, pending: isBeingRemoved } = useOnePressAtATime(() =>
    dispatch(tl23RemoveWorkout(id)).then(close),
  );
  // The button sits in the header, not in the view that holds `LoadingLayer`, so a pending removal
  // has to be checked here too.
  const openMenu = () => {
    if (!isBeingRemoved) menu.current?.open();
  };
  // `stats` is no field of the stored record: the selector behind `tl23ItemsObjs` adds it to each
  // workout.
  const share = () => {
    if (!workout) return;
    const { stats, date, source, duration } = workout;
    workoutDoneNotify({ componentProps: { id, stats, date, source, duration, workout } });
  };
  useHeader({
    headerRight: () =>
      workout && (
        <>
          <HeaderBtnShare handlePress={share} />
          <HeaderBtnGap />
          <HeaderBtnGap />
          <HeaderBtnMore handlePress={openMenu} />
        </>
      ),
  });

  return (
    <View style={styles.screen}>
      <Loaded of={log} known={workout !== undefined}>
        {workout ? (
          <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 16 }}>
            <PreviewWorkout workout={workout} />
          </ScrollView>
        ) : (
          <MissingWorkout />
        )}
      </Loaded>
      {isBeingRemoved && <LoadingLayer />}
      <MenuSheet
        ref={menu}
        label="Opcje treningu"
        items={[
          {
            label: 'Edytuj',
            icon: 'create',
            onPress: () => push('TrainingLog23Workout', { id }), // never back to one that lies beneath
          },
          { label: 'Usuń trening', icon: 'trash', removes: true, onPress: remove },
        ]}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
