/*
 * Draws the follow switch at the end of a person's row. It keeps no state of its own: a press goes
 * to `toggleFollow`, the answer is told through `follows`, and the list that listens passes a new
 * `isFollowing` back down.
 */
import { BusyPressable } from '@/components/BusyPressable';
import { Icon } from '@/components/Icon';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { toggleFollow } from './follow';

type Props = { profileKey: string; isFollowing: boolean };

/** Follows a member from a row of people, whose list hears of it by `follows`. */
export function FollowButton({ profileKey, isFollowing }: Props) {
  const styles = useStyles();
  // Text, icon and spinner share this colour. It is laid over `styles.label` below, whose own
  // colour would otherwise stay when following.
  const { color } = isFollowing ? styles.following : styles.label;
  const label = isFollowing ? 'Obserwujesz' : 'Obserwuj';
  return (
    <BusyPressable
      accessibilityLabel={label}
      action={() => toggleFollow(profileKey, isFollowing)}
      spinnerColor={color}
      style={styles.button}
    >
      <TextSemiBold style={[styles.label, { color }]}>{label}</TextSemiBold>
      <Icon name={isFollowing ? 'notifications-off' : 'notifications'} size={16} color={color} />
    </BusyPressable>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 5,
    minWidth: 100,
    minHeight: 44,
  },
  label: { fontSize: 14, color: theme.mode === 'light' ? '#3a7d00' : '#67cc0d' },
  following: { color: theme.colorPrimary },
}));
