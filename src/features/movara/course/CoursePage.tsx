/*
 * Lays out the page of one course: a cover, a panel with its facts, chapters and joint warnings,
 * and a start button that floats over the scrolling content. The page fetches nothing and keeps no
 * state of its own beyond the scroll position; the course and the waiting flag come in as props.
 * Both ways of starting end in `onStart`: a chapter row passes its own second, the bottom button
 * passes 0. The smaller components below are used only by the page, and all of them take their
 * looks from the one `useStyles` at the end.
 */
import { ActivityIndicator, Animated, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { ScrollLinked } from '@/components/scrollLinked/ScrollLinked';
import { useScrollY } from '@/components/scrollLinked/useScrollY';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getFormattedDuration, getFormattedSeconds } from '../courseTexts';
import type { Chapter, JointLoads, VideoCourse } from '../records';

/**
 * The caller owns the course and the waiting state. `onStart` may return a promise, but nobody
 * here waits for it, so the caller has to handle its failures.
 */
type Props = {
  /** Fields may be missing while the course is on its way. */
  course: Partial<VideoCourse>;
  /**
   * Ready-made text, drawn as it comes; the page does no mapping from a numeric level.
   */
  levelLabel: string;
  /** Plays the film from this second. */
  onStart: (seconds: number) => unknown;
  /** The film is on its way. */
  isStarting?: boolean;
};

/** What one reads of a training before starting it. The cover scrolls away slower than the text. */
export function CoursePage({ course, levelLabel, onStart, isStarting = false }: Props) {
  // Every component here calls `useStyles` itself, so styles aren't handed down as props.
  const styles = useStyles();
  // The width comes from a hook, so turning the phone or resizing the window renders the page
  // again with a new `end`.
  const { width } = useWindowDimensions();
  // Both halves come from one call: `scrollProps` reports this scroll view's offset and `scrollY`
  // drives the cover with it. Offsets below zero occur where the platform lets the page be pulled
  // past its top; at -100 the cover has twice its size and is shifted by -100.
  const { scrollY, scrollProps } = useScrollY();
  // These defaults stand in for `undefined` only. A `null` would pass through and make
  // `timetable.map` or `warnings[field]` throw, so an absent field has to be left out of the
  // course rather than set to null. `cover_img` and `duration` have no default here;
  // `getFormattedDuration` turns a missing duration into an empty text.
  const {
    title = '',
    cover_img,
    duration,
    description = '',
    timetable = [],
    warnings = {},
  } = course;
  // From 0 to this offset the cover is shifted down by half of what was scrolled: after 100 points
  // the text has gone up 100 and the cover only 50.
  const end = COVER_RATIO * width;
  return (
    <View style={styles.screen}>
      <Animated.ScrollView {...scrollProps}>
        <ScrollLinked
          scrollY={scrollY}
          scale={{ at: [-100, 0], is: [2, 1] }}
          translateY={{ at: [-100, 0, end], is: [-100, 0, end / 2] }}
        >
          <Picture uri={cover_img} style={styles.cover} />
        </ScrollLinked>
        <View style={styles.panel}>
          <Header title={title} duration={getFormattedDuration(duration)} level={levelLabel} />
          <Text style={styles.description}>{description}</Text>
          <Timetable timetable={timetable} onStart={onStart} />
          <Restrictions warnings={warnings} />
        </View>
      </Animated.ScrollView>
      <BtnBottomStart handlePress={() => onStart(0)} loading={isStarting} />
    </View>
  );
}

/**
 * As an `aspectRatio` this is width over height, so a cover 356 points wide is 200 tall.
 * `CoursePage` stands above this line but reads the constant only when it renders, by which time
 * the module has been evaluated.
 */
const COVER_RATIO = 1.78;

/**
 * Shows texts that are already formatted. An empty duration leaves its timer icon standing with
 * nothing beside it, as while the course is still loading.
 */
function Header({ title, duration, level }: { title: string; duration: string; level: string }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.header}>
      <Heading size={24} style={styles.title}>
        {title}
      </Heading>
      <View style={styles.facts}>
        <Icon name="timer" size={20} color={theme.colorThird} />
        <Text style={styles.fact}>{duration}</Text>
        <Icon name="layers" size={20} color={theme.colorThird} />
        <Text style={styles.fact}>{level}</Text>
      </View>
    </View>
  );
}

/**
 * Taking the type of `onStart` from `Props` keeps the rows and the page in step when its signature
 * changes.
 */
type TimetableProps = { timetable: Chapter[]; onStart: Props['onStart'] };

/**
 * Each row hands its own `seconds` to `onStart`: a chapter at 330 reads "0:05:30" and starts the
 * film at 330. The same number is the React key, so two chapters of one course must not begin at
 * the same second. The dividing line is the top border of each row but the first, which leaves
 * none under the heading or after the last row. An empty timetable still shows the heading.
 */
function Timetable({ timetable, onStart }: TimetableProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View>
      <Heading style={styles.section}>Harmonogram treningu</Heading>
      {timetable.map(({ name, seconds }, index) => (
        <PressableOpacity
          key={seconds}
          accessibilityLabel={`${name}, rozpocznij od ${getFormattedSeconds(seconds)}`}
          onPress={() => onStart(seconds)}
          style={[styles.chapter, index > 0 && styles.ruled]}
        >
          <Text numberOfLines={1} style={styles.chapterName}>
            {name}
          </Text>
          <Text style={styles.chapterTime}>{getFormattedSeconds(seconds)}</Text>
          <Icon name="play-circle" size={26} color={theme.accent} />
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The order here is the order on screen, two to a row because each joint takes half the width. `as
 * const` keeps each `field` a literal, which lets the compiler check `warnings[field]` against
 * `JointLoads`. The line break in a label is for the eye; the spoken label replaces it with a
 * space.
 */
const JOINTS = [
  { picture: 'trainingRestrictionsKnees', label: 'Kolana', field: 'knees_level' },
  {
    picture: 'trainingRestrictionsEpisodeLumbar',
    label: 'Odcinek\nLędźwiowy',
    field: 'episode_lumbar_level',
  },
  { picture: 'trainingRestrictionsWrist', label: 'Nadgarstki', field: 'wrist_level' },
  { picture: 'trainingRestrictionsElbows', label: 'Łokcie', field: 'elbows_level' },
] as const;

/** How much the training loads four joints, in dots out of three. */
function Restrictions({ warnings }: { warnings: JointLoads }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View>
      <Heading style={styles.section}>W tym treningu uważaj na</Heading>
      <View style={styles.joints}>
        {JOINTS.map(({ picture, label, field }) => {
          // A missing or null load counts as 0 and anything above 3 is cut to 3, so the spoken "na
          // 3" holds for high values too. A load of 5 gives 3 and fills all the dots; a load of 2
          // fills dots 1 and 2 and leaves the third an outline.
          const load = Math.min(3, warnings[field] ?? 0);
          // `accessible` makes picture, name and dots a single element for a screen reader, which
          // then reads the sentence instead of the separate parts.
          return (
            <View
              key={field}
              accessible
              accessibilityLabel={`${label.replace('\n', ' ')}: obciążenie ${load} na 3`}
              style={styles.joint}
            >
              <View style={styles.badge}>
                <TintedImage image={picture} size={44} color={theme.colorPrimary} />
              </View>
              <Text style={styles.jointLabel}>{label}</Text>
              <View style={styles.dots}>
                {[1, 2, 3].map((dot) => (
                  <Icon
                    key={dot}
                    name={dot <= load ? 'ellipse' : 'ellipse-outline'}
                    size={12}
                    color={theme.colorPrimary}
                  />
                ))}
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * `loading` swaps the label for a spinner but doesn't block presses: `handlePress` still runs
 * during the wait, so the caller must cope with repeated calls.
 */
type StartProps = { handlePress: () => unknown; loading: boolean };

/** It pulses to be found; the place to press stands still. */
function BtnBottomStart({ handlePress, loading }: StartProps) {
  // The pulse wraps only the inner pill, while position and press handling belong to the outer
  // element. The safe area is added to the margin, so an inset of 34 puts the button 50 points
  // above the edge.
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  return (
    <PressableOpacity
      accessibilityLabel="Rozpocznij trening"
      accessibilityState={{ busy: loading }}
      onPress={handlePress}
      style={[styles.startPlace, { bottom: insets.bottom + 16 }]}
    >
      <Pulse endless size={1.04} growMs={700} style={styles.start}>
        {loading ? (
          <ActivityIndicator color="#fff" />
        ) : (
          <>
            <TextSemiBold style={styles.startLabel}>Rozpocznij trening</TextSemiBold>
            <Icon name="play-circle" size={26} color="#fff" />
          </>
        )}
      </Pulse>
    </PressableOpacity>
  );
}

/**
 * Some numbers depend on each other. The panel's margin of -8 matches its corner radius of 8, so
 * the cover shows behind the rounded corners. `minWidth` and `height` of `start` keep the button's
 * size when the spinner replaces the label. The badge is round because its radius is half of its
 * 72 points.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  cover: { width: '100%', aspectRatio: COVER_RATIO, backgroundColor: theme.skeletonBg },
  panel: {
    gap: 20,
    marginTop: -8,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 100, // the start button lies over the end of the page
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: theme.bg,
  },
  header: { gap: 8 },
  title: { lineHeight: 30 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  fact: { marginRight: 12, fontSize: 15, color: theme.colorSecondary },
  description: { fontSize: 16, lineHeight: 24, color: theme.colorPrimary },
  section: { marginBottom: 8 },
  chapter: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  chapterName: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  chapterTime: { fontSize: 14, fontVariant: ['tabular-nums'], color: theme.colorSecondary },
  joints: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  joint: { alignItems: 'center', gap: 6, width: '50%' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 36,
    backgroundColor: theme.bgLight,
  },
  jointLabel: { fontSize: 15, lineHeight: 19, textAlign: 'center', color: theme.colorPrimary },
  dots: { flexDirection: 'row', gap: 4 },
  startPlace: { position: 'absolute', right: 16 },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 210,
    height: 52,
    paddingHorizontal: 22,
    borderRadius: 26,
    backgroundColor: theme.actionPrimary,
    boxShadow: '0px 3px 10px #00000040',
  },
  startLabel: { fontSize: 17, color: '#fff' },
}));
