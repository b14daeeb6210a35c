/*
 * Leads the user from the system's notification permission to the switches for each category. The
 * permission state picks what is shown: a request to allow, a way to the system settings, or the
 * categories, which load their data only once they are mounted. Each category reads its stored
 * state by type and sends changes through the store, while a local value keeps the switch
 * responsive until the answer is in. Categories with reminders of their own open an editor below
 * the switch.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { AppState, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Collapsible } from '@/components/Collapsible';
import { Heading } from '@/components/Heading';
import { Icon, type IconName } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { refreshFcmToken } from '@/features/account/actions/refreshFcmToken';
import { hasPlayService, hasSocialEnabled } from '@/features/account/selectors';
import { permissions, type PermissionState } from '@/platform/permissions';
import { getAll, notificationsPart, toggleActive } from '../actions';
import { categories, categoriesSocial, type NotificationCategory } from '../categories';
import type { Reminder } from '../records';
import { category as categoryOf } from '../selectors';
import { askForNotifications } from './askForNotifications';
import { Irrigation, Meals, Trainings } from './Reminders';

/** Which notifications somebody gets, once the phone lets the app show any. */
export default function NotificationsScreen() {
  const styles = useStyles();
  const { status, check } = useNotificationPermission();
  return (
    <View style={styles.screen}>
      {status === undefined && <Loading />}
      {status === 'denied' && (
        <Request
          icon="notifications-outline"
          title="Zadbamy o Twoją systematyczność"
          text={
            'Aplikacja Tervanta przypomni Ci o wszystkich \nniezbędnych krokach w budowaniu wymarzonej sylwetki.'
          }
          button="Włącz powiadomienia"
          handleRequest={() => askForNotifications().then(check)}
        />
      )}
      {status === 'blocked' && (
        <Request
          icon="notifications-off-outline"
          title="Odblokuj powiadomienia"
          text="Zezwól na otrzymywanie powiadomień w ustawieniach."
          button="Przejdź do ustawień"
          handleRequest={() => permissions.openSettings()}
        />
      )}
      {status === 'granted' && <Categories />}
    </View>
  );
}

/** Looks again whenever the app comes back from the system settings, until it is granted. */
function useNotificationPermission() {
  // Undefined until the first check has answered, which the screen shows as loading.
  const [status, setStatus] = useState<PermissionState>();
  // The `catch` stands before the `then`, so a failed check also sets a state and the loading
  // indicator doesn't stay forever.
  const check = () =>
    permissions
      .checkNotifications()
      .catch(() => 'unavailable' as const)
      .then(setStatus);
  // `check` is a new function at each render. As an effect event it stays out of the dependencies,
  // so a render alone doesn't subscribe again.
  const look = useEffectEvent(() => void check());
  const isGranted = status === 'granted';
  useEffect(() => {
    // When the state turns to granted, the effect runs again: the cleanup of the earlier run
    // removes the listener, and this return keeps a new one from being added.
    if (isGranted) return;
    look();
    const appState = AppState.addEventListener('change', (state) => state === 'active' && look());
    return () => appState.remove();
  }, [isGranted]);
  // `check` is handed out so that the request button can look again as soon as the system's
  // question has been answered.
  return { status, check };
}

type RequestProps = {
  icon: IconName;
  title: string;
  text: string;
  button: string;
  /**
   * May return a promise, as asking for the permission does.
   */
  handleRequest: () => unknown;
};

function Request({ icon, title, text, button, handleRequest }: RequestProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.request}>
      <Icon name={icon} size={60} color={theme.colorPrimary} />
      <TextSemiBold style={styles.requestTitle}>{title}</TextSemiBold>
      <Text style={styles.requestText}>{text}</Text>
      <PillButton label={button} color={theme.formBtnBgPrimary} onPress={handleRequest} />
    </View>
  );
}

function Categories() {
  const styles = useStyles();
  // The inset is added to the list's own 20 points of padding: an inset of 34 gives 54, so the
  // last category can scroll clear of the bottom edge.
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const hasSocial = useAppSelector(hasSocialEnabled);
  const settings = useLoadedPart(notificationsPart, getAll, checkAuthError);

  // Another phone may have changed them since they were read.
  useEffect(() => {
    dispatch(getAll('unless pending')).catch(checkAuthError);
    // Nothing waits for the token. This component is mounted only with the permission granted, so
    // the refresh comes after the user has agreed.
    void dispatch(refreshFcmToken());
  }, [dispatch]);

  return (
    <Loaded of={settings}>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + 20 }]}>
        {categories.map((category) => (
          <Category key={category.type} category={category} />
        ))}
        {hasSocial && (
          <>
            <Heading size={20} style={styles.section}>
              Społeczność Tervanta
            </Heading>
            {categoriesSocial.map((category) => (
              <Category key={category.type} category={category} />
            ))}
          </>
        )}
      </ScrollView>
    </Loaded>
  );
}

/**
 * Keyed by category type. A type without an entry gets its switch and nothing below it.
 */
const editors: Record<string, (props: { configs: Reminder[] }) => ReactNode> = {
  irrigation: Irrigation,
  meals: Meals,
  trainings: Trainings,
};

function Category({ category }: { category: NotificationCategory }) {
  const { type, label, liteRequired = false } = category;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const hasPlay = useAppSelector(hasPlayService);
  // A category the store doesn't hold reads as switched off and without reminders.
  const { active, configs } = useAppSelector((state) => categoryOf(state, type));
  // Until the service has it. Who changes their mind meanwhile presses again: the last press counts.
  const [pressed, setPressed] = useState<{ isOn: boolean }>();
  // The pressed value wins over the stored one while a change is on its way: stored on, pressed
  // off, the switch shows off at once.
  const isOn = pressed?.isOn ?? active;
  const turn = async () => {
    // A new object for each press, because it is compared by identity below; two presses to the
    // same value must still count as different.
    const press = { isOn: !isOn };
    setPressed(press);
    await dispatch(toggleActive(type, press.isOn)).catch(manageErrors);
    // Only the latest press clears the local value. If "off" is followed by "on" before the first
    // answer, the end of "off" finds the newer press and leaves it, and the end of "on" clears it.
    // After a failure the clearing takes the switch back to the stored value.
    setPressed((latest) => (latest === press ? undefined : latest));
  };
  // Has to stay below the hooks, which must run in the same order at each render.
  if (liteRequired && !hasPlay) return null;

  // Can be undefined although the record's type doesn't say so, hence the check before it is
  // rendered.
  const Editor = editors[type];

  // The switch follows `isOn`, but the label's colour and the collapsible follow the stored
  // `active`, so the reminders open only when the store has the change.
  return (
    <View style={styles.category}>
      <View style={styles.row}>
        {/* For the finger only: keyboard and screen reader have the switch. */}
        <PressableOpacity accessible={false} tabIndex={-1} onPress={turn} style={styles.labelArea}>
          <Text style={[styles.label, active && styles.activeLabel]}>{label}</Text>
        </PressableOpacity>
        <Switch label={label} value={isOn} onChange={turn} />
      </View>
      {Editor && (
        <Collapsible isOpen={active}>
          <Editor configs={configs} />
        </Collapsible>
      )}
    </View>
  );
}

/**
 * `activeLabel` stands after `label` in the style array, so its colour wins.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  request: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 25 },
  requestTitle: { fontSize: 20, textAlign: 'center', color: theme.colorPrimary },
  requestText: { fontSize: 15, textAlign: 'center', color: theme.colorSecondary },
  list: { paddingHorizontal: 16 },
  section: { marginTop: 50, marginBottom: 5 },
  category: { borderBottomWidth: 0.5, borderColor: theme.borderColorLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60 },
  labelArea: { flex: 1, minHeight: 60, justifyContent: 'center' },
  label: { fontSize: 16, color: theme.mode === 'light' ? '#5F6E86' : theme.colorSecondary },
  activeLabel: { color: theme.mode === 'light' ? '#000' : '#fff' },
}));
