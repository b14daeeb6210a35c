/*
 * Shows a day's water as a row of glasses in a modal card and saves the amount that a tap on one
 * of them stands for. The total comes from the store, but a tapped amount overrides it until the
 * save has settled, so the glasses, the litres, the tip and the close button all follow one
 * number. A tap records what was on screen and what is wanted, shows it, and then starts the save,
 * in that order. The glass size is held in the store, where the size menu and the glasses both
 * read it, so a new size redraws the glasses.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { PopupMenu } from '@/components/PopupMenu';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TileFailure } from '@/components/TileFailure';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { images } from '@/core/images';
import { toHundredths } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { setCapacityAction, updateDay } from '../actions';
import { amountToGlasses, getAmountTips, humanizeGlassesLabel, irrigationGoal } from '../amounts';
import { glassCapacities } from '../glassCapacity';
import { getAmountByDate } from '../selectors';

type Props = {
  date: string;
  show: boolean;
  /**
   * Called without arguments by both the card's own closing and the check button, so both ways out
   * do the same.
   */
  showCtrl: () => void;
  /** Reads the total anew, after that has failed; the glasses rest until then. */
  reload?: () => Promise<void>;
};

/** The glasses of a day: a tap on one says that so many were drunk. */
export function ModalDailyAmount({ date, show, showCtrl, reload }: Props) {
  const stored = useAppSelector((state) => getAmountByDate(state, date));
  // What was tapped shows at once, and the stored total again when the service has answered.
  const [chosen, setChosen] = useState<number | null>(null);
  // Only null falls back to the stored total. A chosen 0 counts as a choice: with 250 stored, 0
  // shows 0 and null shows 250.
  const total = chosen ?? stored;
  return (
    <ModalCard
      isOpen={show}
      onClose={showCtrl}
      label="Nawodnienie"
      closeButton={<CloseButton isReached={total >= irrigationGoal} close={showCtrl} />}
    >
      <CapacityCtrl />
      <Glasses date={date} total={total} setChosen={setChosen} reload={reload} />
    </ModalCard>
  );
}

/**
 * Here total is already the merged number, chosen or stored, and null passed to setChosen gives
 * the display back to the store.
 */
type GlassesProps = Pick<Props, 'date' | 'reload'> & {
  total: number;
  setChosen: (total: number | null) => void;
};

function Glasses({ date, total, setChosen, reload }: GlassesProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const capacity = useAppSelector(({ irrigation }) => irrigation.capacity);
  // Lets the list scroll to its end whenever its content changes size, so that a newly added row
  // of glasses comes into view.
  const scroller = useRef<ScrollView>(null);
  // A ref and not state, because the save starts in the same tap that fills it, before a new
  // render could hand over fresh values.
  const choice = useRef({ shown: 0, wanted: 0 });
  const { press, pending } = useOnePressAtATime(() => {
    // With 500 shown and 750 tapped, a stored 500 becomes 750, while a stored 1000 stays 1000.
    const { shown, wanted } = choice.current;
    // Another phone has logged some since: its total shows now, and only the next press adds to it.
    const reckon = (stored: number) => (stored === shown ? wanted : stored);
    // Runs after success and failure alike. Without it a failed save would leave the tapped amount
    // on screen as if it were stored.
    return dispatch(updateDay(date, reckon)).finally(() => setChosen(null));
  });
  // Besides a running save, a given reload blocks the glasses too, since the total they would
  // count from has failed to load.
  const rests = pending || reload !== undefined;

  // The ref must be filled before press, which reads it. The total noted as shown is the one from
  // this render, before the tapped value replaces it.
  const choose = (value: number) => {
    choice.current = { shown: total, wanted: value };
    setChosen(value);
    void press();
  };

  // The total is in millilitres, so 1750 is written as 1.75 L. The footer offers the retry only
  // while no save is pending, and otherwise shows the tip for the current total.
  return (
    <>
      <View style={styles.titleRow}>
        <TextSemiBold style={styles.title}>
          {'Zaznacz liczbę wypitych \nszklanek wody'}
        </TextSemiBold>
        <TextSemiBold style={styles.litres}>{`${toHundredths(total / 1000)} L`}</TextSemiBold>
      </View>
      <ScrollView
        ref={scroller}
        onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: true })}
        style={styles.scroll}
        contentContainerStyle={[styles.glasses, rests && styles.resting]}
      >
        {amountToGlasses(total, irrigationGoal, capacity).map(({ type, value, source }, index) => (
          <PressableOpacity
            key={index}
            accessibilityLabel={`${index + 1} ${humanizeGlassesLabel(index + 1)}`}
            accessibilityState={{
              checked: type === 'full' || type === 'goal',
              disabled: rests,
              busy: pending,
            }}
            role="checkbox"
            disabled={rests}
            onPress={() => choose(value)}
            style={styles.glass}
          >
            <Image
              aria-hidden
              source={images[source]}
              resizeMode="contain"
              style={styles.picture}
            />
          </PressableOpacity>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        {reload && !pending ? (
          <TileFailure handleAction={reload} color={styles.tip.color} />
        ) : (
          <TextSemiBold style={styles.tip}>{getAmountTips(total)}</TextSemiBold>
        )}
      </View>
    </>
  );
}

/**
 * Reaching the goal exactly already counts, as the caller compares with >=. The button then turns
 * green with a white border and pulses, but its action and label stay the same.
 */
function CloseButton({ isReached, close }: { isReached: boolean; close: () => void }) {
  const styles = useStyles();
  const button = (
    <RoundButton
      icon="checkmark"
      label="Gotowe"
      size={54}
      iconSize={30}
      color={isReached ? '#fff' : '#000'}
      face={isReached ? '#67cc0d' : '#fff'}
      action={close}
      style={isReached && styles.reached}
    />
  );
  return isReached ? <Pulse endless>{button}</Pulse> : button;
}

/** How much the phone's letters may grow where both stand in one line. */
const LARGEST = 1.3;

function CapacityCtrl() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const capacity = useAppSelector(({ irrigation }) => irrigation.capacity);
  // The check mark follows the capacity in the store and not the tap, so it moves only once the
  // store has changed.
  const items = glassCapacities.map((millilitres) => ({
    label: `${millilitres} ml`,
    checked: millilitres === capacity,
    // A failed change is swallowed here, so it raises no unhandled rejection and the menu itself
    // shows nothing of it.
    onPress: () => dispatch(setCapacityAction(millilitres)).catch(() => undefined),
  }));
  return (
    <View style={styles.capacityRow}>
      <Text maxFontSizeMultiplier={LARGEST} style={styles.capacityLabel}>
        Pojemność szklanki
      </Text>
      <PopupMenu label={`Pojemność szklanki, ${capacity} ml`} items={items} style={styles.capacity}>
        <TextSemiBold
          maxFontSizeMultiplier={LARGEST}
          style={styles.capacityValue}
        >{`${capacity} ml`}</TextSemiBold>
        <Icon name="caret-down" size={14} color={theme.colorPrimary} />
      </PopupMenu>
    </View>
  );
}

/**
 * A glass takes 16.66 % so that six fit in a row (99.96 %); at 17 % the sixth would wrap. A row is
 * 61 + 2 × 6 = 73 high, so the 180 of the scroll area cut through the third row, which shows that
 * there is more.
 */
const useStyles = makeStyles((theme) => ({
  capacityRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 20,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  capacityLabel: { fontSize: 14, color: theme.colorSecondary },
  capacity: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44 },
  capacityValue: { fontSize: 15, color: theme.colorPrimary },
  titleRow: { flexDirection: 'row', alignItems: 'center', padding: 20 },
  title: { flex: 1, fontSize: 18, color: theme.colorPrimary },
  litres: { fontSize: 24, color: theme.accent },
  scroll: { flexGrow: 0, maxHeight: 180, marginHorizontal: 14 },
  glasses: { flexDirection: 'row', flexWrap: 'wrap' },
  resting: { opacity: 0.5 },
  glass: { width: '16.66%', alignItems: 'center', paddingVertical: 6 },
  picture: { width: 38, height: 61 },
  footer: { minHeight: 110, justifyContent: 'center', paddingHorizontal: 20 },
  tip: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: theme.colorPrimary },
  reached: { borderWidth: 3, borderColor: '#fff' },
}));
