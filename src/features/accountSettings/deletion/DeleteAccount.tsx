import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { openContact } from '@/features/account/openContact';
import { DeleteForm } from './DeleteForm';

/** Closing the account: first what it means, then the form. */
export function DeleteAccount() {
  const [show, setShow] = useState(false);
  return show ? <DeleteForm /> : <DeleteInfo setShow={setShow} />;
}

const PARAGRAPHS = [
  'W kolejnym kroku poprosimy o podanie przyczyny rezygnacji oraz zatwierdzenie swojej decyzji poprzez wpisanie hasła oraz potwierdzenie decyzji.',
  'Po pomyślnym wypełnieniu formularza procedura usuwania profilu zostanie rozpoczęta, a ponowne zalogowanie na konto nie będzie możliwe.',
  'W przypadku wątpliwości zachęcamy do kontaktu.',
];

/** What deleting the account means, before anything is asked. */
function DeleteInfo({ setShow }: { setShow: (show: boolean) => void }) {
  const styles = useStyles();
  const close = useCloseScreen();
  return (
    <ScrollView contentContainerStyle={styles.info}>
      <Icon name="alert-circle" size={84} color={styles.icon.color} />
      <TextSemiBold style={styles.lead}>
        Bardzo nam przykro, że decydujesz się na usunięcie konta, co uniemożliwi Tobie korzystanie z
        naszych usług
      </TextSemiBold>
      {PARAGRAPHS.map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
      <PressableOpacity onPress={openContact} style={[styles.button, styles.outlined]}>
        <Icon name="mail" size={20} color={styles.outlinedLabel.color} />
        <Text style={[styles.label, styles.outlinedLabel]}>Przejdź do kontaktu</Text>
      </PressableOpacity>
      <PressableOpacity onPress={() => setShow(true)} style={[styles.button, styles.filled]}>
        <Text style={[styles.label, styles.filledLabel]}>Przejdź dalej</Text>
      </PressableOpacity>
      <PressableOpacity onPress={close} style={[styles.button, styles.white]}>
        <Text style={[styles.label, styles.whiteLabel]}>Anuluj</Text>
      </PressableOpacity>
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  info: { alignItems: 'center', paddingHorizontal: 25, paddingVertical: 20 },
  icon: { color: theme.accent },
  lead: { marginTop: 15, fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  text: {
    marginTop: 18,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    alignSelf: 'stretch',
    minHeight: 54,
    marginTop: 15,
    borderRadius: 27,
  },
  label: { fontSize: 18, fontWeight: '600' },
  outlined: { marginTop: 25, borderWidth: 1, borderColor: theme.accent },
  outlinedLabel: { color: theme.accent },
  filled: { backgroundColor: theme.formBtnBgPrimary },
  filledLabel: { color: theme.formBtnTextPrimary },
  white: { backgroundColor: '#fff' },
  whiteLabel: { color: '#000' },
}));
