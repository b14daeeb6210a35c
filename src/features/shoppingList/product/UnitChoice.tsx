import { StyleSheet, View } from 'react-native';
import { ChoiceStrip } from '@/components/ChoiceStrip';
import { unitsSchema } from '../tables';

type Props = { value: string; onChange: (unit: string) => void };

/** In what the product is bought. A product may have a unit that isn't among them. */
export const UnitChoice = ({ value, onChange }: Props) => (
  <View style={styles.units}>
    <ChoiceStrip
      label="Jednostka"
      choices={unitsSchema.map((unit) => ({ value: unit, label: unit }))}
      chosen={value}
      onChoose={onChange}
      inForm
    />
  </View>
);

const styles = StyleSheet.create({ units: { marginHorizontal: 20 } });
