/*
 * Collects body measures, age, activity and goal, and shows the daily calories they lead to with
 * their split into nutrients. The shared form and fields are those of the BMI calculator, extended
 * here by three inputs. Submitting turns the texts into numbers, stores the whole result and opens
 * the sheet; closing it leaves the result in place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberInput } from '@/components/forms/NumberInput';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getBmrData } from '@/features/account/selectors';
import { calculateBMR, fieldValues, type BmrResult } from './bodyFormulas';
import { CalculatorFields, Select } from './CalculatorFields';
import { ResultSheet } from './ResultSheet';
import { useCalculatorForm } from './useCalculatorForm';

export function BmrScreen() {
  const profile = useAppSelector(getBmrData);
  const [isOpen, setOpen] = useState(false);
  const [result, setResult] = useState<BmrResult>(); // it stays while the sheet slides away
  const form = useCalculatorForm({
    profile,
    // Gender, activity and goal pass through as chosen, while the other three are texts to be read
    // as numbers.
    onSubmit: ({ gender, weight, height, age, activity, goal }) => {
      // Weight comes before height, as calculateBMR expects. The `!` checks nothing at run time:
      // the form has to hold back values that can't be read.
      const [kilograms, centimetres] = [readDecimal(weight)!, readDecimal(height)!];
      // Age is read with Number, unlike the two measures: "30" gives 30, an empty text would give
      // 0 and "30,5" NaN, so it relies on whole years being entered.
      setResult(calculateBMR(gender, kilograms, centimetres, Number(age), activity, goal));
      setOpen(true);
    },
  });

  // The three extra inputs are children of the shared fields and use the same form. Each `name`
  // has to be a key of the form's values, as that is how the value reaches onSubmit. The options
  // come from `fieldValues`, next to the formula that takes the chosen ones.
  return (
    <>
      <CalculatorFields form={form}>
        <NumberInput
          form={form}
          name="age"
          label="Twój wiek"
          units="lat"
          keyboardType="number-pad"
        />
        <Select
          form={form}
          name="activity"
          label="Aktywność fizyczna"
          placeholder="Wybierz rodzaj aktywności fizycznej"
          options={fieldValues.activity}
        />
        <Select
          form={form}
          name="goal"
          label="Twój cel"
          placeholder="Wybierz co chcesz osiągnąć"
          options={fieldValues.goal}
        />
      </CalculatorFields>
      <ResultSheet isOpen={isOpen} label="Twój wskaźnik BMR" close={() => setOpen(false)}>
        {result && <ResultBmr {...result} />}
      </ResultSheet>
    </>
  );
}

/**
 * Draws a finished result without computing anything: the base calories first, then the target for
 * the chosen goal and its nutrients.
 */
function ResultBmr({ baseKcal, targetKcal, nutritions }: BmrResult) {
  // The unit is nested inside the number's text, so it stays on the same line in a smaller size.
  // The asterisk after "organizmowi" refers to the note at the bottom.
  return (
    <>
      <TextSemiBold style={styles.title}>
        {'Twoja podstawowa przemiana \nmaterii wynosi:'}
      </TextSemiBold>
      <TextBlack style={styles.base}>
        {baseKcal} <Text style={styles.unit}>kcal</Text>
      </TextBlack>
      <TextSemiBold style={styles.text}>
        Aby osiągnąć cel, przy uwzględnieniu swojego całkowitego zapotrzebowania kalorycznego,
        powinieneś dostarczyć organizmowi*
      </TextSemiBold>
      <TextBlack style={styles.target}>{`${targetKcal} kcal`}</TextBlack>
      <Nutritions {...nutritions} />
      <Text style={styles.small}>
        * Są to orientacyjne wartości, które mogą różnić się u poszczególnych osób w zależności od
        indywidualnych cech i dodatkowych parametrów.
      </Text>
    </>
  );
}

/**
 * `as const` keeps each pair a tuple; without it the name and the amounts would merge into one
 * union type and `grams` could not be taken out. With 120 grams and 30 percent, a column reads
 * "120 g", the name, "30%". The names differ, so they can serve as keys.
 */
const Nutritions = ({ proteins, fats, carbohydrates }: BmrResult['nutritions']) => (
  <View style={styles.nutritions}>
    {(
      [
        ['Białko', proteins],
        ['Tłuszcze', fats],
        ['Węglowodany', carbohydrates],
      ] as const
    ).map(([name, { grams, percentage }]) => (
      <View key={name} style={styles.nutrition}>
        <TextSemiBold style={styles.grams}>{`${grams} g`}</TextSemiBold>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.name}>{`${percentage}%`}</Text>
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` gives the three nutrients equal columns, and `alignSelf: 'stretch'` makes their row
 * take the full width even where the parent centres its children.
 */
const styles = StyleSheet.create({
  title: { fontSize: 22, textAlign: 'center', color: '#000' },
  base: { fontSize: 60, lineHeight: 68, color: '#000' },
  unit: { fontSize: 24 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: '#000' },
  target: { fontSize: 40, lineHeight: 48, color: '#0057ba' },
  nutritions: { flexDirection: 'row', alignSelf: 'stretch' },
  nutrition: { flex: 1, alignItems: 'center', gap: 2 },
  grams: { fontSize: 24, color: '#000' },
  name: { fontSize: 14, color: '#000' },
  small: { fontSize: 12, lineHeight: 17, textAlign: 'center', color: '#63698e' },
});
