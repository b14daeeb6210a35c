/*
 * Draws the partner program's tile, with a call to start or the balance in its badge, and the
 * partner's link beneath it. The account's state in the store decides what the badge says and
 * whether there is a tile at all; a press on it opens the `Pp` route. The link's card gets the
 * tracking name and decides for itself whether to appear.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { ppService } from '@/features/account/selectors';
import { formatCurrency, readPrice } from '@/core/numbers/prices';
import { WidgetShare } from './WidgetShare';

/** How much the phone's letters may grow beside each other. */
const LARGEST = 1.1;
/** So much room "partnerski" needs then. */
const LONGEST_WORD = 86;

/** The way to the partner program from the first screen; an account without a balance has none. */
export function PpWidget() {
  // Both hooks stand before the early return, as React needs the same hooks on every render.
  const styles = useStyles();
  const { active, balance, tracking } = useAppSelector(ppService);
  if (balance === null) return null;
  // A balance that gives no number counts as 0 for the choices below, while the badge formats the
  // balance as it was sent.
  const amount = readPrice(balance) ?? 0;
  // `Number` lets the flag be a number or a text. Inactive with 0 gives the call to start;
  // inactive with 12 still shows the 12, so that earned money stays in sight; active with 0 shows
  // the 0. This and `showsBalance` are never both true.
  const isNew = Number(active) === 0 && amount === 0;
  const showsBalance = Number(active) === 1 || amount > 0;
  return (
    <View style={styles.column}>
      <PressableOpacity onPress={() => navigate('Pp')} pressedOpacity={0.9} style={styles.tile}>
        <TintedImage image="navPp" size={36} color="#fff" />
        <View style={styles.middle}>
          <View style={styles.texts}>
            <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.title}>
              Program partnerski
            </TextSemiBold>
            <Text style={styles.subtitle}>Polecaj i zarabiaj!</Text>
          </View>
          <View style={styles.badge}>
            {isNew && (
              <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.start}>
                Zacznij teraz
              </TextSemiBold>
            )}
            {showsBalance && (
              <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.balance}>
                {formatCurrency(balance)} <Text style={styles.currency}>zł</Text>
              </TextSemiBold>
            )}
          </View>
        </View>
        <Icon name="chevron-forward" size={20} color="#fff" />
      </PressableOpacity>
      <WidgetShare tracking={tracking} isOnDashboard />
    </View>
  );
}

/**
 * The row in `middle` wraps when 86 for the texts, the gap of 10 and the badge's width don't fit
 * together; otherwise the texts grow into the room left over. The cap on the title's letters
 * belongs to that 86: raise one and the other has to be measured again.
 */
const useStyles = makeStyles(() => ({
  column: { gap: 8 },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 84,
    padding: 14,
    borderRadius: 16,
    backgroundColor: '#14b3a4',
  },
  // On a small phone the badge goes below the texts.
  middle: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: LONGEST_WORD },
  title: { fontSize: 17, lineHeight: 22, color: '#fff' },
  subtitle: { fontSize: 15, color: '#fff' },
  badge: {
    justifyContent: 'center',
    minHeight: 34,
    paddingHorizontal: 10,
    borderRadius: 17,
    backgroundColor: '#0a554d',
  },
  start: { fontSize: 14, color: '#fff' },
  balance: { fontSize: 17, color: '#fff' },
  currency: { fontSize: 13, color: '#fff' },
}));
