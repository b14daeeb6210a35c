/*
 * Shows a partner's referral link on a card, to be copied or passed on. The link is built from the
 * tracking name on each render, and what is shown, read aloud, copied and sent is that one string.
 * A copy ends in a toast; a failure of either action stays silent. The dashboard and the welcome
 * screen use the same card in two looks.
 */
import { View } from 'react-native';
import { showPpSuccess } from '@/components/alerts/themedToasts';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';
import { copyText } from '@/platform/copyText';
import { shareText } from '@/platform/shareText';

/**
 * Both the title of the shared text and the start of its message.
 */
const INVITATION = 'Kup plan z tego linka i zyskaj do 90 dni gratis!';

/** Read aloud or typed, an address needs no scheme. */
const referralLink = (tracking: string) =>
  `${settings.siteOrigin.replace(/^https?:\/\//, '')}/plany_treningowe?poleca=${encodeURIComponent(tracking)}`;

type Props = {
  /** The partner's name in the link. */
  tracking: string;
  /** As on the dashboard: dark, with a heading. */
  isOnDashboard?: boolean;
};

/** The partner's own link, to copy and to send. Who has no name for it yet has no link. */
export function WidgetShare({ tracking, isOnDashboard = false }: Props) {
  const styles = useStyles();
  if (!tracking) return null;
  // The path and the parameter have to match what `UsePromoLink` looks for: `/plany_treningowe`
  // opens the price list and `poleca` names the partner. A name such as "a&b" goes in as "a%26b",
  // or it would end at the "&".
  const link = referralLink(tracking);

  // The failure handler is the second argument of `then`, so it covers the copying alone and would
  // not hide an error from the toast.
  const handleCopy = () =>
    copyText(link).then(
      () =>
        showPpSuccess({
          title: 'Twój link polecający został skopiowany',
          componentProps: { type: 'copy' },
        }),
      () => undefined, // the link stands there to be read
    );
  // The button drops the promise with `void`, so a rejection has to be caught here or it would go
  // unhandled.
  const handleShare = () =>
    shareText({ title: INVITATION, message: `${INVITATION} ${link}` }).catch(() => undefined);

  return (
    <View style={[styles.card, isOnDashboard ? styles.dark : styles.light]}>
      {isOnDashboard && <TextSemiBold style={styles.header}>Twój link polecający</TextSemiBold>}
      <PressableOpacity
        accessibilityLabel={`Kopiuj link ${link}`}
        onPress={handleCopy}
        style={[styles.link, !isOnDashboard && styles.framed]}
      >
        <Text style={styles.linkText}>{link}</Text>
      </PressableOpacity>
      <PillButton
        label="Kopiuj"
        icon="copy-outline"
        iconSize={20}
        iconFirst
        color={isOnDashboard ? '#0a554d' : '#fff'}
        textColor={isOnDashboard ? '#fff' : '#000'}
        height={46}
        fontSize={16}
        onPress={() => void handleCopy()}
      />
      <PillButton
        label="Udostępnij i zarabiaj"
        icon="share-social"
        iconSize={20}
        iconFirst
        color="#ff5722"
        height={46}
        fontSize={16}
        onPress={() => void handleShare()}
      />
    </View>
  );
}

/**
 * The link's box is white in both looks: on the dark card it stands out by itself, on the white
 * one it needs `framed`.
 */
const useStyles = makeStyles(() => ({
  card: { gap: 8, padding: 16, borderRadius: 16 },
  dark: { backgroundColor: '#10675e' },
  light: {
    borderWidth: 1,
    borderColor: '#e0e4ea',
    backgroundColor: '#fff',
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.06)',
  },
  header: { fontSize: 16, textAlign: 'center', color: '#fff' },
  link: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    padding: 10,
    borderRadius: 10,
    backgroundColor: '#fff',
  },
  framed: { borderWidth: 1, borderColor: '#c9ced8' },
  linkText: { fontSize: 13, textAlign: 'center', color: '#000' },
}));
