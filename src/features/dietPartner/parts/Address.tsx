/*
 * Shows an icon and an e-mail address side by side, centred in a row of fixed height.
 */
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = { icon: IconName; iconColor?: string; email: string };

/** The other person's e-mail address on one line of a card. */
export function Address({ icon, iconColor, email }: Props) {
  // The address is limited to one line and may shrink, so a long one is shortened while the icon
  // stays whole. A missing iconColor falls back to the primary colour.
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <Icon name={icon} size={24} color={iconColor ?? theme.colorPrimary} />
      <Text numberOfLines={1} style={styles.email}>
        {email}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 44,
    paddingHorizontal: 16,
  },
  email: { flexShrink: 1, fontSize: 18, color: theme.colorPrimary },
}));
