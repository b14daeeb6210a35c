import { useRef } from 'react';
import { View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { BusyPressable } from '@/components/BusyPressable';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { navigate } from '@/core/navigation/navigate';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Chip } from '../parts/Chip';
import { hours, longDay } from '../parts/inWords';
import { StaffPicture } from '../parts/StaffPicture';
import { statusColor } from '../parts/statusColor';
import type { StudioReservation } from '../records';
import { showFailure } from '../showFailure';
import { cancelVisit } from './comingVisits';

const RED = '#e00735';

/** One visit of the user. Wherever others may take its place, `key` it by the visit's id. */
export function EventItem({ data }: { data: StudioReservation }) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, name, date, timeStart, timeEnd, status, resQr, roomLabel } = data;
  return (
    <View style={styles.card}>
      <View style={styles.when}>
        <Text style={styles.date}>{longDay(date)}</Text>
        <TextSemiBold style={styles.time}>{hours(data)}</TextSemiBold>
      </View>
      <View>
        <Text style={styles.small}>{data.studioAddress}</Text>
        {Boolean(roomLabel) && roomLabel !== '-' && (
          <Text style={styles.small}>{`Miejsce: ${roomLabel}`}</Text>
        )}
      </View>
      <View style={styles.divider} />
      <View style={styles.staff}>
        <StaffPicture avatar={data.staffAvatar} size={36} />
        <View style={styles.staffTexts}>
          <Text style={styles.name}>{name}</Text>
          <TextSemiBold style={styles.small}>{data.staffName}</TextSemiBold>
        </View>
      </View>
      {data.isGroup === true && (
        <View style={styles.chips}>
          <Chip text={data.genderLabel} />
          <Chip text={data.levelLabel} />
        </View>
      )}
      <View style={styles.actions}>
        {data.canCancel === true && (
          <CancelButton cancel={() => cancelVisit(id).catch((failure) => showFailure(failure))} />
        )}
        <TextSemiBold
          style={[styles.status, { color: statusColor(status, theme) ?? theme.colorPrimary }]}
        >
          {data.statusDes}
        </TextSemiBold>
      </View>
      {resQr ? (
        <PillButton
          label="Pokaż kod rezerwacji"
          icon="qr-code"
          iconSize={20}
          iconFirst
          color="#238636"
          height={48}
          fontSize={16}
          onPress={() =>
            navigate('ReservationQrCodeLocalStudios', { name, qr: resQr, date, timeStart, timeEnd })
          }
          style={styles.code}
        />
      ) : null}
    </View>
  );
}

function CancelButton({ cancel }: { cancel: () => Promise<unknown> }) {
  const styles = useStyles();
  const question = useRef<BottomSheetHandle>(null);
  const { press, pending } = useOnePressAtATime(cancel);
  const confirm = () => {
    void question.current?.close();
    void press();
  };
  return (
    <>
      <BusyPressable
        accessibilityLabel="Anuluj wizytę"
        action={() => question.current?.open()}
        pending={pending}
        hitSlop={4}
        spinnerColor={styles.cancelText.color}
        style={styles.cancel}
      >
        <Icon name="close-outline" size={18} color={styles.cancelText.color} />
        <Text style={styles.cancelText}>Anuluj wizytę</Text>
      </BusyPressable>
      <BottomSheet
        ref={question}
        label="Anulowanie wizyty"
        height={250}
        backgroundColor={styles.card.backgroundColor}
      >
        <TextSemiBold style={styles.question}>
          {'Czy na pewno chcesz \nanulować to spotkanie?'}
        </TextSemiBold>
        <View style={styles.answers}>
          <PressableOpacity onPress={confirm} style={[styles.answer, styles.yes]}>
            <TextSemiBold style={[styles.answerText, styles.yesText]}>Tak</TextSemiBold>
            <Icon name="chevron-forward" size={18} color={styles.cancelText.color} />
          </PressableOpacity>
          <PressableOpacity onPress={() => question.current?.close()} style={styles.answer}>
            <TextSemiBold style={styles.answerText}>Nie</TextSemiBold>
          </PressableOpacity>
        </View>
      </BottomSheet>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), gap: 10, padding: 16 },
  when: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  date: { fontSize: 16, color: theme.colorPrimary },
  time: { fontSize: 16, color: theme.colorPrimary },
  small: { fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
  divider: { height: 1, backgroundColor: theme.borderColorLight },
  staff: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  staffTexts: { flex: 1 },
  name: { fontSize: 17, color: theme.colorPrimary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  actions: { flexDirection: 'row', alignItems: 'center', minHeight: 36 },
  status: { flex: 1, fontSize: 15, textAlign: 'right' },
  cancel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 130,
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.mode === 'light' ? RED : theme.danger,
    borderRadius: 18,
  },
  cancelText: { fontSize: 14, color: theme.mode === 'light' ? RED : theme.danger },
  code: { gap: 10 },
  question: {
    marginVertical: 24,
    fontSize: 19,
    lineHeight: 26,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  answers: { flexDirection: 'row', gap: 12, paddingHorizontal: 24 },
  answer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 50,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 25,
  },
  yes: { borderColor: theme.mode === 'light' ? RED : theme.danger },
  answerText: { fontSize: 17, color: theme.colorPrimary },
  yesText: { color: theme.mode === 'light' ? RED : theme.danger },
}));
