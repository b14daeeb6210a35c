/*
 * Draws a round picture when the avatar holds a full https address, and otherwise a person icon on
 * a ground of the same size.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = { avatar?: string; size: number };

/** Somebody of the staff, in a circle; the service also sends names of files that lead nowhere. */
export function StaffPicture({ avatar, size }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // A size of 40 gives a radius of 20, which makes the square a circle; the icon is also half the
  // size, 20.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (avatar?.includes('https://')) return <Picture uri={avatar} style={[styles.ground, circle]} />;
  return (
    <View style={[styles.ground, circle]}>
      <Icon name="person" size={size / 2} color={theme.inputPlaceholder} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.borderColorLightSecond,
  },
}));
