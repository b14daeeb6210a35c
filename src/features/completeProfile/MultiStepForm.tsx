import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { animationDriver } from '@/components/overlay/animationDriver';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { ProgressBar } from './ProgressBar';
import { StepStandardFields } from './StepStandardFields';

/** Keeps a browser's keyboard out of the pages beside the shown one; phones don't know it. */
const outOfReach = { visibility: 'hidden' } as ViewStyle;

/** A page for each step; all stay, so that an earlier answer is still there on going back. */
export function MultiStepForm() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { index, routes } = useAppSelector((state) => state.completeProfile);
  const [position] = useState(() => new Animated.Value(index));
  const [restingAt, setRestingAt] = useState(index);

  useEffect(() => {
    const slide = Animated.timing(position, { toValue: index, duration: 250, ...animationDriver });
    slide.start(({ finished }) => finished && setRestingAt(index));
    return () => slide.stop();
  }, [index, position]);

  return (
    <View style={styles.form}>
      <ProgressBar steps={routes.length} position={position} />
      <Animated.View
        style={[
          styles.pages,
          { width: routes.length * width },
          { transform: [{ translateX: Animated.multiply(position, -width) }] },
        ]}
      >
        {routes.map(({ key }, step) => (
          <View
            key={key}
            aria-hidden={step !== index}
            style={[{ width }, step !== index && step !== restingAt && outOfReach]}
          >
            <StepStandardFields type={key} />
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  form: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
}));
