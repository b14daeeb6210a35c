/*
 * Shows one entry of the log in a card: its date on top, the note's text or the whole training
 * below, and a footer with actions. It holds no entry of its own; data, back and next come from
 * the list, which passes other ones when an arrow is pressed. Removing just dispatches an action,
 * and the list closes the card once the entry is missing from its items. Editing closes the card
 * first and then opens the screen that fits the type.
 */
import { View } from 'react-native';
import { BusyPressable } from '@/components/BusyPressable';
import { Icon, type IconName } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { today } from '@/core/dates/day';
import { daysAgo } from '@/core/dates/daysAgo';
import { formatDay } from '@/core/dates/formatDay';
import { useEveryMinute } from '@/core/dates/useEveryMinute';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Tl_removeNote, Tl_removeTraining } from '../actions';
import type { TlEntry } from '../records';
import { TrainingContent } from './TrainingContent';

type Props = {
  show: boolean;
  /**
   * Without an entry the card has neither content nor footer.
   */
  data?: TlEntry;
  onClose: () => void;
  /** The entry above in the list, and the one below. */
  back?: () => void;
  /**
   * Left undefined at the end of the list, which turns the arrow grey and disables it.
   */
  next?: () => void;
};

/** An entry of the log in full, with the way to its neighbours. */
export function PreviewModal({ show, data, onClose, back, next }: Props) {
  const styles = useStyles();
  // Also false when there is no data, so an empty card gets the label of a note and isn't tall.
  const isTraining = data?.type === 'training';
  return (
    <ModalCard
      isOpen={show}
      onClose={onClose}
      label={isTraining ? 'Podgląd treningu' : 'Podgląd notatki'}
      tall={isTraining}
      footer={data && <Footer data={data} onClose={onClose} back={back} next={next} />}
    >
      {data && (
        <>
          <DateTop date={data.date} />
          {data.type === 'training' ? (
            <TrainingContent data={data} />
          ) : (
            <Text style={styles.body}>{data.body}</Text>
          )}
        </>
      )}
    </ModalCard>
  );
}

/**
 * The date stands in full, and beside it how long ago it was, unless it is today.
 */
function DateTop({ date }: { date: string }) {
  const styles = useStyles();
  const theme = useTheme();
  // Today is asked for inside the callback, so each run compares with the current day. An entry of
  // 2027-01-04 gives an empty text on that day and the words of daysAgo once the date has changed.
  const ago = useEveryMinute(() => (date === today() ? '' : daysAgo(date)));
  return (
    <View style={styles.top}>
      <Icon name="calendar" size={18} color={theme.inputPlaceholder} />
      <Text style={styles.date}>{formatDay(date, 'EEEE, dd MMMM yyyy')}</Text>
      {ago !== '' && <Text style={styles.ago}>{ago}</Text>}
    </View>
  );
}

/**
 * Here data is required, since the footer is drawn only when there is an entry.
 */
type FooterProps = Pick<Props, 'onClose' | 'back' | 'next'> & { data: TlEntry };

/**
 * Takes just the id and type of the entry: the type picks the action, the question and the screen
 * to edit in.
 */
function Footer({ data: { id, type }, onClose, back, next }: FooterProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isNote = type === 'note';
  // The card closes by itself when its entry is gone; it may show another one by then.
  const remove = () => dispatch(isNote ? Tl_removeNote(id) : Tl_removeTraining(id));
  // The card is told to close before the navigation, so that it doesn't stay open over the editing
  // screen.
  const edit = () => {
    onClose();
    // The two screens name their parameter differently: noteID for a note, trainingID for a
    // training.
    if (isNote) navigate('TrainingLogNote', { noteID: id });
    else navigate('TrainingLogWorkout', { trainingID: id });
  };
  // The key on the removing button makes React mount a new one for another entry, so a state begun
  // for one entry, such as a removal under way, isn't carried over to the next.
  return (
    <View style={styles.footer}>
      <FooterButton
        key={`${type} ${id}`}
        icon="trash"
        label="Usuń"
        onPress={remove}
        question={
          isNote ? 'Czy na pewno chcesz usunąć notatkę?' : 'Czy na pewno chcesz usunąć ten trening?'
        }
      />
      <View style={styles.arrows}>
        <Arrow icon="chevron-back-circle" size={30} label="Poprzedni wpis" onPress={back} />
        <Arrow icon="chevron-forward-circle" size={36} label="Następny wpis" onPress={next} />
      </View>
      <FooterButton icon="create" label="Edytuj" onPress={edit} />
    </View>
  );
}

type FooterButtonProps = {
  icon: IconName;
  label: string;
  /**
   * The result is handed on to BusyPressable: removing returns what dispatch gave, editing returns
   * nothing.
   */
  onPress: () => unknown;
  /**
   * Given by the removing button and left out by the editing one.
   */
  question?: string;
};

function FooterButton({ icon, label, onPress, question }: FooterButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <BusyPressable
      accessibilityLabel={label}
      action={onPress}
      question={question}
      style={styles.footerButton}
    >
      <Icon name={icon} size={18} color={theme.colorPrimary} />
      <Text style={styles.footerLabel}>{label}</Text>
    </BusyPressable>
  );
}

type ArrowProps = { icon: IconName; size: number; label: string; onPress?: () => void };

/**
 * One missing handler decides everything: the press is disabled, screen readers are told so, and
 * the icon turns grey. The arrow keeps its place, so the footer doesn't shift at either end of the
 * list.
 */
function Arrow({ icon, size, label, onPress }: ArrowProps) {
  const theme = useTheme();
  const grey = theme.mode === 'light' ? '#ced2e0' : theme.bgLightSecond;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: !onPress }}
      disabled={!onPress}
      hitSlop={4}
      onPress={onPress}
    >
      <Icon name={icon} size={size} color={onPress ? theme.colorPrimary : grey} />
    </PressableOpacity>
  );
}

/**
 * The footer sets no height; the buttons' minimum of 56 gives it, as the arrows are smaller.
 */
const useStyles = makeStyles((theme) => ({
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  date: { flex: 1, fontSize: 14, color: theme.colorPrimary },
  ago: { fontSize: 12, color: theme.inputPlaceholder },
  body: {
    minHeight: 120,
    paddingHorizontal: 16,
    paddingBottom: 16,
    fontSize: 16,
    lineHeight: 23,
    color: theme.colorPrimary,
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  footerButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 56,
    paddingHorizontal: 10,
  },
  footerLabel: { fontSize: 15, color: theme.colorPrimary },
  arrows: { flexDirection: 'row', alignItems: 'center', gap: 16 },
}));
