/*
 * Draws one pressable card that advertises the stationary centre and opens DashboardLocalStudios.
 * Its tags are plain text from a constant list, with no press handlers of their own. Whether the
 * card appears is decided by MoreHomeScreen, not here.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

/**
 * The text doubles as the React key, so no two tags may be the same. They are not in the card's
 * accessibility label, which joins only the title and the call to book.
 */
const tags = ['Dietetyka', 'Trening personalny', 'Fizjoterapia', 'Boks'];

export function LocalStudiosWidget() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel="Stacjonarne centrum Tervanta, umów wizytę"
      onPress={() => navigate('DashboardLocalStudios')}
      style={styles.card}
    >
      <View style={styles.header}>
        <Icon name="fitness-outline" size={28} color={theme.colorPrimary} />
        <TextSemiBold numberOfLines={2} style={styles.title}>
          Stacjonarne centrum Tervanta
        </TextSemiBold>
        <Icon name="chevron-forward" size={20} color={theme.colorPrimary} />
      </View>
      <View style={styles.tags}>
        {tags.map((tag) => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
      <Text style={styles.call}>Umów wizytę</Text>
    </PressableOpacity>
  );
}

/**
 * title takes the free width with flex: 1, which pushes the chevron to the right edge. On iOS a
 * Text clips its background to borderRadius only with overflow: 'hidden', hence that entry in tag.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), gap: 10, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: 17, color: theme.colorPrimary },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 13,
    color: theme.colorPrimary,
    backgroundColor: theme.mode === 'light' ? '#edf1f5' : theme.bgLightSecond,
  },
  call: { alignSelf: 'flex-end', fontSize: 14, color: theme.colorSecondary },
}));
