import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { animationDriver } from '@/components/overlay/animationDriver';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { ignoreSecondTap } from '@/platform/secondTap';
import { pagerStyles } from './pagerStyles';
import { ProgressBar } from './ProgressBar';
import { StepStandardFields } from './StepStandardFields';

/** A page for each step; all stay, so that an earlier answer is still there on going back. */
export function MultiStepForm() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { index, routes } = useAppSelector((state) => state.completeProfile);
  const [position] = useState(() => new Animated.Value(index));
  const [restingAt, setRestingAt] = useState(index);

  useEffect(() => {
    ignoreSecondTap(); // the next page's options lie where the last one's did
    const slide = Animated.timing(position, { toValue: index, duration: 250, ...animationDriver });
    slide.start(({ finished }) => finished && setRestingAt(index));
    return () => slide.stop();
  }, [index, position]);

  return (
    <View style={[styles.form, pagerStyles.frame]}>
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
            style={[
              { width },
              // A hasty second tap would land on the page that is just moving in.
              (step !== index || step !== restingAt) && styles.untouchable,
              step !== index && step !== restingAt && pagerStyles.pageAside,
            ]}
          >
            <StepStandardFields type={key} />
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  form: { flex: 1 },
  pages: { flex: 1, flexDirection: 'row' },
  untouchable: { pointerEvents: 'none' },
}));
