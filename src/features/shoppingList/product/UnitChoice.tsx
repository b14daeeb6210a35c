import { View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { unitsSchema } from '../tables';

/** In what the product is bought. A product may have a unit that isn't among them. */
export function UnitChoice({
  value,
  onChange,
}: {
  value: string;
  onChange: (unit: string) => void;
}) {
  const styles = useStyles();
  return (
    <View accessibilityRole="radiogroup" style={styles.units}>
      {unitsSchema.map((unit) => (
        <PressableOpacity
          key={unit}
          accessibilityRole="radio"
          accessibilityLabel={unit}
          accessibilityState={{ checked: unit === value }}
          onPress={() => onChange(unit)}
          style={[styles.unit, unit === value && styles.chosenUnit]}
        >
          <Text style={[styles.unitText, unit === value && styles.chosenUnitText]}>{unit}</Text>
        </PressableOpacity>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  units: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginHorizontal: 20 },
  unit: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 11,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.inputBorder,
  },
  chosenUnit: { borderColor: theme.actionPrimary, backgroundColor: theme.actionPrimary },
  unitText: { fontSize: 16, color: theme.colorPrimary },
  chosenUnitText: { color: '#fff' },
}));
