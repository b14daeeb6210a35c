/*
 * A card that offers to recommend the app: a press hands a ready title and message to the
 * platform's sharing. The card keeps no state and shows nothing of how the sharing went.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { attempt } from '@/core/attempt';
import { settings } from '@/core/settings';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { shareText } from '@/platform/shareText';

/**
 * Built once, when the module loads, since nothing in it depends on the user or the theme.
 */
const invitation = {
  title: 'Tervanta',
  message: `Hej, sprawdź aplikację Tervanta! ${settings.siteOrigin}/aplikacja`,
};

export function AppShare() {
  const styles = useStyles();
  const theme = useTheme();
  // `attempt` gets a function, so the sharing starts inside it and not before. `void` drops the
  // result.
  return (
    <PressableOpacity
      accessibilityLabel="Poleć aplikację znajomym!"
      onPress={() => void attempt(() => shareText(invitation))}
      style={styles.card}
    >
      <Icon name="share-outline" size={28} color={theme.colorPrimary} />
      <View style={{ flex: 1 }}>
        <TextSemiBold style={styles.label}>Poleć aplikację znajomym!</TextSemiBold>
        <Text style={styles.line}>W zdrowym ciele zdrowy duch!</Text>
      </View>
    </PressableOpacity>
  );
}

/**
 * The shared card comes first in the spread, so the values after it win. A minimum height, not a
 * fixed one, lets the card grow with larger text.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    ...flatCard(theme),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 70,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  label: { fontSize: 16, color: theme.colorPrimary },
  line: { fontSize: 14, color: theme.colorSecondary },
}));
