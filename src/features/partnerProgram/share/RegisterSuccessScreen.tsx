/*
 * Congratulates a new partner and, when the account has a tracking name, shows the referral link
 * to copy or send. The texts and the link scroll, while the button that leads back stays in a
 * footer below them. The cross at the top and that button share one handler, so both leave the
 * same way. Nothing is registered or loaded here: the name is read from the store.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBtnClose } from '@/components/header/HeaderBtnClose';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ppService } from '@/features/account/selectors';
import { WidgetShare } from './WidgetShare';

/** Welcomes a new partner and hands over the link. */
export default function RegisterSuccessScreen() {
  const styles = useStyles();
  // Needed beside the styles because the arrow's icon takes its color as a prop.
  const theme = useTheme();
  // The insets keep the cross clear of the status bar and the button clear of the bottom edge.
  // They differ between phones, so they join the styles at render.
  const { top, bottom } = useSafeAreaInsets();
  const close = useCloseScreen();
  // `WidgetShare` draws nothing for an empty name by itself; the check in the markup is there for
  // the heading and the arrow, which would otherwise lead to an empty place.
  const { tracking } = useAppSelector(ppService);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.close}>
          <HeaderBtnClose handlePress={close} />
        </View>
        <Icon name="checkmark-done-circle" size={110} color="#14b3a4" />
        <TextSemiBold style={styles.title}>
          Gratulacje! Witamy w programie partnerskim Tervanta, który otwiera przed Tobą wiele nowych
          możliwości.
        </TextSemiBold>
        <Text style={styles.text}>
          Od teraz zyskujesz prowizję z każdego zamówienia złożonego za pomocą Twojego unikatowego
          linku polecającego!
        </Text>
        <Text style={styles.text}>
          Czas dotrzeć do jak największej liczby potencjalnych klientów!
        </Text>
        {tracking !== '' && (
          <View style={styles.share}>
            <TextSemiBold style={styles.call}>
              Zacznij już teraz i udostępnij link polecający!
            </TextSemiBold>
            <View style={styles.arrow}>
              <Icon name="chevron-down" size={28} color={theme.colorPrimary} />
            </View>
            <WidgetShare tracking={tracking} />
          </View>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <PillButton label="Powrót do ekranu głównego" icon="close" onPress={close} />
      </View>
    </View>
  );
}

/**
 * `content` leaves 25 at each side and the cross takes back 15 of it, which puts it 10 from the
 * edge. `share` has to stretch, since `content` centers its children and would let the link's card
 * shrink to the width of what it holds.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { alignItems: 'center', gap: 16, paddingBottom: 24, paddingHorizontal: 25 },
  close: { alignSelf: 'flex-end', marginRight: -15 },
  title: { fontSize: 20, lineHeight: 27, textAlign: 'center', color: theme.colorPrimary },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
  share: { alignSelf: 'stretch', marginTop: 8 },
  call: { fontSize: 17, lineHeight: 23, textAlign: 'center', color: theme.colorPrimary },
  arrow: { alignItems: 'center', marginVertical: 6 },
  footer: { alignItems: 'center', padding: 16 },
}));
