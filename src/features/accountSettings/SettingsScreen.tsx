/*
 * Lists the account's values in sections and opens the edit screen for the row that is pressed.
 * Everything shown comes from one selector, so a saved change appears here without any reloading
 * by this screen. Marketing consents and account deletion sit in a part that starts closed;
 * opening it scrolls the list to its end.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { useSecondTapIgnored } from '@/components/overlay/useSecondTapIgnored';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getSettingsData } from '@/features/account/selectors';
import { showAlert } from '@/platform/showAlert';
import { getFieldLabel } from './getFieldLabel';
import { SettingsRow } from './SettingsRow';

/**
 * The type must be one the edit screen knows: 'password', 'marketing' and 'deleteAccount' have
 * forms of their own there, and any other name is handed to `StandardFields`.
 */
const edit = (type: string) => navigate('SettingsEdit', { type });

/**
 * Takes the place of `edit` on a locked login row, so that a press still gets an answer instead of
 * a form.
 */
const explainLock = () =>
  showAlert(
    '',
    'Wykorzystano już wszystkie możliwe zmiany nazwy użytkownika.',
    [{ text: 'Zamknij' }],
    { cancelable: true },
  );

/**
 * The header role lets screen readers announce the title as a heading and jump from section to
 * section.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View>
      <TextSemiBold accessibilityRole="header" style={styles.title}>
        {title}
      </TextSemiBold>
      {children}
    </View>
  );
}

/** The account's values, each with the way to change it. */
export default function SettingsScreen() {
  const styles = useStyles();
  const data = useAppSelector(getSettingsData);
  // `canChangeLogin` stays in `data` because it must be converted first: 0 and '0' both lock the
  // login, '1' does not. Empty values are handled per row: `surname` gets a grey hint, while
  // `login` and `phone` show their replacement text in the style of a real value.
  const { login, name, surname, gender, birthday, goal, activity, phone } = data;
  // The service sends how many changes are left, as a number or as a text.
  const isLoginLocked = Number(data.canChangeLogin) === 0;

  // Gives `ExpandMore` a way to move the list, which it can't reach itself. The call is optional
  // because the ref is null until the scroll view is mounted.
  const scroller = useRef<ScrollView>(null);
  return (
    <ScrollView ref={scroller} style={styles.screen} contentContainerStyle={styles.content}>
      <Section title="Podstawowe informacje">
        <SettingsRow label="Twoje imię" value={name} onPress={() => edit('userName')} />
        <SettingsRow
          label="Twoje nazwisko"
          value={surname}
          hint="Uzupełnij"
          onPress={() => edit('userSurname')}
        />
        <SettingsRow
          label="Płeć"
          value={getFieldLabel('gender', gender)}
          onPress={() => edit('userGender')}
        />
        <SettingsRow label="Data urodzenia" value={birthday} onPress={() => edit('userBirthday')} />
      </Section>
      <Section title="Co chcesz osiągnąć?">
        <SettingsRow
          label="Twój cel"
          value={getFieldLabel('goal', goal)}
          lines={2}
          onPress={() => edit('userGoal')}
        />
        <SettingsRow
          label="Poziom aktywności fizycznej"
          value={getFieldLabel('activity', activity)}
          lines={2}
          onPress={() => edit('userActivity')}
        />
      </Section>
      <Section title="Twoje konto">
        <SettingsRow
          label="Login"
          value={login || 'uzupełnij'}
          lines={2}
          locked={isLoginLocked}
          onPress={isLoginLocked ? explainLock : () => edit('userLogin')}
        />
        <SettingsRow
          label="Numer telefonu"
          value={phone || 'uzupełnij'}
          lines={2}
          onPress={() => edit('userPhone')}
        />
        <SettingsRow value="Zmień hasło" lines={2} onPress={() => edit('password')} />
      </Section>
      <ExpandMore onShown={() => scroller.current?.scrollToEnd()}>
        <SettingsRow
          value="Zgody marketingowe"
          lines={2}
          separated={false}
          onPress={() => edit('marketing')}
        />
        <SettingsRow
          value="Usuń konto"
          lines={2}
          separated={false}
          onPress={() => edit('deleteAccount')}
        />
      </ExpandMore>
    </ScrollView>
  );
}

/**
 * The part reports that its rows are laid out and leaves the scrolling to the screen, which owns
 * the scroll view.
 */
type ExpandMoreProps = {
  children: ReactNode;
  /** The children stand there now, maybe below the edge. */
  onShown: () => void;
};

/** Keeps what is seldom needed out of the way. */
function ExpandMore({ children, onShown }: ExpandMoreProps) {
  const styles = useStyles();
  // The children are mounted anew at each opening, so `onLayout` fires every time. Scrolling right
  // in the press handler would be too early: the list would still have its old height, and its end
  // would lie above the new rows. `onLayout` also fires when the size of the rows changes while
  // open, for example on rotation, and then scrolls again.
  const [open, setOpen] = useState(false);
  useSecondTapIgnored(open); // its rows move up under the finger, the one that deletes the account too
  return (
    <>
      <PressableOpacity aria-expanded={open} onPress={() => setOpen(!open)} style={styles.toggle}>
        <Text style={styles.label}>Ustawienia zaawansowane</Text>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} size={18} color={styles.label.color} />
      </PressableOpacity>
      {open && <View onLayout={onShown}>{children}</View>}
    </>
  );
}

/**
 * The bottom padding belongs to the scrolled content, so it is part of the height that
 * `scrollToEnd` reaches and leaves a gap under the last row. The chevron reads its colour from
 * `label`.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingBottom: 25 },
  title: {
    paddingHorizontal: 25,
    paddingTop: 25,
    paddingBottom: 5,
    fontSize: 18,
    color: theme.colorSecondary,
  },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingHorizontal: 25,
  },
  label: { fontSize: 16, color: theme.colorSecondary },
}));
