/*
 * Draws the row of faces and the sentence that tell who likes a post; a press on it is left to the
 * caller. The sentence is made once, by a function without state, and serves both as visible text
 * and as the label for screen readers.
 */
import { View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { Avatar, OwnAvatar } from '../parts/Avatar';
import { getLikesLabel } from '../parts/words';
import type { LikeInfoRow } from '../records';

type Props = { likes: number; likers: readonly LikeInfoRow[]; onPress: () => void };

/** Who likes a post, in faces and words. */
export function LikeInfo({ likes, likers, onPress }: Props) {
  const styles = useStyles();
  // Stands after the hook, which must run in every render, also when there is nothing to draw.
  if (likes === 0) return null;
  const sentence = describeLikes(likes, likers);
  return (
    <PressableOpacity accessibilityLabel={sentence} onPress={onPress} style={styles.row}>
      <View style={styles.faces}>
        {likers.map(({ avatar, login, me }, index) => (
          <View key={login ?? index} style={[styles.face, index > 0 && styles.overlapping]}>
            {me ? <OwnAvatar size={24} /> : <Avatar avatar={avatar} size={24} />}
          </View>
        ))}
      </View>
      <Text numberOfLines={2} style={styles.text}>
        {sentence}
      </Text>
    </PressableOpacity>
  );
}

/** "ja i 2 osoby lubią to" */
export function describeLikes(likes: number, [first]: readonly LikeInfoRow[]): string {
  // There may be likes without a known liker; then the number stands alone.
  if (!first) return `${likes} ${getLikesLabel(likes)}`;
  const name = first.name || first.login || '';
  // Must come before the general case, which would otherwise speak of 0 others.
  if (likes === 1) return first.me ? 'Lubię to!' : `${name} lubi to`;
  // The named person is taken off the count, and the wording is chosen for the rest: 6 likes with
  // Ola first give "Ola i 5" and the label for 5.
  return `${first.me ? 'ja' : name} i ${likes - 1} ${getLikesLabel(likes - 1)}`;
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    marginTop: 8,
    paddingHorizontal: 16,
  },
  faces: { flexDirection: 'row' },
  face: { borderWidth: 2, borderColor: theme.bgLight, borderRadius: 14 },
  overlapping: { marginLeft: -10 },
  text: { flex: 1, fontSize: 14, color: theme.colorPrimary },
}));
