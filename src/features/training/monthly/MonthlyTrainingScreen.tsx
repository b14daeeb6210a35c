import { navigate } from '@/core/navigation/navigate';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { AlwaysLight } from '@/core/theme/DisplayModeProvider';
import { CoursePage } from '@/features/movara/course/CoursePage';
import { getMonthlyTraining } from './getMonthlyTraining';

/** The film that everybody gets this month; it brings its own address. */
export default function MonthlyTrainingScreen() {
  useLoadedPart(({ training }) => training.monthlyTraining, getMonthlyTraining, showNothing);
  const course = useAppSelector(({ training }) => training.monthlyTraining.course) ?? {};
  const { id, cover_img, video } = course;
  return (
    <AlwaysLight>
      <CoursePage
        course={course}
        levelLabel={getLevelName(course.level)}
        onStart={(initialSeconds) =>
          navigate('FullPlayer', {
            source: video?.source,
            poster: cover_img,
            initialSeconds,
            eventName: 'movara',
            eventData: id,
          })
        }
      />
    </AlwaysLight>
  );
}

/** The page stays empty until somebody looks again. */
const showNothing = () => undefined;

/** This screen writes the middle level as one word. */
const getLevelName = (level = 1) =>
  level > 4 ? 'Zaawansowany' : level > 2 ? 'Średniozaawansowany' : 'Początkujący';
