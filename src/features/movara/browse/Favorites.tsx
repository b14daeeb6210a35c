/*
 * Shows the favourite courses from the store as a strip that scrolls sideways, or a hint when
 * there are none. The cards' width is worked out from the window, so it follows a rotation or
 * resize. Opening a course and the spoken text are left to `CourseCard`.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { CourseCard, CoursePicture, DurationLabel, TitleOnPicture } from '../CoursePicture';
import { getFavorites } from '../selectors';

/** The user's favourite courses side by side; `size` is a card's share of the window. */
export function Favorites({ size = 0.6 }: { size?: number }) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const courses = useAppSelector(getFavorites);

  // The hint replaces the whole section, heading included. The hooks stand above this return, so
  // they run in the same order with favourites and without.
  if (courses.length === 0) {
    return (
      <View style={styles.hint}>
        <Icon name="heart" size={28} color="#e00735" />
        <View style={styles.hintTexts}>
          <TextSemiBold style={styles.hintTitle}>
            Tu pojawią się Twoje ulubione treningi
          </TextSemiBold>
          <Text style={styles.hintText}>
            Uzyskaj łatwy i szybki dostęp do ulubionych treningów.
          </Text>
        </View>
      </View>
    );
  }
  // A single course fills the row. The 32 taken off below is the strip's padding of 16 on both
  // sides and has to change with it: a window 400 wide gives a card of 368 and nothing to scroll.
  // With more courses and a `size` of 0.6 each card is 240, which leaves part of the next one in
  // sight. The wide card also takes `thumbnail_full` instead of the half one.
  const isSingle = courses.length === 1;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Icon name="heart" size={20} color="#e00735" />
        <Heading>Twoje ulubione</Heading>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate={0.98}
        contentContainerStyle={styles.strip}
      >
        {courses.map((course) => (
          <CourseCard
            key={course.id}
            course={course}
            style={{ width: isSingle ? width - 32 : width * size }}
          >
            <CoursePicture
              uri={isSingle ? course.video.thumbnail_full : course.video.thumbnail_half}
            >
              <View style={styles.labels}>
                <DurationLabel duration={course.duration} />
              </View>
              <TitleOnPicture title={course.title} />
            </CoursePicture>
          </CourseCard>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `flatCard` is spread first, so the values written after it win where both set the same key.
 */
const useStyles = makeStyles((theme) => ({
  section: { gap: 8, paddingVertical: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  strip: { gap: 8, paddingHorizontal: 16 },
  labels: { alignItems: 'flex-start', padding: 6 },
  hint: {
    ...flatCard(theme),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginVertical: 8,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
  },
  hintTexts: { flex: 1, gap: 2 },
  hintTitle: { fontSize: 16, color: theme.colorPrimary },
  hintText: { fontSize: 14, lineHeight: 19, color: theme.colorSecondary },
}));
