/*
 * Lays out one member as picture, name and a line with age and city, and leaves room at the end
 * for whatever the list wants to add. The added part stands beside the pressable area, not inside
 * it, so a button there has its own press.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { push } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { Avatar } from '../parts/Avatar';
import { describePerson } from '../parts/words';
import type { ProfileRow } from '../records';

type Props = {
  data: ProfileRow;
  avatarSize: number;
  /** Tells the signed-in member's own row from the others. */
  marksMe?: boolean;
  /** Stands at the end of the row. */
  children?: ReactNode;
};

/** A member in a list; a press opens the profile. */
export function PersonRow({ data, avatarSize, marksMe = false, children }: Props) {
  // A row without `public_key` is still drawn but can't be pressed, which is what makes the `!` in
  // `onPress` hold.
  const styles = useStyles();
  // An empty name falls through to the login as well, not just a missing one.
  const name = data.name || data.login || '';
  // Empty when neither age nor city is shown; the label for screen readers then drops it, so no
  // comma trails after the name.
  const info = describePerson(data);
  return (
    <View style={styles.row}>
      <PressableOpacity
        accessibilityLabel={[name, info].filter(Boolean).join(', ')}
        disabled={!data.public_key}
        onPress={() => push('SocialProfile', { id: data.public_key! })}
        style={styles.person}
      >
        <Avatar avatar={data.avatar} gender={data.gender} size={avatarSize} />
        <View style={styles.texts}>
          <TextSemiBold numberOfLines={1} style={styles.name}>
            {marksMe && data.me ? `(Ja) ${name}` : name}
          </TextSemiBold>
          <Text numberOfLines={1} style={styles.info}>
            {info}
          </Text>
        </View>
      </PressableOpacity>
      {children}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16, color: theme.colorPrimary },
  info: { fontSize: 13, color: theme.colorSecondary },
}));
