/*
 * Shows a fixed message that the account's closing has begun, with one button to the contact and
 * one back to the intro. The screen merely reports: it reads no parameters, sends no closing
 * request and clears no data itself. Its colours are constants and do not follow the theme.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { openContact } from '@/features/account/openContact';
import { IntroBtn } from './intro/IntroBtn';

/** The last word after an account has been closed; white in both display modes. */
export default function DeleteInfoScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  // The insets pad the scrolled content and not the ScrollView, so the white background still
  // reaches behind the system bars while the text starts and ends clear of them.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        { paddingTop: insets.top, paddingBottom: insets.bottom },
      ]}
    >
      <View style={styles.notice}>
        <Icon name="checkmark-done-circle" size={84} color={ACCENT} />
        <TextSemiBold style={styles.title}>
          Procedura usuwania konta rozpoczęta pomyślnie.
        </TextSemiBold>
        <Text style={styles.text}>
          Nastąpiło automatyczne wylogowanie. Twoje konto zostało zablokowane. Nie będziesz
          otrzymywał od nas żadnych powiadomień. Zgoda marketingowa została wycofana do czasu
          pełnego usunięcia profilu.
        </Text>
        <Text style={styles.text}>W razie pytań lub wątpliwości zachęcamy do kontaktu.</Text>
        <PillButton
          label="Przejdź do kontaktu"
          icon="mail"
          iconSize={18}
          iconFirst
          textColor={ACCENT}
          height={44}
          fontSize={13}
          onPress={() => void openContact()}
          style={styles.contact}
        />
      </View>
      <View style={styles.done}>
        <IntroBtn label="Gotowe" handlePress={() => navigate('Intro')} />
      </View>
    </ScrollView>
  );
}

/**
 * Declared below the component that uses it, which works because it is read at render, when the
 * module has been evaluated.
 */
const ACCENT = '#0057ba';

/**
 * The callback takes no theme, which keeps black on white in dark mode too. `flexGrow` with
 * centring puts a short message in the middle and lets a longer one scroll.
 */
const useStyles = makeStyles(() => ({
  screen: { flex: 1, backgroundColor: '#fff' },
  content: { flexGrow: 1, justifyContent: 'center' },
  notice: { alignItems: 'center', paddingHorizontal: 25, paddingTop: 20 },
  title: { marginTop: 15, fontSize: 18, textAlign: 'center', color: '#000' },
  text: { marginTop: 20, fontSize: 15, lineHeight: 21, textAlign: 'center', color: '#000' },
  contact: { marginTop: 20, borderColor: ACCENT },
  done: { padding: 20 },
}));
