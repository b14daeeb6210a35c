/*
 * Lays out the recommended courses, one large, up to two half as wide below it, and a button that
 * leads to the full catalogue. All come from one list in the store, and a course's place in it
 * decides its size. The large card has its title on the picture, the small ones have it beneath.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import {
  CourseCard,
  CoursePicture,
  DurationLabel,
  LevelLabel,
  TitleOnPicture,
} from '../CoursePicture';
import type { VideoCourse } from '../records';
import { getRecommended } from '../selectors';

/** Up to three courses that the service recommends, and the way to all others. */
export function Recommended() {
  const styles = useStyles();
  // An empty list leaves `first` undefined and `others` empty, so only the button is seen. Of five
  // courses, `others` holds four and the row takes the first two of them.
  const [first, ...others] = useAppSelector(getRecommended);
  return (
    <View style={styles.grid}>
      {first && <CourseMain data={first} />}
      <View style={styles.row}>
        {others.slice(0, 2).map((course) => (
          <CourseHalf key={course.id} data={course} />
        ))}
      </View>
      <BtnMore />
    </View>
  );
}

/**
 * The frame pushes its children to the bottom, so the labels stand one above the other right over
 * the title bar. Without a style of its own the card takes the grid's full width.
 */
function CourseMain({ data }: { data: VideoCourse }) {
  const styles = useStyles();
  return (
    <CourseCard course={data}>
      <CoursePicture uri={data.video.thumbnail_full}>
        <View style={styles.column}>
          <DurationLabel duration={data.duration} />
          <LevelLabel level={data.level} />
        </View>
        <TitleOnPicture title={data.title}>
          <Icon name="play-circle" size={30} color="#fff" />
        </TitleOnPicture>
      </CoursePicture>
    </CourseCard>
  );
}

/**
 * Cards in the row share its width equally, so when there is only one, it takes the whole row.
 */
function CourseHalf({ data }: { data: VideoCourse }) {
  const styles = useStyles();
  // The empty `gap` view keeps the level at the right, also for a course without a length.
  return (
    <CourseCard course={data} style={styles.half}>
      <CoursePicture uri={data.video.thumbnail_half}>
        <View style={styles.labels}>
          <DurationLabel duration={data.duration} />
          <View style={styles.gap} />
          <LevelLabel level={data.level} />
        </View>
      </CoursePicture>
      <TextSemiBold allowFontScaling={false} numberOfLines={2} style={styles.title}>
        {data.title}
      </TextSemiBold>
    </CourseCard>
  );
}

function BtnMore() {
  const styles = useStyles();
  return (
    <PillButton
      label="Zobacz wszystkie"
      icon="chevron-forward"
      iconSize={18}
      height={48}
      fontSize={16}
      onPress={() => navigate('MovaraCourses')}
      style={styles.more}
    />
  );
}

/**
 * The row stretches its cards to the height of the taller one, so titles of one and two lines
 * still end on the same lower edge.
 */
const useStyles = makeStyles((theme) => ({
  grid: { gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 12 },
  column: { alignItems: 'flex-start', gap: 4, padding: 8 },
  labels: { flexDirection: 'row', gap: 3, padding: 4 },
  gap: { flexGrow: 1 },
  half: {
    flex: 1,
    borderRadius: 12,
    backgroundColor: theme.bgLight,
    boxShadow: theme.mode === 'light' ? '2px 2px 7px #b5bfc640' : undefined,
  },
  title: { padding: 8, fontSize: 15, lineHeight: 19, color: theme.colorPrimary },
  more: { gap: 6 },
}));
