/*
 * Draws one catalogue activity as a pressable row with picture, title and a mark at the end. The
 * row keeps no state: the caller decides whether it is chosen and what a press does. A chosen row
 * gets a tick instead of the arrow, ignores presses and says so in its accessibility label.
 */
import { Image, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { ActivityCatalogueItem } from './catalogue';

type Props = {
  activity: ActivityCatalogueItem;
  onPress: () => void;
  /** The form already holds this activity, so the row can't be pressed. */
  isChosen?: boolean;
};

/** An activity of the catalogue in a list. */
export function ActivityRow({ activity, onPress, isChosen = false }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // Undefined when no image is registered under that name; an empty box of the same size then
  // keeps the titles in line.
  const picture = images[`activities_${activity.img}`];
  return (
    <PressableOpacity
      accessibilityLabel={isChosen ? `${activity.title}, wybrana` : activity.title}
      accessibilityState={{ disabled: isChosen }}
      disabled={isChosen}
      onPress={onPress}
      style={styles.row}
    >
      {picture ? (
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
      <Text numberOfLines={4} style={styles.title}>
        {activity.title}
      </Text>
      {isChosen ? (
        <Icon name="checkmark" size={22} color="#67cc0d" />
      ) : (
        <Icon name="chevron-forward" size={20} color={theme.colorSecondary} />
      )}
    </PressableOpacity>
  );
}

/**
 * The picture's 60 and twice 6 of padding make the 72 of `minHeight`. A title of four lines needs
 * 84, so such a row grows to fit.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 72,
    marginHorizontal: 16,
    paddingVertical: 6,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  picture: { width: 60, height: 60 },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
}));
