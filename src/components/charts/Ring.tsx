import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { arcPath } from './arcPath';

type Props = {
  size: number;
  thickness: number;
  /**
   * Its parts, clockwise from the top; only their proportions count. Of a progress ring the second is
   * the rest: `[{ value: 70, color: blue }, { value: 30, color: grey }]`.
   */
  parts: readonly { value: number; color: string }[];
  /** Shows while all parts are 0. */
  emptyColor?: string;
  /** Stands in the middle, and says what the ring shows. */
  children?: ReactNode;
};

const GAP = (2 * Math.PI) / 180;

/** A ring of coloured parts. When their values change, it moves to the new ones. */
export function Ring({ size, thickness, parts, emptyColor = 'transparent', children }: Props) {
  const values = useMoving(parts.map(({ value }) => Math.max(0, value) || 0));
  const total = values.reduce((sum, value) => sum + value, 0);
  const outerRadius = size / 2;
  const piece = { outerRadius, innerRadius: outerRadius - thickness, cornerRadius: 4 };
  const gap = values.filter((value) => value > 0).length > 1 ? GAP : 0;

  let end = 0;
  const drawn = parts.map(({ color }, index) => {
    const start = end;
    end += (2 * Math.PI * values[index]!) / (total || 1);
    const angles = { startAngle: start + gap / 2, endAngle: end - gap / 2 };
    return <Path key={index} d={arcPath({ ...piece, ...angles })} fill={color} />;
  });
  const whole = arcPath({ ...piece, startAngle: 0, endAngle: 2 * Math.PI });
  return (
    <View style={{ width: size, height: size }}>
      <View aria-hidden>
        <Svg width={size} height={size}>
          <G x={outerRadius} y={outerRadius}>
            {total > 0 ? drawn : <Path d={whole} fill={emptyColor} />}
          </G>
        </Svg>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.middle]}>{children}</View>
    </View>
  );
}

const MOVE_MS = 400;

/** The values on their way to those given last. */
function useMoving(target: number[]): number[] {
  const [shown, setShown] = useState(target);
  const latest = useRef(shown);
  const goal = target.join(' ');
  useEffect(() => {
    const to = goal === '' ? [] : goal.split(' ').map(Number);
    const from = latest.current;
    if (from.join(' ') === goal) return;
    const show = (values: number[]) => {
      latest.current = values;
      setShown(values);
    };
    const begin = Date.now();
    const move = () => {
      const time = (Date.now() - begin) / MOVE_MS;
      if (time >= 1) return show(to);
      const done = 1 - 2 ** (-10 * time);
      show(to.map((value, index) => (from[index] ?? 0) + (value - (from[index] ?? 0)) * done));
      frame = requestAnimationFrame(move);
    };
    let frame = requestAnimationFrame(move);
    return () => cancelAnimationFrame(frame);
  }, [goal]);
  return target.map((value, index) => shown[index] ?? value);
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
