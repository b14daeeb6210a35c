import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type BottomSheetHandle } from '@/components/BottomSheet';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnMore } from '@/components/header/HeaderBtnMore';
import { HeaderBtnShare } from '@/components/header/HeaderBtnShare';
import { LoadingLayer } from '@/components/LoadingLayer';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { push } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { tl23RemoveWorkout } from '../actions/workouts';
import { tl23ItemsObjs } from '../selectors';
import { workoutDoneNotify } from '../share/shareCards';
import { PreviewWorkout } from './PreviewWorkout';
import { MenuSheet } from '@/components/MenuSheet';
import { useHeader } from '@/core/navigation/useHeader';

/** A saved workout, to read, share, correct or delete. */
export default function Tl23WorkoutPreviewScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const id = useRouteParams('TrainingLog23WorkoutPreview')?.id;
  const entry = useAppSelector(tl23ItemsObjs)[String(id)];
  const workout = entry?.type === 'training' ? entry : undefined;
  const menu = useRef<BottomSheetHandle>(null);

  const { press: remove, pending: isBeingRemoved } = useOnePressAtATime(() =>
    dispatch(tl23RemoveWorkout(id)).then(close),
  );
  const openMenu = () => {
    if (!isBeingRemoved) menu.current?.open();
  };
  const share = () => {
    const { stats, date, source, duration = '00:00:00' } = workout ?? {};
    workoutDoneNotify({ componentProps: { id, stats, date, source, duration, workout } });
  };
  useHeader({
    headerRight: () => (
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
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 16 }}>
        {workout && <PreviewWorkout workout={workout} />}
      </ScrollView>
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
