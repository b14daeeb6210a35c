/*
 * Leads the user through closing an account in two steps on one screen. `DeleteAccount` holds a
 * single flag: while it is false the explanation shows, and the button for going on sets it to
 * true, which puts the form in its place. Cancelling closes the screen, and the contact button
 * leaves the flag alone.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Icon } from '@/components/Icon';
import { useSecondTapIgnored } from '@/components/overlay/useSecondTapIgnored';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { openContact } from '@/features/account/openContact';
import { DeleteForm } from './DeleteForm';

/** Closing the account: first what it means, then the form. */
export function DeleteAccount() {
  // Local state, so opening the screen afresh starts with the explanation again.
  const [show, setShow] = useState(false);
  // Gets the flag because the swap happens in place, with no navigation between the two steps.
  useSecondTapIgnored(show);
  // The swap goes one way: `DeleteForm` gets no setter, so nothing in it can bring the explanation
  // back. It is mounted only now, so its fields start from their defaults at this point.
  return show ? <DeleteForm /> : <DeleteInfo setShow={setShow} />;
}

/**
 * Each text also serves as its React key in the list below, so no two paragraphs may be the same.
 */
const PARAGRAPHS = [
  'W kolejnym kroku poprosimy o podanie przyczyny rezygnacji oraz zatwierdzenie swojej decyzji poprzez wpisanie hasła oraz potwierdzenie decyzji.',
  'Po pomyślnym wypełnieniu formularza procedura usuwania profilu zostanie rozpoczęta, a ponowne zalogowanie na konto nie będzie możliwe.',
  'W przypadku wątpliwości zachęcamy do kontaktu.',
];

/** What deleting the account means, before anything is asked. */
function DeleteInfo({ setShow }: { setShow: (show: boolean) => void }) {
  const styles = useStyles();
  const theme = useTheme();
  const close = useCloseScreen();
  return (
    <ScrollView contentContainerStyle={styles.info}>
      <Icon name="alert-circle" size={84} color={theme.accent} />
      <TextSemiBold style={styles.lead}>
        Bardzo nam przykro, że decydujesz się na usunięcie konta, co uniemożliwi Tobie korzystanie z
        naszych usług
      </TextSemiBold>
      {PARAGRAPHS.map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
      <PillButton
        label="Przejdź do kontaktu"
        icon="mail"
        iconSize={20}
        iconFirst
        textColor={theme.accent}
        height={54}
        onPress={() => void openContact()}
        style={[styles.button, styles.contact]}
      />
      <PillButton
        label="Przejdź dalej"
        color={theme.formBtnBgPrimary}
        textColor={theme.formBtnTextPrimary}
        height={54}
        onPress={() => setShow(true)}
        style={styles.button}
      />
      <PillButton
        label="Anuluj"
        color="#fff"
        textColor="#000"
        height={54}
        onPress={close}
        style={styles.button}
      />
    </ScrollView>
  );
}

/**
 * The order in the button's style array matters, not the order here: `contact` comes after
 * `button` there, so its top margin of 25 wins over 15, while the stretched width stays.
 */
const useStyles = makeStyles((theme) => ({
  info: { alignItems: 'center', paddingHorizontal: 25, paddingVertical: 20 },
  contact: { marginTop: 25, borderColor: theme.accent },
  lead: { marginTop: 15, fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  text: {
    marginTop: 18,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  button: { alignSelf: 'stretch', marginTop: 15 },
}));
