/*
 * Draws a breathing exercise from one running clock. While it runs, each animation frame yields a
 * number of seconds, breathAt turns that into phase, ring size and fill shares, and ring, words
 * and bar are drawn from the result. The clock starts four seconds early, so time goes from -4
 * through a countdown into the run. At the end congratulations take the exercise's place, and
 * repeating mounts a new exercise whose clock starts again.
 */
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle, G, Path, Text as SvgText } from 'react-native-svg';
import { arcPath } from '@/components/charts/arcPath';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Heading } from '@/components/Heading';
import { type IconName } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { LiveText } from '@/components/LiveText';
import { animationDriver } from '@/components/overlay/animationDriver';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { KeepAwake } from '@/platform/KeepAwake';
import { breathAt, runSeconds } from './breathAt';
import { colors, type BreathingTechnique } from './techniques';

const LEAD_IN_SECONDS = 4;
const FIRST_INSTRUCTION = 'Usiądź wygodnie i weź parę oddechów. \nZaraz zaczynamy.';

type Props = { show: boolean; data: BreathingTechnique; onClose: () => void };

/** Runs a breathing technique; each opening begins anew. */
export function ExerciseModal({ show, data, onClose }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  // Used as the key of Exercise: a new number makes React drop the old one and mount another,
  // which resets the clock and the finished state together.
  const [run, setRun] = useState(0);
  return (
    <FullScreenModal isOpen={show} onClose={onClose} label={data.title}>
      <View style={styles.screen}>
        <Exercise key={run} data={data} repeat={() => setRun(run + 1)} onClose={onClose} />
        <IconButton
          icon="close-circle"
          label="Zamknij"
          size={40}
          iconSize={40}
          color={theme.mode === 'light' ? '#092d47' : theme.colorThird}
          action={onClose}
          style={[styles.close, { top: insets.top + 12 }]}
        />
      </View>
      <KeepAwake />
    </FullScreenModal>
  );
}

type ExerciseProps = { data: BreathingTechnique; repeat: () => void; onClose: () => void };

function Exercise({ data, repeat, onClose }: ExerciseProps) {
  const styles = useStyles();
  // For a run of 96 seconds the clock goes on until 100, and this value from -4 to 96. There
  // breathAt reports the end and the clock stops asking for frames, so both have to rely on
  // runSeconds.
  const seconds = useSeconds(LEAD_IN_SECONDS + runSeconds(data)) - LEAD_IN_SECONDS;
  const { isFinished, phase, filled, scale, progress } = breathAt(data, seconds);
  // Has to stay below the hooks, as React needs the same hooks in every render.
  if (isFinished) return <ExerciseFinished repeat={repeat} onClose={onClose} />;

  // Below 0 breathAt already answers with the first phase, so its command and size are replaced
  // here. The countdown rounds up and stops at 3: -3.5 and -2.5 both show 3, -1.5 shows 2, -0.5
  // shows 1. Progress is negative then, hence the lower limit of 0 for the bar's width.
  const hasBegun = seconds >= 0;
  const { action, instruction } = data.schedule[phase]!;
  return (
    <View style={styles.exercise}>
      <Ring data={data} filled={filled} scale={hasBegun ? scale : 0.8}>
        {hasBegun ? action : String(Math.min(LEAD_IN_SECONDS - 1, Math.ceil(-seconds)))}
      </Ring>
      <LiveText style={styles.instruction}>{hasBegun ? instruction : FIRST_INSTRUCTION}</LiveText>
      <View style={styles.track}>
        <View style={[styles.progress, { width: `${100 * Math.max(0, progress)}%` }]} />
      </View>
    </View>
  );
}

/**
 * The time since the first drawing, told with every frame until the end; a page in the background
 * loses none.
 */
function useSeconds(end: number): number {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    const start = Date.now();
    const next = () => {
      const passed = (Date.now() - start) / 1000;
      setSeconds(passed);
      if (passed < end) frame = requestAnimationFrame(next);
    };
    // Declared after `next` but set before it can run, since a frame's callback comes later. Each
    // request overwrites it, so the cleanup cancels the latest one and no loop outlives the
    // component.
    let frame = requestAnimationFrame(next);
    return () => cancelAnimationFrame(frame);
  }, [end]);
  return seconds;
}

type RingProps = {
  data: BreathingTechnique;
  filled: readonly number[];
  scale: number;
  children: string;
};

/**
 * In radians; each piece gives up half of it at either end.
 */
const GAP = 0.02;

/** One piece for each phase, from 12 o'clock on; it grows and shrinks with the breath. */
function Ring({ data, filled, scale, children }: RingProps) {
  const theme = useTheme();
  const window = useWindowDimensions();
  // Kept from the first render, so turning the device doesn't resize the ring during a run. A
  // window of 400 by 800 gives min(400, 480) - 40 = 360.
  const [size] = useState(Math.min(window.width, window.height * 0.6) - 40);
  const isLight = theme.mode === 'light';
  // A size of 360 gives 140 here and 190 for the outermost circle, more than the 180 from centre
  // to edge. Without visible overflow the Svg could cut it off, the more so at scale 1.2.
  const outerRadius = size / 2 - 40;
  const period = data.schedule.reduce((sum, { weight }) => sum + weight, 0);
  const pieces = data.schedule.map(({ type, weight }, index) => {
    const before = data.schedule.slice(0, index).reduce((sum, phase) => sum + phase.weight, 0);
    // With weights of 4, 4, 4 and 4 the second piece has 4 of 16 seconds before it, so it reaches
    // from π/2 + 0.01 to π - 0.01.
    const startAngle = (before * 2 * Math.PI) / period + GAP / 2;
    const endAngle = ((before + weight) * 2 * Math.PI) / period - GAP / 2;
    // Just the end angle depends on the share, so the coloured part grows clockwise over the whole
    // piece beneath it.
    const path = (share: number) =>
      arcPath({
        innerRadius: outerRadius - 40,
        outerRadius,
        startAngle,
        endAngle: startAngle + (endAngle - startAngle) * share,
        cornerRadius: 4,
      });
    return { type, whole: path(1), part: path(filled[index]!) };
  });
  const line = isLight ? '#E9EFF4' : theme.borderColorLight;
  return (
    <Svg width={size} height={size} style={{ margin: 20, overflow: 'visible' }} aria-hidden>
      <G transform={`translate(${size / 2} ${size / 2}) scale(${scale})`}>
        <SvgText
          textAnchor="middle"
          y={7}
          fontSize={20}
          fontWeight="bold"
          fontFamily="Source Sans Pro"
          fill={isLight ? '#092d47' : '#fff'}
        >
          {children}
        </SvgText>
        <Circle r={outerRadius + 10} stroke={line} strokeWidth={3} opacity={0.8} fill="none" />
        <Circle r={outerRadius + 25} stroke={line} strokeWidth={2} opacity={0.6} fill="none" />
        <Circle r={outerRadius + 50} stroke={line} strokeWidth={1} opacity={0.4} fill="none" />
        {pieces.map(({ type, whole, part }, index) => (
          <G key={index}>
            <Path d={whole} fill={isLight ? '#092d47' : theme.borderColorLight} />
            {part !== '' && <Path d={part} fill={colors[type]} />}
          </G>
        ))}
      </G>
    </Svg>
  );
}

function ExerciseFinished({ repeat, onClose }: { repeat: () => void; onClose: () => void }) {
  const styles = useStyles();
  // The initialiser runs on mounting, so later renders keep the same value and don't start the
  // spring again.
  const [scale] = useState(() => new Animated.Value(0.3));
  useEffect(() => {
    Animated.spring(scale, { toValue: 1, friction: 4, ...animationDriver }).start();
  }, [scale]);
  const button = (label: string, color: string, onPress: () => void, icon?: IconName) => (
    <PillButton
      label={label}
      icon={icon}
      color={color}
      height={52}
      onPress={onPress}
      style={styles.button}
    />
  );
  return (
    <Animated.View style={[styles.exercise, { transform: [{ scale }] }]}>
      <Heading size={30}>Gratulujemy!</Heading>
      <Text style={styles.done}>Ćwiczenie ukończone</Text>
      {button('Wykonaj ponownie', '#0b6fe0', repeat, 'refresh')}
      {button('Zakończ', '#092d47', onClose)}
    </Animated.View>
  );
}

/**
 * `instruction` reserves 80, room for three lines of 24, so the centred ring doesn't jump when one
 * line of text becomes two.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  close: { position: 'absolute', right: 20 },
  exercise: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  instruction: {
    minHeight: 80,
    paddingHorizontal: 20,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.mode === 'light' ? '#092d47' : theme.colorSecondary,
  },
  track: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 36,
    height: 8,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: theme.mode === 'light' ? '#e9eff4' : theme.borderColorLight,
  },
  progress: { height: 8, borderRadius: 4, backgroundColor: '#1dddff' },
  done: { marginBottom: 20, fontSize: 24, color: theme.colorPrimary },
  button: {
    gap: 10,
    minWidth: 240,
    borderWidth: theme.mode === 'dark' ? 1 : 0,
    borderColor: theme.borderColorLight,
  },
}));
