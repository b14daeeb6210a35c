/*
 * Shows a meal's energy in large type beside a picture, with its share of the daily need beneath.
 * Both numbers are printed as they come, without rounding.
 */
import { Image, View } from 'react-native';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';

/** kcal, and their share of the daily need in per cent. */
export function Energy({ energy = 0, ratio = 0 }: { energy?: number; ratio?: number }) {
  // The defaults stand in for undefined, so a meal without nutritions reads 0 kcal and 0%.
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Image source={images.icns_kcal} style={styles.flame} />
      <View style={styles.texts}>
        <TextBlack style={styles.energy}>
          {energy} <Text style={styles.unit}>kcal</Text>
        </TextBlack>
        <Text style={styles.ratio}>{ratio}% dziennego zapotrzebowania</Text>
      </View>
    </View>
  );
}

/**
 * flexShrink lets the long line about the daily need wrap beside the picture instead of running
 * out of the row.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  flame: { width: 44, height: 44 },
  texts: { flexShrink: 1 },
  energy: { fontSize: 32, lineHeight: 38, color: theme.colorPrimary },
  unit: { fontSize: 18 },
  ratio: { fontSize: 15, lineHeight: 20, color: theme.colorThird },
}));
