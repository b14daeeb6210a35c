/*
 * Shows the picture of one tab in its plain or active form, chosen by name from the app's images
 * and tinted from the theme.
 */
import { Image, View } from 'react-native';
import { images, type ImageKey } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { picture: string; focused: boolean; hasDot: boolean };

/** A main tab's picture, with a red dot beside it while something new waits. */
export function TabIcon({ picture, focused, hasDot }: Props) {
  const styles = useStyles();
  // "Diet" gives "mainTabsDiet", or "mainTabsDietActive" in focus. The cast keeps the compiler
  // from checking this, so a new picture needs both entries in `images`.
  const key = `mainTabs${picture}${focused ? 'Active' : ''}` as ImageKey;
  return (
    <View>
      <Image source={images[key]} style={[styles.icon, focused && styles.iconFocused]} />
      {hasDot && <View style={styles.dot} testID="tab-dot" />}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  icon: { width: 24, height: 24, tintColor: theme.tabBarItem },
  iconFocused: { tintColor: theme.tabBarItemActive },
  dot: {
    position: 'absolute',
    top: 0,
    left: 24,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: '#fff',
    backgroundColor: '#e00735',
  },
}));
