import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnMore } from '@/components/header/HeaderBtnMore';
import { HeaderBtnShare } from '@/components/header/HeaderBtnShare';
import { Icon, type IconName } from '@/components/Icon';
import { LoadingLayer } from '@/components/LoadingLayer';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { manageErrors } from '@/core/errors/manageErrors';
import { push } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23RemoveWorkout } from '../actions/workouts';
import { tl23ItemsObjs } from '../selectors';
import { workoutDoneNotify } from '../share/shareCards';
import { PreviewWorkout } from './PreviewWorkout';

/** A saved workout, to read, share, correct or delete. */
export default function Tl23WorkoutPreviewScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const id = useRouteParams('TrainingLog23WorkoutPreview')?.id;
  const entry = useAppSelector(tl23ItemsObjs)[String(id)];
  const workout = entry?.type === 'training' ? entry : undefined;
  const menu = useRef<BottomSheetHandle>(null);

  const { press: remove, pending: isBeingRemoved } = useOnePressAtATime(() =>
    dispatch(tl23RemoveWorkout(id)).then(close, manageErrors),
  );
  const openMenu = useEffectEvent(() => {
    if (!isBeingRemoved) menu.current?.open();
  });
  const share = useEffectEvent(() => {
    const { stats, date, source, duration = '00:00:00' } = workout ?? {};
    workoutDoneNotify({ componentProps: { id, stats, date, source, duration, workout } });
  });
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <>
          <HeaderBtnShare handlePress={() => share()} />
          <HeaderBtnGap />
          <HeaderBtnGap />
          <HeaderBtnMore handlePress={() => openMenu()} />
        </>
      ),
    });
  }, [navigation]);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 16 }}>
        {workout && <PreviewWorkout workout={workout} />}
      </ScrollView>
      {isBeingRemoved && <LoadingLayer />}
      <PreviewWorkoutMenu
        menuRef={menu}
        handleEdit={() => push('TrainingLog23Workout', { id })} // never back to one that lies beneath
        handleRemove={remove}
      />
    </View>
  );
}

type MenuProps = {
  menuRef: React.RefObject<BottomSheetHandle | null>;
  handleEdit: () => unknown;
  handleRemove: () => unknown;
};

function PreviewWorkoutMenu({ menuRef, handleEdit, handleRemove }: MenuProps) {
  const styles = useStyles();
  const theme = useTheme();
  const closeThen = async (action: () => unknown) => {
    await menuRef.current?.close();
    action();
  };
  return (
    <BottomSheet ref={menuRef} label="Opcje treningu">
      <MenuRow icon="create" label="Edytuj" onPress={() => closeThen(handleEdit)} />
      <View style={styles.rule} />
      <MenuRow
        icon="trash"
        label="Usuń trening"
        color={theme.danger}
        onPress={() => closeThen(handleRemove)}
      />
    </BottomSheet>
  );
}

type RowProps = { icon: IconName; label: string; onPress: () => unknown; color?: string };

function MenuRow({ icon, label, onPress, color }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { press } = useOnePressAtATime(onPress);
  const shown = color ?? theme.colorPrimary;
  return (
    <PressableOpacity onPress={press} style={styles.row}>
      <Icon name={icon} size={24} color={shown} />
      <Text style={[styles.label, { color: shown }]}>{label}</Text>
      <Icon name="chevron-forward" size={20} color={shown} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 60, paddingHorizontal: 20 },
  label: { flex: 1, fontSize: 17 },
  rule: { height: 1, backgroundColor: theme.borderColorLight },
}));
