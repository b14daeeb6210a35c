/*
 * Lays badges out as a grid of round pictures and opens a card about the one pressed. The grid
 * holds which badge is selected and whether the card is open; the modal gets both along with the
 * full list, and paging in it writes back to the same index. A grid cut short by `shown` therefore
 * still leads to the badges it doesn't draw.
 */
import { memo, useState } from 'react';
import { View, type DimensionValue } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import type { ImageKey } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { BadgeModal } from './BadgeModal';
import type { BadgeEntry } from './badges';

type Props = {
  badges: readonly BadgeEntry[];
  /**
   * Sets the width of a tile in percent: 4 gives 25%, 3 gives a third of the row.
   */
  perRow?: number;
  /** How many tiles are drawn; the other badges are reached by paging from one of these. */
  shown?: number;
};

/** Badges side by side. A press on one tells of it, and from there one pages through them all. */
export function BadgeTiles({ badges, perRow = 4, shown }: Props) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  // Kept apart from `isOpen` and not reset on closing, so the card still has its badge while it
  // fades out.
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.tiles}>
      {badges.slice(0, shown).map((badge, position) => (
        <Badge
          key={badge.type}
          data={badge}
          width={`${100 / perRow}%`}
          onPress={() => {
            // The slice starts at 0, so a tile's position is also its index in the full list. A
            // slice from elsewhere would need an offset here.
            setIndex(position);
            setOpen(true);
          }}
        />
      ))}
      <BadgeModal
        show={isOpen}
        badges={badges}
        index={index}
        onPage={setIndex}
        handleClose={() => setOpen(false)}
      />
    </View>
  );
}

type BadgeProps = { data: BadgeEntry; width: DimensionValue; onPress: () => void };

const Badge = memo(function Badge({ data, width, onPress }: BadgeProps) {
  const styles = useStyles();
  const { type, title, received_at } = data;
  // A badge not yet granted uses a picture of its own: `badge_walk` becomes `locked_badge_walk`.
  // The cast skips the compiler's check, so a new badge needs both pictures under these keys.
  const picture = (received_at ? type : `locked_${type}`) as ImageKey;
  return (
    <View style={{ width }}>
      <PressableOpacity
        accessibilityLabel={`${title.trim()}, ${received_at ? 'zdobyte' : 'jeszcze nie zdobyte'}`}
        pressedOpacity={0.7}
        onPress={onPress}
        style={styles.tile}
      >
        <Picture placeholder={picture} style={styles.picture} />
        {!received_at && (
          <View style={styles.lock}>
            <Icon name="lock-closed" size={16} color="#b2c9db" />
          </View>
        )}
      </PressableOpacity>
    </View>
  );
});

/**
 * The radius of 1000 is far above half of any tile's width, so the picture is a circle whatever
 * `perRow` is. The lock's offsets of -5 reach into the tile's margin of 5.
 */
const useStyles = makeStyles(() => ({
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { margin: 5 },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 1000 },
  lock: {
    position: 'absolute',
    right: -5,
    bottom: -5,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: '#fff',
  },
}));
