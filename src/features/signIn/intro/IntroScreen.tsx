import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { AppState, Image, View, type AppStateStatus } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '@/components/Loading';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { images } from '@/core/images';
import { useQuietTries } from '@/core/loading/useQuietTries';
import { navigate } from '@/core/navigation/navigate';
import { configure } from '@/core/notificationPermissions';
import type { AppDispatch } from '@/core/store/store';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { clearAllData } from '@/features/account/actions/clearAllData';
import { initAuth, initUserAgent } from '@/features/account/actions/startUp';
import { IntroBtn } from './IntroBtn';
import { IntroBtnSignIn } from './IntroBtnSignIn';
import { IntroSlider } from './IntroSlider';

/** Signs the user of the last run in again, or else welcomes a new one. */
export function IntroScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { loading, problem, tryAgain } = useStart();

  /** Whoever signs in anew gives up a stored sign-in that waits for its connection. */
  const signIn = () => {
    void dispatch(clearAllData());
    navigate('SignIn');
  };

  if (loading) {
    return (
      <View style={styles.screen}>
        <Loading />
      </View>
    );
  }
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <Image
        accessibilityLabel="Tervanta"
        source={images.logo}
        resizeMode="contain"
        style={styles.logo}
      />
      <IntroSlider />
      {problem !== '' && <StartProblem text={problem} tryAgain={tryAgain} />}
      <View style={styles.buttons}>
        <IntroBtn label="Zaczynam teraz!" handlePress={() => navigate('SignUp')} />
        <IntroBtnSignIn handlePress={signIn} />
      </View>
    </View>
  );
}

/** Runs the start, and again when asked to. `problem` says why the stored sign-in had to wait. */
function useStart() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [round, setRound] = useState(1);
  const [ended, setEnded] = useState({ round: 0, problem: '' });
  const tryAgain = () => setRound(ended.round + 1);

  // Before the spinner is drawn, so that a new visitor hardly sees it.
  useLayoutEffect(() => {
    let open = true;
    const start = async () => {
      // In this order: every request names the device.
      await dispatch(initUserAgent());
      await dispatch(initAuth());
      configure();
    };
    start().then(
      () => open && setEnded({ round, problem: '' }),
      (failure) => open && setEnded({ round, problem: problemOf(failure) }),
    );
    return () => {
      open = false;
    };
  }, [dispatch, round]);

  const returnToFront = useEffectEvent((state: AppStateStatus) => {
    if (state === 'active' && ended.problem !== '' && navigation.isFocused()) tryAgain();
  });
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => returnToFront(state));
    return () => listener.remove();
  }, []);

  const loading = ended.round !== round;
  // Behind the intro, which can be used meanwhile: the start begins anew once there is an answer.
  useQuietTries(ended.problem !== '', async () => {
    if (!loading && (await isServiceBack(dispatch)) && navigation.isFocused()) tryAgain();
  });

  return { loading, problem: ended.problem, tryAgain };
}

async function isServiceBack(dispatch: AppDispatch): Promise<boolean> {
  try {
    const { getProfile } = await import('@/features/account/actions/getProfile');
    await dispatch(getProfile(true));
    return true;
  } catch (failure) {
    return problemOf(failure) === '';
  }
}

/** Why a stored login has to wait. Empty if the service has refused it: then the buttons lead on. */
function problemOf(failure: unknown): string {
  if (failure === '' || (failure as ApiErrorBody | undefined)?.errno) return '';
  return typeof failure === 'string'
    ? 'Brak połączenia z internetem.'
    : 'Przepraszamy wystąpił błąd systemu.';
}

function StartProblem({ text, tryAgain }: { text: string; tryAgain: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.problem}>
      <Text accessibilityRole="alert" style={styles.problemText}>
        {`${text} Nie udało się otworzyć Twojego konta.`}
      </Text>
      <TextButton
        label="Spróbuj ponownie"
        icon="reload"
        onPress={tryAgain}
        style={styles.tryAgain}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  logo: {
    alignSelf: 'center',
    width: 200,
    height: 30,
    marginVertical: 20,
    tintColor: theme.colorPrimary,
  },
  buttons: { padding: 20 },
  problem: {
    ...flatCard(theme),
    alignItems: 'center',
    marginTop: 15,
    marginHorizontal: 20,
    padding: 15,
    paddingBottom: 5,
  },
  problemText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorPrimary },
  tryAgain: { gap: 8, padding: 10 },
}));
