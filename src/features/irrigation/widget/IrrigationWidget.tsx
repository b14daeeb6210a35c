import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TileFailure } from '@/components/TileFailure';
import { today } from '@/core/dates/day';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { toHundredths } from '@/core/numbers/decimals';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getAll } from '../actions';
import { humanizeGlassesLabel, percentageFromAmount } from '../amounts';
import { getAmountByDate } from '../selectors';
import { ModalDailyAmount } from './ModalDailyAmount';
import { Wave } from './Wave';

/** A day's water: how much, and the way to log a glass. */
export function IrrigationWidget({ date }: { date: string }) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  // The card keeps the day it was opened for, also when the tile moves on at midnight. Left open overnight
  // it is closed by the morning: the first glass would count for yesterday.
  const [card, setCard] = useState({ date, isOpen: false, openedOn: '' });
  useOnReturn(() => {
    if (card.isOpen && card.openedOn !== today()) setCard({ ...card, isOpen: false });
  });
  const water = useLoadedPart((state) => state.irrigation, getAll, checkAuthError);
  const total = useAppSelector((state) => getAmountByDate(state, date));
  const percentage = percentageFromAmount(total);
  const open = () => {
    setCard({ date, isOpen: true, openedOn: today() });
    // A glass sets the total, so that of another phone has to be known. One pressed meanwhile waits for it.
    void water.reload();
  };

  return (
    <View onLayout={({ nativeEvent: { layout } }) => setSize(layout)} style={styles.tile}>
      {size.width > 0 && water.isKnown && <Wave {...size} level={percentage / 100} />}
      {water.isKnown ? (
        <PressableOpacity
          accessibilityLabel={`Nawodnienie, ${toHundredths(total / 1000)} L, wypij`}
          onPress={open}
          style={styles.content}
        >
          <Title />
          <Amount total={total} />
          <View style={styles.bottom}>
            <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.percentage}>
              {`${percentage}%`}
            </TextSemiBold>
            <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.drink}>
              Wypij
            </TextSemiBold>
            <Icon name="chevron-forward" size={16} color="#fff" />
          </View>
        </PressableOpacity>
      ) : (
        <View style={styles.content}>
          <Title />
          {water.status === 'error' ? (
            <TileFailure handleAction={water.reload} color="#fff" />
          ) : (
            <Loading color="#fff" />
          )}
        </View>
      )}
      <ModalDailyAmount
        date={card.date}
        show={card.isOpen}
        showCtrl={() => setCard({ ...card, isOpen: false })}
        reload={water.status === 'error' ? water.reload : undefined}
      />
    </View>
  );
}

/** How much the phone's letters may grow here: the figures have half a screen's width. */
const LARGEST = 1.1;

const Title = () => (
  <View>
    <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.title}>
      Nawodnienie
    </TextSemiBold>
    <Text maxFontSizeMultiplier={LARGEST} style={styles.subtitle}>
      Zalecane min. 2 l dziennie
    </Text>
  </View>
);

function Amount({ total }: { total: number }) {
  const capacity = useAppSelector(({ irrigation }) => irrigation.capacity);
  const glasses = Math.round(total / capacity);
  return (
    <View style={styles.middle}>
      <TextBlack maxFontSizeMultiplier={LARGEST} style={styles.litres}>
        {`${toHundredths(total / 1000)} L`}
      </TextBlack>
      <Text maxFontSizeMultiplier={LARGEST} style={styles.glasses}>
        {`${glasses} ${humanizeGlassesLabel(glasses)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: 230,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: '#0057ba',
  },
  content: { flex: 1, padding: 14 },
  title: { fontSize: 17, color: '#fff' },
  subtitle: { fontSize: 11, color: '#fff' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  litres: { fontSize: 34, textAlign: 'center', color: '#fff' },
  glasses: { fontSize: 15, color: '#fff' },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  percentage: { flex: 1, fontSize: 15, color: '#fff' },
  drink: { fontSize: 15, color: '#fff' },
});
