/*
 * Supplies the pieces that course cards are built from: a pressable that opens the course, a frame
 * with the picture, and the labels and title that go over it. Callers nest them as their layout
 * needs. `CourseCard` speaks for the whole card from the course's own data, so the spoken text
 * doesn't depend on which pieces are nested in it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { getFormattedDuration, getLevelName } from './courseTexts';
import type { VideoCourse } from './records';

type CardProps = {
  course: VideoCourse;
  isFavorite?: boolean;
  style?: object;
  children: ReactNode;
};

/** A course to press, whatever the card looks like. */
export function CourseCard({ course, isFavorite = false, style, children }: CardProps) {
  const { id, title, duration, level } = course;
  // Empty parts and the `false` of an unmarked course are filtered out before joining, so no stray
  // commas are read.
  const spoken = [
    title,
    getFormattedDuration(duration),
    getLevelName(level).levelLabel,
    isFavorite && 'Ulubiony',
  ];
  return (
    <PressableOpacity
      accessibilityLabel={spoken.filter(Boolean).join(', ')}
      pressedOpacity={0.7}
      onPress={() => navigate('MovaraCourse', { id })}
      style={style}
    >
      {children}
    </PressableOpacity>
  );
}

type PictureProps = { uri?: string; children?: ReactNode };

/** A course's picture, with labels and a title over it. */
export function CoursePicture({ uri, children }: PictureProps) {
  // The picture is taken out of the layout and fills the frame. The children come after it, so
  // they are drawn over it, and the frame pushes them to its bottom edge. The height follows from
  // the width: 320 wide is about 180 high.
  const styles = useStyles();
  return (
    <View style={styles.frame}>
      <Picture uri={uri} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

/** The title as it stands on a picture, on a ground that keeps it readable on any. */
export function TitleOnPicture({ title, children }: { title: string; children?: ReactNode }) {
  // The title takes the width that is left and is cut to one line, so children such as an icon
  // keep their place at the right.
  const styles = useStyles();
  return (
    <View style={styles.titleBar}>
      <Text allowFontScaling={false} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/** Nothing for a course without a length. */
export function DurationLabel({ duration }: { duration?: string }) {
  const styles = useStyles();
  // This has to stay below `useStyles`, because React needs the same hooks to run in each render,
  // with a length or without.
  if (!duration) return null;
  return (
    <Text allowFontScaling={false} style={[styles.label, styles.duration]}>
      {getFormattedDuration(duration)}
    </Text>
  );
}

export function LevelLabel({ level }: { level?: number }) {
  const styles = useStyles();
  const { levelLabel, levelColor } = getLevelName(level);
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, { backgroundColor: levelColor }]}
    >
      {levelLabel}
    </Text>
  );
}

/**
 * In a narrow row the level gives way and is cut, while the length has `flexShrink: 0` and stays
 * whole. A label is 19 high, 15 for the line and 2 on each side, so a radius of 9 makes its ends
 * nearly round.
 */
const useStyles = makeStyles((theme) => ({
  frame: {
    aspectRatio: 1.78,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: theme.skeletonBg,
  },
  titleBar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 12,
    backgroundColor: '#00000099',
  },
  title: {
    flex: 1,
    fontSize: 17,
    fontWeight: 'bold',
    color: '#fff',
    textShadowColor: '#000',
    textShadowRadius: 2,
  },
  label: {
    flexShrink: 1,
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: 5,
    borderRadius: 9,
    fontSize: 11, // the longest level fits beside a length
    lineHeight: 15,
    fontWeight: '600',
    color: '#000',
  },
  duration: { flexShrink: 0, color: '#fff', backgroundColor: '#000000a6' },
}));
