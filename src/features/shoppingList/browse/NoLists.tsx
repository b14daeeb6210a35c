/*
 * Draws the hint shown in place of rows when there are no shopping lists; it takes no props and
 * reads its colours from the theme itself, so a list can use it directly as its empty component.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

export function NoLists() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.place}>
      <Text style={styles.text}>{'Tu pojawią się Twoje listy\nzakupowe!'}</Text>
      <Icon name="trending-down-outline" size={80} color={theme.colorPrimary} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  place: { alignItems: 'center', gap: 20, paddingTop: 90 },
  text: { fontSize: 24, lineHeight: 32, textAlign: 'center', color: theme.colorPrimary },
}));
