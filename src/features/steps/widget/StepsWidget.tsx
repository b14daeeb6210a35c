/*
 * Shows the steps of one day in a tile and keeps them in step with the phone. What it renders
 * depends on two things that arrive separately: whether access was checked, and whether the
 * service's days are known. Until both are settled it shows a loader, then a failure, an
 * invitation to connect or the chart. The parts pass no results to each other: they dispatch
 * thunks, and the store's new state brings the next view.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { ActivityIndicator, Image, useWindowDimensions, View } from 'react-native';
import { Ring } from '@/components/charts/Ring';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TileFailure } from '@/components/TileFailure';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { images } from '@/core/images';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { toHundredths } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { useIsAppInFront } from '@/core/useIsAppInFront';
import { healthData } from '@/platform/healthData';
import { showAlert } from '@/platform/showAlert';
import { checkHealthAccess, checkSteps, getAll } from '../actions';
import { healthSource } from '../healthSource';
import { getStepsByDate, healthAccess, stepsGoal } from '../selectors';
import { useStepsOfToday } from './useStepsOfToday';

type Props = {
  date: string;
  /** The day shown is the current one. */
  today: boolean;
};

/** A day's steps against the goal, kept up to date with the phone while they are on screen. */
export function StepsWidget({ date, today }: Props) {
  const dispatch = useAppDispatch();
  const theme = useTheme();
  // Loads the days through `getAll`, and tells below whether they are known, whether loading
  // failed and how to try again.
  const steps = useLoadedPart((state) => state.steps, getAll, checkAuthError);
  const { initialized, granted } = useAppSelector(healthAccess);

  const isInFront = useIsAppInFront();
  // Out of sight `checkHealthAccess` returns without setting `initialized`. So the effect depends
  // on `isInFront` as well: coming back to the front runs the check again, and the tile doesn't
  // stay on its loader.
  const settleAccess = useEffectEvent(() => void dispatch(checkHealthAccess()));
  useEffect(() => {
    if (!initialized && isInFront) settleAccess();
  }, [initialized, isInFront]);

  // `force` skips the two minutes between updates, since the phone has just said that there is
  // something new.
  const send = useEffectEvent(() => void dispatch(checkSteps(true)));
  // Listens only while access is granted. What `onNewSteps` returns goes to React as the clean-up,
  // so losing access or leaving the screen ends the listening.
  useEffect(() => (granted ? healthData.onNewSteps(() => send()) : undefined), [granted]);

  // A failed load must not wait here, or the loader would turn for ever. Days that are already
  // known skip both this and the failure below, so a later failed load doesn't take the chart
  // away.
  if (!initialized || (!steps.isKnown && steps.status !== 'error')) {
    return (
      <Tile bottom="~ km">
        <Loading />
      </Tile>
    );
  }
  // Comes before the question of access, so that a connected person is offered a new try and isn't
  // asked to connect.
  if (!steps.isKnown) {
    return (
      <Tile>
        <TileFailure handleAction={steps.reload} color={theme.colorPrimary} />
      </Tile>
    );
  }
  return granted ? <StepsChart date={date} today={today} /> : <ConnectCard />;
}

type TileProps = { children: ReactNode; bottom?: string; isBusy?: boolean };

/**
 * The frame shared by all states. Without `bottom` there is no line for the distance, as in the
 * failure and the invitation; the loader passes a placeholder.
 */
function Tile({ children, bottom, isBusy = false }: TileProps) {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <View style={styles.top}>
        <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.title}>
          Kroki
        </TextSemiBold>
        {isBusy && <ActivityIndicator size={16} color="#999999" />}
      </View>
      <View style={styles.middle}>{children}</View>
      {bottom !== undefined && <TextBlack style={styles.distance}>{bottom}</TextBlack>}
    </View>
  );
}

/**
 * Leads to the settings, where access can still be switched on. If they can't be opened, nothing
 * more is said.
 */
const explainRefusal = () =>
  showAlert(
    'Brak uprawnień',
    'Brak uprawnień do odczytu kroków. Włącz je w ustawieniach urządzenia i spróbuj jeszcze raz.',
    [
      { text: 'Później', style: 'cancel' },
      { text: 'Ustawienia', onPress: () => healthData.openSettings().catch(() => undefined) },
    ],
    { cancelable: true },
  );

function ConnectCard() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Success needs no step here: the thunk sets `granted` in the store, and `StepsWidget` then
  // shows the chart in place of this card.
  const { press, pending } = useOnePressAtATime(async () => {
    if (!(await dispatch(checkHealthAccess(true)))) explainRefusal();
  });
  const { name, logo } = healthSource;
  return (
    <Tile isBusy={pending}>
      <PressableOpacity
        accessibilityLabel={`Połącz z ${name}`}
        accessibilityState={{ disabled: pending, busy: pending }}
        disabled={pending}
        onPress={press}
        style={styles.connect}
      >
        <Image aria-hidden source={images[logo]} resizeMode="contain" style={styles.logo} />
        <View style={styles.connectButton}>
          <TextBlack style={styles.connectLabel}>{`Połącz z ${name}`}</TextBlack>
          <Icon name="chevron-forward" size={14} color="#000" />
        </View>
        <Text style={styles.explanation}>
          {`Pobieraj automatycznie informacje o krokach z aplikacji ${name}`}
        </Text>
      </PressableOpacity>
    </Tile>
  );
}

function StepsChart({ date, today }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  // A day that nobody knows comes as zeros, so the chart needs no case for it.
  const { steps, distance } = useAppSelector((state) => getStepsByDate(state, date));
  // Set while days are loaded or sent; the count stays on screen meanwhile, with a small spinner
  // in the corner.
  const isBusy = useAppSelector((state) => state.steps.pending);
  // Half the window less 50: 150 in a window 400 wide. At 500 it would be 200, which the ring
  // below cuts to 180.
  const size = useWindowDimensions().width / 2 - 50;
  const isReached = steps >= stepsGoal;
  // Stops at 100, or the rest of the ring would be negative: 2500 steps give 25 and 75, 12 000
  // give 100 and 0. The number inside still shows all steps.
  const fill = Math.min(100, (steps / stepsGoal) * 100);
  const rest = theme.mode === 'light' ? '#E9EFF4' : theme.bgLightSecond;

  // The distance is held in metres: 3400 is shown as "3.4 km".
  return (
    <Tile isBusy={isBusy} bottom={`${toHundredths(distance / 1000)} km`}>
      {today && <TodayObserver />}
      <Ring
        size={Math.min(size, 180)}
        thickness={16}
        parts={[
          { value: fill, color: isReached ? '#67cc0d' : '#2D8DFD' },
          { value: 100 - fill, color: rest },
        ]}
      >
        <PressableOpacity
          accessibilityLabel={`${formatThousands(steps)} z ${formatThousands(stepsGoal)} kroków, odśwież`}
          onPress={() => void dispatch(checkSteps(true))}
          style={styles.count}
        >
          <TextBlack
            maxFontSizeMultiplier={LARGEST}
            style={[styles.steps, { fontSize: stepsFontSize(steps) }]}
          >
            {formatThousands(steps)}
          </TextBlack>
          <Text maxFontSizeMultiplier={LARGEST} style={styles.goal}>
            {`/${formatThousands(stepsGoal)}`}
          </Text>
        </PressableOpacity>
      </Ring>
    </Tile>
  );
}

/** Looks at today's count as long as today is shown. */
function TodayObserver() {
  // A hook can't be called on a condition, so it has a component of its own: `StepsChart` starts
  // and stops the watching by rendering this or not.
  useStepsOfToday();
  return null;
}

/** "12 345" */
const formatThousands = (steps: number): string =>
  String(steps).replace(/\B(?=(\d{3})+$)/g, '\u00a0');

/** How much the phone's letters may grow here, as in the water's tile beside it. */
const LARGEST = 1.2;

/** So that the number fits inside the ring. */
const stepsFontSize = (steps: number): number => (steps < 10_000 ? 28 : steps < 100_000 ? 24 : 20);

/**
 * The count's font size is missing here because it depends on the number: `stepsFontSize` lays 28,
 * 24 or 20 over `steps`. `minHeight` keeps the tile at least 230 high in each of its states.
 */
const useStyles = makeStyles((theme) => ({
  tile: { ...raisedCard(theme), flex: 1, minHeight: 230, padding: 14 },
  top: { flexDirection: 'row', alignItems: 'center', height: 24 },
  title: { flex: 1, fontSize: 17, color: theme.colorPrimary },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 4 },
  distance: { fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
  connect: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  logo: { width: 60, height: 60 },
  connectButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    minHeight: 36,
    paddingVertical: 4,
    marginHorizontal: -8, // "Połącz z Google Fit" stays on one line, also on a small phone
    paddingHorizontal: 10,
    borderRadius: 18,
    backgroundColor: '#E9EFF4',
  },
  connectLabel: { fontSize: 12, color: '#000' },
  explanation: { fontSize: 10, lineHeight: 13, textAlign: 'center', color: theme.colorSecondary },
  count: { alignItems: 'center', justifyContent: 'center', minWidth: 80, minHeight: 60 },
  steps: { lineHeight: 34, color: theme.colorPrimary },
  goal: { fontSize: 12, color: theme.colorSecondary },
}));
