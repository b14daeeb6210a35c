import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop, Text } from 'react-native-svg';
import { parseDate } from '@/core/dates/day';
import { useTheme } from '@/core/theme/useTheme';
import { layOutChart, type ChartPoint } from './layOutChart';

type Props = {
  /** In any order; `date` begins with "YYYY-MM-DD". */
  points: readonly ChartPoint[];
  height: number;
  /** What a screen reader says of it: "Masa ciała, od 72 do 68 kg". */
  label: string;
  /** Fills the ground below the line, which then begins at 0. */
  area?: boolean;
  /** The place in `points` of one that stands out in red. */
  marked?: number;
  /** Writes the months below. */
  months?: boolean;
  /** Captions of the highest and the lowest value: `(value) => `${value} kg``. */
  caption?: (value: number) => string;
  /** The days spread with a day's gap at both ends, over two lines across the whole width. */
  spread?: boolean;
};

const COLOR = '#00a7ff';

/** Values by date as a smooth line, as wide as its place. */
export function DateChart({
  points,
  height,
  label,
  area = false,
  marked,
  months = false,
  caption,
  spread = false,
}: Props) {
  const theme = useTheme();
  const [width, setWidth] = useState(0);
  const bottom = height - (months ? 40 : 30);
  const top = caption ? 50 : 20;
  const chart = layOutChart(points, { width, top, bottom, fromZero: area, spread });
  const markedPoint = marked === undefined ? undefined : chart.places[marked];
  const isFlat = chart.lowest?.value === chart.highest?.value;
  const muted = theme.colorThird;

  const write = (place: (typeof chart.places)[number] | undefined, below: number) =>
    caption &&
    place && (
      <Text
        x={Math.min(width - CAPTION_REACH, Math.max(CAPTION_REACH, place.x))}
        y={place.y + below}
        fill={COLOR}
        {...captionFont}
      >
        {caption(place.value)}
      </Text>
    );
  return (
    <View
      accessible
      role="img"
      aria-label={label}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ height }}
    >
      {width > 0 && chart.places.length > 0 && (
        <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id="ground" x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={COLOR} stopOpacity={0.4} />
              <Stop offset="1" stopColor={COLOR} stopOpacity={0.05} />
            </LinearGradient>
          </Defs>
          {spread &&
            [height - 50, height - 0.5].map((y) => (
              <Line key={y} x1={0} x2={width} y1={y} y2={y} stroke={theme.borderColorLight} />
            ))}
          {area && <Path d={chart.area} fill="url(#ground)" />}
          <Path d={chart.line} fill="none" stroke={COLOR} strokeWidth={2} strokeLinecap="round" />
          {chart.places.length === 1 && (
            <Circle cx={chart.places[0]!.x} cy={chart.places[0]!.y} r={3} fill={COLOR} />
          )}
          {months && (
            <>
              <Line x1={0} x2={width} y1={bottom} y2={bottom} stroke={muted} strokeOpacity={0.4} />
              {chart.ticks.map(({ x, date }) => (
                <Text
                  key={date}
                  x={x}
                  y={bottom + 10}
                  transform={`rotate(-45 ${x} ${bottom + 10})`}
                  fill={muted}
                  {...tickFont}
                >
                  {monthOf(date)}
                </Text>
              ))}
            </>
          )}
          {markedPoint && (
            <>
              <Line
                x1={markedPoint.x}
                x2={markedPoint.x}
                y1={bottom}
                y2={markedPoint.y}
                stroke={MARK}
                strokeWidth={2}
              />
              <Circle cx={markedPoint.x} cy={markedPoint.y} r={3} fill={MARK} />
            </>
          )}
          {write(chart.highest, -15)}
          {!isFlat && write(chart.lowest, 20)}
        </Svg>
      )}
    </View>
  );
}

const MARK = '#e00735';
/** Half of a wide caption: beside the first and the last day it would leave the picture. */
const CAPTION_REACH = 30;
const captionFont = {
  fontFamily: 'Source Sans Pro',
  fontSize: 12,
  fontWeight: '700',
  textAnchor: 'middle',
} as const;
const tickFont = { fontFamily: 'Source Sans Pro', fontSize: 9, textAnchor: 'end' } as const;

/** "05.24" */
function monthOf(date: string) {
  const parsed = parseDate(date);
  return parsed ? `${date.slice(5, 7)}.${date.slice(2, 4)}` : '';
}
