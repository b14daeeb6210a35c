import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { showAlert } from '@/platform/showAlert';
import { reloadDietPlan } from '../actions/reloadDietPlan';
import { dietPlanReloadDate } from '../selectors';

/** Shown when today has no meals: perhaps the service sent an incomplete plan. */
export function NoMealsTodayActions() {
  const styles = useStyles();
  return (
    <>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.or}>lub</Text>
        <View style={styles.line} />
      </View>
      <BtnReloadFC />
    </>
  );
}

/** Has the plan put together anew, at most once in five minutes. */
function BtnReloadFC() {
  const dispatch = useAppDispatch();
  const lastReload = useAppSelector(dietPlanReloadDate);
  const [reloading, setReloading] = useState(false);
  const [blocked, setBlocked] = useState(false);

  const reload = async () => {
    if (getSecondsLeft(lastReload) > 0) return setBlocked(true);
    setReloading(true);
    try {
      await dispatch(reloadDietPlan(new Date()));
      showAlert('', 'Twoja dieta jest aktualna.');
    } catch (error) {
      manageErrors(error);
    }
    setReloading(false);
  };

  return (
    <>
      <PillButton
        label="Pobierz ponownie"
        icon="refresh-circle"
        color={blocked ? 'grey' : '#1266fb'}
        disabled={blocked}
        pending={reloading}
        onPress={reload}
      />
      {blocked && <PreventTimerFC date={lastReload} handleFinish={() => setBlocked(false)} />}
    </>
  );
}

type PreventTimerFCProps = {
  /** The last reload. */
  date: Date | null;
  /** The lock is over. */
  handleFinish: () => void;
};

/** Counts the seconds of the reload lock, each time anew from the clock. */
function PreventTimerFC({ date, handleFinish }: PreventTimerFCProps) {
  const styles = useStyles();
  const [secondsLeft, setSecondsLeft] = useState(() => getSecondsLeft(date));

  const finish = useEffectEvent(handleFinish);
  useEffect(() => {
    const checkDate = () => {
      const left = getSecondsLeft(date);
      setSecondsLeft(left);
      if (left < 1) finish();
    };
    checkDate();
    const timer = setInterval(checkDate, 1000);
    return () => clearInterval(timer);
  }, [date]);

  if (secondsLeft <= 0) return null;
  return <Text style={styles.text}>{`Ponów próbę za ${secondsLeft} sek.`}</Text>;
}

/** How long the button rests after a reload. */
const LOCK_SECONDS = 300;

/** The whole seconds until the plan may be reloaded again; 0 or less when it may. */
function getSecondsLeft(lastReload: Date | null): number {
  if (!lastReload) return 0;
  return Math.trunc(LOCK_SECONDS - (Date.now() - lastReload.getTime()) / 1000);
}

const useStyles = makeStyles((theme) => ({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, width: 200, marginVertical: 4 },
  line: { flex: 1, height: 1, backgroundColor: theme.borderColorLight },
  or: { fontSize: 15, color: theme.inputPlaceholder },
  text: { fontSize: 15, textAlign: 'center', color: theme.inputPlaceholder },
}));
