/*
 * Draws one comment: its author, age and menu, then the text, then the heart and the reply button.
 * It changes nothing itself: liking, removing, editing and replying go up through `actions`, and
 * the result comes back as a new `data` record. Opening a profile or reporting goes straight to
 * navigation. Editing and replying pass a `Selected` record, which `CommentForm` takes as the sign
 * to begin.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TimeAgo } from '@/components/TimeAgo';
import { push } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Avatar } from '../parts/Avatar';
import { MenuButton } from '../parts/MenuButton';
import { usePendingOpening } from '../parts/usePendingOpening';
import { withoutGaps } from '../parts/words';
import { HEART } from '../posts/Post';
import type { CommentRecord } from '../records';

/** What the form is to do with a comment; a new record at each press. */
export type Selected = { action: 'edit' | 'reply'; comment: CommentRecord };

/** What a row can do; the same record as long as the screen is open, so that rows needn't be drawn anew. */
export type CommentActions = {
  /**
   * Needs a fresh record each time, even for the same comment: the form's effect compares by
   * identity and would not run for one it already has.
   */
  select: (selected: Selected) => void;
  /**
   * Gets the whole record, so the receiver knows how the heart stood when it was pressed.
   */
  like: (comment: CommentRecord) => unknown;
  /**
   * The promise must last until the removal is over, because the menu button shows its spinner for
   * that long.
   */
  remove: (key: string) => Promise<void>;
};

type Props = { data: CommentRecord; actions: CommentActions };

/**
 * `memo` compares `data` and `actions` by identity. A caller that builds `actions` anew at each
 * render makes every row draw again, and a comment changed in place would not be redrawn.
 */
export const Comment = memo(function Comment({ data, actions }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // A second tap on the author within the wait restarts it, so the profile is pushed once.
  const openLater = usePendingOpening();
  // `can.remove` decides more than removal: whoever has it sees "Usuń" in place of "Zgłoś" in the
  // menu and gets no reply button. A false `can.edit` leaves `false` in the items, which
  // `MenuButton` filters out.
  const { comment_public_key: key, comment_likes: likes, can } = data;
  // For display only. The menu passes on `data` with the text as it was written, so editing
  // doesn't lose the author's empty lines. If nothing is left after trimming, the body is left out
  // together with the note about the last edit.
  const text = withoutGaps(data.comment_text);
  const author = data.comment_poster;
  // Guests are shown with a tilde before this name, and their row opens no profile even if a key
  // is present.
  const name = author.name || author.login || '';
  const Name = author.is_guest ? Text : TextSemiBold; // on Android only the plain cut has italics

  // With 0 likes the count is left blank and the heart's label doesn't mention it; with 3 it reads
  // "Lubię to, polubienia: 3".
  return (
    <View role="article" aria-label={`Komentarz: ${name}`} style={styles.comment}>
      <View style={styles.header}>
        <PressableOpacity
          accessibilityLabel={`Profil: ${name}`}
          disabled={Boolean(author.is_guest) || !author.public_key}
          onPress={() => openLater(() => push('SocialProfile', { id: author.public_key! }))}
          style={styles.author}
        >
          <Avatar avatar={author.avatar} gender={author.gender} size={24} />
          <Name numberOfLines={1} style={[styles.name, Boolean(author.is_guest) && styles.guest]}>
            {author.is_guest ? `~${name}` : name}
          </Name>
        </PressableOpacity>
        <TimeAgo time={data.comment_date} style={styles.date} />
        <MenuButton
          label="Opcje komentarza"
          items={[
            can.edit && {
              label: 'Edytuj komentarz',
              icon: 'create',
              onPress: () => actions.select({ action: 'edit', comment: data }),
            },
            can.remove
              ? {
                  label: 'Usuń komentarz',
                  icon: 'close-circle',
                  removes: true,
                  question: 'Czy na pewno chcesz usunąć ten komentarz?',
                  answers: { yes: 'Tak, kasuje!' },
                  // The promise has to be returned: `removes` makes `MenuButton` wait for it, and
                  // without it the spinner would vanish at once.
                  onPress: () => actions.remove(key),
                }
              : {
                  label: 'Zgłoś komentarz',
                  icon: 'flag',
                  // The key goes along with the type 'comment', which tells the report screen what
                  // kind of thing the key belongs to.
                  onPress: () => push('SocialRaport', { id: key, type: 'comment' }),
                },
          ]}
        />
      </View>
      {text !== '' && (
        <View style={styles.body}>
          <Text style={styles.text}>{text}</Text>
          {data.comment_edited === 1 && (
            <TimeAgo
              lead="Ostatnio edytowany "
              time={data.comment_edited_date}
              style={styles.date}
            />
          )}
        </View>
      )}
      <View style={styles.actions}>
        <PressableOpacity
          accessibilityLabel={likes ? `Lubię to, polubienia: ${likes}` : 'Lubię to'}
          accessibilityState={{ selected: data.i_liked }}
          hitSlop={10}
          onPress={() => actions.like(data)}
          style={styles.action}
        >
          <Icon
            name={data.i_liked ? 'heart' : 'heart-outline'}
            size={18}
            color={data.i_liked ? HEART : theme.colorPrimary}
          />
          <Text style={styles.actionText}>{likes || ''}</Text>
        </PressableOpacity>
        {!can.remove && (
          <TextButton
            label="Odpowiedz"
            isThin
            icon="arrow-undo"
            iconSize={14}
            fontSize={14}
            color={theme.colorPrimary}
            hitSlop={10}
            onPress={() => actions.select({ action: 'reply', comment: data })}
            style={styles.action}
          />
        )}
      </View>
    </View>
  );
});

/**
 * The indent of 32 in `body` and `actions` is the avatar's 24 plus the header's gap of 8, so text
 * and heart line up under the author's name. A change to either number has to be made here too.
 */
const useStyles = makeStyles((theme) => ({
  comment: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLightSecond,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  name: { flexShrink: 1, fontSize: 15, color: theme.colorPrimary },
  guest: { fontStyle: 'italic', opacity: 0.6 },
  date: { fontSize: 12, fontStyle: 'italic', color: theme.colorSecondary },
  body: { gap: 4, paddingLeft: 32 },
  text: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  actions: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 4,
    paddingLeft: 32,
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28 },
  actionText: { fontSize: 14, color: theme.colorPrimary },
}));
