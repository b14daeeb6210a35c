/*
 * Draws one motivator as a picture with a share button and a heart button laid over it. Whether it
 * is a favourite is read from the store by id, not from the record, and pressing the heart
 * dispatches the toggle. The heart's look follows `useShownSwitch`, while its spoken label follows
 * the store. Sharing has two ways in, the button and a long press on the picture.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { BusyPressable } from '@/components/BusyPressable';
import { Icon, type IconName } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useShownSwitch } from '@/components/useShownSwitch';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { shareText } from '@/platform/shareText';
import type { MotivationItem } from '../records';
import { checkFavorite } from '../selectors';
import { toggleFavorite } from '../toggleFavorite';

/** A motivator, to be kept and passed on. */
export const Motivation = memo(function Motivation({ data }: { data: MotivationItem }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { title = '', desc = '', url, image } = data;
  // Favourites are looked up and sent by a number, so the record's id is converted once here and
  // used for both: '7' becomes 7.
  const id = Number(data.id);
  const isFavorite = useAppSelector((state) => checkFavorite(state, id));
  const heart = useShownSwitch(isFavorite, () => dispatch(toggleFavorite(id)));

  // A rejected share is turned into `undefined`, so a long press, where nobody waits for the
  // promise, leaves no unhandled rejection.
  const share = () => shareText({ message: `${title} \n${desc}`, url }).catch(() => undefined);

  // The picture's height follows from its width: 600 by 800 gives a ratio of 0.75. If either size
  // is 0 the ratio is 1, a square, and nothing is divided by zero.
  return (
    <View style={styles.card}>
      <PressableOpacity
        accessibilityRole="image"
        accessibilityLabel={`${title} ${desc}`.trim()}
        onLongPress={share}
        pressedOpacity={1}
      >
        <Picture
          uri={image.url}
          style={[
            styles.picture,
            { aspectRatio: image.width && image.height ? image.width / image.height : 1 },
          ]}
        />
      </PressableOpacity>
      <View style={styles.buttons}>
        <CardButton icon="share" label="Udostępnij" action={share} />
        <CardButton
          icon={heart.shown ? 'heart' : 'heart-outline'}
          label={isFavorite ? 'Usuń z ulubionych' : 'Dodaj do ulubionych'}
          color={heart.shown ? '#e30e0e' : undefined}
          action={heart.press}
        />
      </View>
    </View>
  );
});

type CardButtonProps = {
  icon: IconName;
  label: string;
  color?: string;
  action: () => Promise<unknown>;
};

function CardButton({ icon, label, color = '#000', action }: CardButtonProps) {
  const styles = useStyles();
  return (
    <BusyPressable accessibilityLabel={label} action={action} spins={false} style={styles.button}>
      <Icon name={icon} size={20} color={color} />
    </BusyPressable>
  );
}

/**
 * The buttons are placed against the card, not the picture, so `right: 10` has to match the card's
 * padding for them to end flush with the picture.
 */
const useStyles = makeStyles(() => ({
  card: { padding: 10 },
  picture: { width: '100%', borderRadius: 8, backgroundColor: '#000' },
  buttons: { position: 'absolute', top: 50, right: 10, gap: 20 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 10,
    borderBottomRightRadius: 0,
    backgroundColor: '#fff',
    boxShadow: '0px 2px 6px #00000040',
  },
}));
