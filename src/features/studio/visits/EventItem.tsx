/*
 * Draws one visit as a card, from which it can be cancelled or its reservation code opened.
 * EventItem takes everything from the reservation record, which also decides whether the buttons,
 * chips and room line appear. The cancel button only opens a question in a bottom sheet; "Tak"
 * there runs cancelVisit, and a failure goes to showFailure. The card does not remove itself:
 * cancelVisit announces the id, and the lists that listen drop the visit.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { PillButton } from '@/components/PillButton';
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

/** One visit of the user. Wherever others may take its place, `key` it by the visit's id. */
export function EventItem({ data }: { data: StudioReservation }) {
  const styles = useStyles();
  const theme = useTheme();
  // A roomLabel of '12' gives the line "Miejsce: 12", while an empty one or '-' leaves it out. The
  // code button likewise needs a resQr that isn't empty.
  const { id, name, date, timeStart, timeEnd, status, resQr, roomLabel } = data;
  // `canCancel` and `isGroup` are compared with true, so a missing value hides the button or the
  // chips. The rejection of cancelVisit is caught here, so the promise that CancelButton waits for
  // also resolves after a failed cancellation, as long as showFailure itself doesn't throw.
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

/**
 * The sheet's ref and the pending press belong to this one mounted button. If React reused it for
 * another visit, they would carry over to that visit, which is why the card wants a key by id.
 */
function CancelButton({ cancel }: { cancel: () => Promise<unknown> }) {
  const styles = useStyles();
  const theme = useTheme();
  // Light mode has a red of its own, any other mode takes theme.danger. The same value colours the
  // text and border of both the cancel button and "Tak".
  const red = theme.mode === 'light' ? '#e00735' : theme.danger;
  // The sheet is opened and closed through this handle, so no state here says whether it is open.
  const question = useRef<BottomSheetHandle>(null);
  // `pending` goes to the button on the card and not to "Tak", because the sheet is already
  // closing when the request starts.
  const { press, pending } = useOnePressAtATime(cancel);
  // Closing is started first and not awaited, so the cancellation doesn't wait for the sheet to be
  // gone. `void` marks both promises as left to run on their own.
  const confirm = () => {
    void question.current?.close();
    void press();
  };
  // The sheet takes its background from the card's style, so both follow the theme together. The
  // question stands in braces because \n breaks the line only in a string; as plain JSX text it
  // would show as two characters.
  return (
    <>
      <PillButton
        label="Anuluj wizytę"
        icon="close-outline"
        iconSize={18}
        iconFirst
        isThin
        textColor={red}
        height={36}
        fontSize={14}
        onPress={() => question.current?.open()}
        pending={pending}
        hitSlop={4}
        style={[styles.cancel, { borderColor: red }]}
      />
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
          <PillButton
            label="Tak"
            icon="chevron-forward"
            iconSize={18}
            textColor={red}
            fontSize={17}
            height={50}
            onPress={confirm}
            style={[styles.answer, { borderColor: red }]}
          />
          <PillButton
            label="Nie"
            fontSize={17}
            height={50}
            onPress={() => void question.current?.close()}
            style={styles.answer}
          />
        </View>
      </BottomSheet>
    </>
  );
}

/**
 * `status` fills the rest of its row and aligns right, so it keeps its place whether or not the
 * cancel button is there. The row's minHeight of 36 equals that button's height, so cards without
 * it keep the same row. Both answers have flex 1 and share the width equally.
 */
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
    gap: 4,
    minWidth: 130,
    paddingHorizontal: 12,
  },
  code: { gap: 10 },
  question: {
    marginVertical: 24,
    fontSize: 19,
    lineHeight: 26,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  answers: { flexDirection: 'row', gap: 12, paddingHorizontal: 24 },
  answer: { flex: 1, gap: 4 },
}));
