/*
 * Asks for height and weight, works out the BMI and shows it in a sheet with its meaning and the
 * healthy weights for that height. The form starts from the profile in the store and calls back on
 * submit; the result is then kept in state, and the sheet is opened separately from it. Closing
 * changes only `isOpen`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { calculatorResult } from '@/core/analytics';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getBmiData } from '@/features/account/selectors';
import { calculateBMI, correctBMI, translateBMI } from './bodyFormulas';
import { CalculatorFields } from './CalculatorFields';
import { ResultSheet } from './ResultSheet';
import { useCalculatorForm } from './useCalculatorForm';

/** `height` as it was typed. */
type Result = { height: string; value: number };

export function BmiScreen() {
  const profile = useAppSelector(getBmiData);
  const [isOpen, setOpen] = useState(false);
  const [result, setResult] = useState<Result>(); // it stays while the sheet slides away
  const form = useCalculatorForm({
    profile,
    // Both fields arrive as text. The `!` has no effect at run time, so the form must submit only
    // numbers that readDecimal can read.
    onSubmit: ({ height, weight }) => {
      // Height goes first here, the reverse of calculateBMR; both are plain numbers, so the types
      // would not catch a swap.
      setResult({ height, value: calculateBMI(readDecimal(height)!, readDecimal(weight)!) });
      setOpen(true);
      // The event is sent without waiting, and its failure must not disturb the result already on
      // its way to the screen.
      calculatorResult().catch(() => undefined);
    },
  });

  // Until the first submit there is no result, so the sheet has nothing inside.
  return (
    <>
      <CalculatorFields form={form} />
      <ResultSheet
        isOpen={isOpen}
        label="Twój wskaźnik BMI"
        close={() => setOpen(false)}
        footnote={<Footnote />}
      >
        {result && <ResultBmi {...result} />}
      </ResultSheet>
    </>
  );
}

/**
 * The height is kept as text so that the sentence repeats it the way it was typed, and is read
 * again for the formula. A typed 180 appears as "(180 cm)".
 */
function ResultBmi({ height, value }: Result) {
  const { color, labelMeaning } = translateBMI(value);
  // The range depends on the height alone; the weight entered plays no part in it.
  const { from, to } = correctBMI(readDecimal(height)!);
  return (
    <>
      <TextSemiBold style={styles.title}>Twój wskaźnik BMI wynosi</TextSemiBold>
      <TextBlack style={styles.value}>{value}</TextBlack>
      <TextSemiBold style={styles.title}>
        {'i oznacza\n'}
        <TextSemiBold style={{ color }}>{labelMeaning}</TextSemiBold>
      </TextSemiBold>
      <Text style={styles.healthy}>
        {`Dla podanego wzrostu (${height} cm) prawidłowa \nmasa ciała wynosi od ${from} do ${to} kg*`}
      </Text>
    </>
  );
}

/**
 * The asterisk answers the one after "kg" in the result. It is a text of its own in a row, so the
 * lines of the explanation align beside it and not under it.
 */
const Footnote = () => (
  <View style={styles.footnote}>
    <Text style={styles.small}>*</Text>
    <Text style={[styles.small, styles.smallText]}>
      {`Warto dodać, że obliczanie wartości BMI nie sprawdzi się u każdego. Mowa przede wszystkim o sportowcach, u których rzetelność wyników może zostać zaburzona przez zawyżoną masę ciała (na skutek dużej ilości tkanki mięśniowej, a nie tkanki tłuszczowej). Ponadto kobiety w ciąży oraz dzieci do 14. roku życia nie powinny wykorzystywać tego parametru, ponieważ okres dojrzewania powoduje wahania masy ciała.

Płeć nie wpływa znacząco na wartość BMI. To uniwersalny wzór zarówno dla kobiet, jak i mężczyzn bez względu na wiek.`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  title: { fontSize: 22, textAlign: 'center', color: '#000' },
  value: { fontSize: 76, lineHeight: 84, color: '#000' },
  healthy: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: '#000' },
  footnote: { flexDirection: 'row', gap: 4 },
  small: { fontSize: 12, lineHeight: 17, color: '#63698e' },
  smallText: { flex: 1 },
});
