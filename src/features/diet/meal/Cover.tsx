import { View, type Animated } from 'react-native';
import { Picture } from '@/components/Picture';
import { ScrollLinked } from '@/components/scrollLinked/ScrollLinked';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMeal, PlanMode } from '../records';
import { partnerColor } from './partnerColor';

type Props = { img?: string; height: number; scrollY: Animated.Value };

/** The meal's picture, fixed behind the page. */
export function Cover({ img, height, scrollY }: Props) {
  const styles = useStyles();
  return (
    <ScrollLinked
      scrollY={scrollY}
      // When the page is pulled down, the picture grows to fill the gap below.
      scale={{ at: [-height / 2, 0], is: [2, 1] }}
      style={[styles.cover, { height }]}
    >
      <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
    </ScrollLinked>
  );
}

type TitleProps = {
  title?: string;
  mode: PlanMode;
  scrollY: Animated.Value;
  /** The scroll offset at which the picture has gone behind the header. */
  distanceY: number;
};

/** The meal's name, which sinks behind the section bar and fades as the page scrolls up. */
export function Title({ title, mode, scrollY, distanceY }: TitleProps) {
  const styles = useStyles();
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

/** When the meal is eaten, in the middle of the header: "07:30 Śniadanie". */
export function MealTime({ hours, label }: Partial<Pick<PlanMeal, 'hours' | 'label'>>) {
  const styles = useStyles();
  const text = [hours, label].filter(Boolean).join(' ');
  if (!text) return null;
  return (
    <Text numberOfLines={1} style={styles.pill}>
      {text}
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  cover: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { width: '100%', height: '100%' },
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
  pill: {
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 15,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: 'bold',
    color: '#000',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
}));
