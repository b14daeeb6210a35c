/*
 * Draws the meal's title in a block bound to the page's scroll position. `ScrollLinked` gets the
 * scroll value with two ranges, one for the opacity and one for the vertical shift, both counted
 * from `distanceY`. A partner's meal also gets a tag over the block's top edge.
 */
import { View, type Animated } from 'react-native';
import { ScrollLinked } from '@/components/scrollLinked/ScrollLinked';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMode } from '../../records';
import { partnerColor } from '../partnerColor';

type Props = {
  title?: string;
  mode: PlanMode;
  scrollY: Animated.Value;
  /** The scroll offset at which the picture has gone behind the header. */
  distanceY: number;
};

/** The meal's name, which sinks behind the section bar and fades as the page scrolls up. */
export function Title({ title, mode, scrollY, distanceY }: Props) {
  const styles = useStyles();
  // With a `distanceY` of 200 the block sinks from 210 to 250, by 60 in all, and fades from 220 to
  // 245, so it is gone before the movement ends.
  return (
    <ScrollLinked
      scrollY={scrollY}
      opacity={{ at: [distanceY + 20, distanceY + 45], is: [1, 0] }}
      translateY={{ at: [distanceY + 10, distanceY + 50], is: [0, 60] }}
      style={styles.block}
    >
      {mode === 'partner' && (
        <View style={styles.tag}>
          <TextSemiBold style={styles.tagText}>Posiłek partnera</TextSemiBold>
        </View>
      )}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </ScrollLinked>
  );
}

/**
 * The tag is placed absolutely, 15 above the block, so it takes no room and the title stands
 * equally high with or without it.
 */
const useStyles = makeStyles((theme) => ({
  block: { paddingTop: 20, paddingBottom: 8, paddingHorizontal: 16 },
  title: { fontSize: 19, lineHeight: 25, fontWeight: 'bold', color: theme.colorPrimary },
  tag: {
    position: 'absolute',
    top: -15,
    left: 16,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: partnerColor(theme.mode),
  },
  tagText: { fontSize: 13, lineHeight: 18, color: theme.bg },
}));
