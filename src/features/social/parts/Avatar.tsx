/*
 * Draws round member pictures: one for the person whose data is passed in, one for the signed-in
 * member, read from the auth state. Both hand `Picture` an address together with a placeholder
 * chosen from the gender, and both share one circle style.
 */
import { Picture } from '@/components/Picture';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';

/** The picture of somebody who shows none. */
export const getDefaultAvatar = (gender: string = 'male') =>
  gender === 'male' ? 'avatarDefaultMale' : 'avatarDefaultFemale';

type Props = { avatar?: string | null; gender?: string | null; size: number };

/** A person's picture; who hides even the gender gets an empty circle. */
export function Avatar({ avatar, gender, size }: Props) {
  const styles = useStyles();
  return (
    <Picture
      uri={avatar}
      placeholder={gender ? getDefaultAvatar(gender) : undefined}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
    />
  );
}

/** The signed-in member's. */
export function OwnAvatar({ size }: { size: number }) {
  // The radius is half the size, so a size of 64 gets 32 and the square becomes a circle.
  const styles = useStyles();
  const avatar = useAppSelector(({ auth }) => auth.userAvatar);
  // There is no empty circle here: an undefined gender takes the default 'male', and a string
  // other than 'male' gives the female picture.
  const gender = useAppSelector(({ auth }) => auth.userGender);
  return (
    <Picture
      uri={avatar}
      placeholder={getDefaultAvatar(gender)}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
    />
  );
}

const useStyles = makeStyles((theme) => ({ circle: { backgroundColor: theme.skeletonBg } }));
