/*
 * Shows the seconds left before the next reload and calls handleFinish when less than one remains.
 * Since a tick reads the clock instead of subtracting one, late or skipped ticks don't make the
 * count drift.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { getSecondsLeft } from './getSecondsLeft';

type Props = {
  /** The last reload. */
  date: Date | null;
  /** The lock is over. */
  handleFinish: () => void;
};

/** Counts the seconds of the reload lock, each time anew from the clock. */
export function PreventTimerFC({ date, handleFinish }: Props) {
  const styles = useStyles();
  const [secondsLeft, setSecondsLeft] = useState(() => getSecondsLeft(date));

  // Lets the timer call the latest handleFinish. BtnReloadFC passes a new arrow on each render,
  // which as a dependency of the effect would restart the interval each time.
  const finish = useEffectEvent(handleFinish);
  useEffect(() => {
    const checkDate = () => {
      const left = getSecondsLeft(date);
      setSecondsLeft(left);
      if (left < 1) finish();
    };
    // Checks at once, so a lock that is already over or a changed date need not wait a second.
    checkDate();
    const timer = setInterval(checkDate, 1000);
    return () => clearInterval(timer);
  }, [date]);

  if (secondsLeft <= 0) return null;
  return <Text style={styles.text}>{`Ponów próbę za ${secondsLeft} sek.`}</Text>;
}

const useStyles = makeStyles((theme) => ({
  text: { fontSize: 15, textAlign: 'center', color: theme.inputPlaceholder },
}));
