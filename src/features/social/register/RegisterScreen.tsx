/*
 * Shows an invitation to join and, after a press, the registration form in its place, under the
 * same logo. A single flag in RegisterScreen decides between the two: RegisterContent sets it and
 * the close button in the header clears it. Nothing here reacts to a finished registration; that
 * is left to whatever shows this screen.
 */
import { useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormButton } from '@/components/FormButton';
import { HeaderBtnClose } from '@/components/header/HeaderBtnClose';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { RegisterForm } from './RegisterForm';

/** Stands in the community's tab until one has joined. */
export default function RegisterScreen() {
  const styles = useStyles();
  // The screen draws its own header, so it has to keep clear of the status bar by itself.
  const { top } = useSafeAreaInsets();
  // Clearing the flag unmounts RegisterForm, and its step index goes with it: whoever closes the
  // form on step 3 and opens it again begins at step 1.
  const [showForm, setShowForm] = useState(false);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Image aria-hidden source={images.socialLogo} resizeMode="contain" style={styles.logo} />
        {showForm && (
          <View style={styles.close}>
            <HeaderBtnClose handlePress={() => setShowForm(false)} />
          </View>
        )}
      </View>
      {showForm ? <RegisterForm /> : <RegisterContent setShowForm={setShowForm} />}
    </View>
  );
}

/**
 * The notice at the end stands outside the ScrollView, so it stays at the bottom while the text
 * above it scrolls.
 */
function RegisterContent({ setShowForm }: { setShowForm: (isShown: boolean) => void }) {
  const styles = useStyles();
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <TextSemiBold style={styles.slogan}>
          Dołącz do nas! Budujemy razem społeczność miłośników aktywności fizycznej i zdrowego trybu
          życia.
        </TextSemiBold>
        <Text style={styles.subtitle}>
          {
            'Publikuj treści, obserwuj znajomych,\n czerp inspirację, motywuj innych do działania\n i osiągania wyznaczonych celów.'
          }
        </Text>
        <Pulse endless pause={3000} style={styles.join}>
          <FormButton label="Dołącz teraz!" btnAction={() => setShowForm(true)} />
        </Pulse>
        <Text style={styles.note}>
          {'W kolejnym kroku określisz, jakie informacje \no tobie mogą być dostępne dla innych.'}
        </Text>
      </ScrollView>
      <View style={styles.moved}>
        <Text style={styles.movedText}>
          {'Uwaga! Sekcja Movara została przeniesiona\n do zakładki "Ćwiczenia".'}
        </Text>
      </View>
    </>
  );
}

/**
 * The close button is positioned absolutely, so the logo stays centred whether the button is there
 * or not, and the fixed header height keeps the content from jumping. With flexGrow the content is
 * centred when it is short and can still scroll when large fonts make it taller than the screen.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  header: { alignItems: 'center', justifyContent: 'center', height: 72 },
  logo: { width: 180, height: 48 },
  close: { position: 'absolute', top: 16, right: 4 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  slogan: { fontSize: 22, lineHeight: 30, textAlign: 'center', color: theme.colorPrimary },
  subtitle: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: theme.colorPrimary },
  join: { alignSelf: 'stretch' },
  note: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: theme.colorSecondary },
  moved: {
    margin: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.mode === 'light' ? '#f1f3f6' : theme.bgLightSecond,
  },
  movedText: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: theme.colorPrimary },
}));
