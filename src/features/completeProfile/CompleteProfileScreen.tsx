/*
 * Shows the wizard's current state: the steps while there are some to ask, otherwise a loading
 * sign or, after a failure, an offer to try again. It reads this from the completeProfile store
 * and changes it through actions. The phone's back button is handled here too, and the first step
 * adds a way to log out.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { manageErrors } from '@/core/errors/manageErrors';
import { useBackButton } from '@/core/navigation/useBackButton';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { logout } from '@/features/account/actions/logout';
import { backButton } from '@/platform/backButton';
import { goBack, initMultiStepForm } from './actions';
import { MultiStepForm } from './MultiStepForm';

export function CompleteProfileScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { index, fields, status, canBack } = useAppSelector((state) => state.completeProfile);
  // Serves as the form's key: another token discards the mounted pages together with whatever was
  // typed in them.
  const token = useAppSelector((state) => state.auth.token);
  // From the first step out of the app: beneath the wizard lies the intro, where a signed-in user has
  // nothing to do.
  useBackButton(() => {
    // canBack is false on the first step and also when there are no steps, so both cases leave the
    // app. While an answer is being sent, goBack does nothing, and the press is still used up.
    if (canBack) dispatch(goBack());
    else backButton.leaveApp();
    // As with React Native's BackHandler, true means the press is handled, which keeps the default
    // way back to the intro from running as well.
    return true;
  });

  // Trying again dispatches the empty list once more; that sets the status to "sending", so the
  // error gives way to the loading sign. The index is 0 in this case too, so the logout button
  // shows under both.
  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <AboveKeyboard>
        {fields.length > 0 ? (
          // Whoever signs in next finds none of these answers.
          <MultiStepForm key={token} />
        ) : (
          // Nothing is left to ask: the profile is only being marked complete.
          <View style={styles.body}>
            {status === 'failed' ? (
              <LoadingError handleAction={() => dispatch(initMultiStepForm([]))} />
            ) : (
              <Loading />
            )}
          </View>
        )}
        {index === 0 && <LogoutBtn handlePress={() => dispatch(logout()).catch(manageErrors)} />}
      </AboveKeyboard>
    </View>
  );
}

function LogoutBtn({ handlePress }: { handlePress: () => unknown }) {
  const styles = useStyles();
  // While a press is pending the button is dimmed, disabled and reported as busy, so logging out
  // can't be started twice from it.
  const { press, pending } = useOnePressAtATime(handlePress);
  return (
    <PressableOpacity
      aria-busy={pending}
      disabled={pending}
      onPress={press}
      style={[styles.button, pending && styles.pending]}
    >
      <Text style={styles.label}>Wyloguj się</Text>
      <Icon name="power" size={16} color={styles.label.color} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  body: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    height: 44,
    marginBottom: 10,
    paddingHorizontal: 20,
  },
  pending: { opacity: 0.5 },
  label: { fontSize: 14, color: theme.colorPrimary },
}));
