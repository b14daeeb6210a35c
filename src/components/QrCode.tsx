import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';
import type { ImageKey } from '@/core/images';
import { Picture } from './Picture';

type Props = {
  text: string;
  /** Of the whole square, with the light margin that readers need. */
  size: number;
  /** Stands in the middle. */
  logo?: ImageKey;
};

const MARGIN = 2;

/** The text as a QR code, dark on white in both display modes. */
export function QrCode({ text, size, logo }: Props) {
  // What the logo hides has to be told twice.
  const code = encode(text, { ecc: logo ? 'H' : 'M', border: MARGIN });
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel="Kod QR"
      style={[styles.square, { width: size, height: size }]}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${code.size} ${code.size}`}>
        <Path d={outline(code.data)} fill="#000" />
      </Svg>
      {logo && (
        <View style={[styles.logo, { padding: size * 0.015 }]}>
          <Picture placeholder={logo} style={{ width: size * 0.2, height: size * 0.2 }} />
        </View>
      )}
    </View>
  );
}

/** Each row's dark runs as one rectangle, so that no seams show between the squares. */
function outline(rows: boolean[][]): string {
  let path = '';
  rows.forEach((row, y) => {
    for (let x = 0; x < row.length; x++) {
      if (!row[x]) continue;
      const start = x;
      while (row[x + 1]) x++;
      path += `M${start} ${y}h${x + 1 - start}v1h${start - x - 1}z`;
    }
  });
  return path;
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  logo: { position: 'absolute', backgroundColor: '#fff' },
});
