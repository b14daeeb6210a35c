/*
 * Joins the store, the title bar and the player to the course page. The route's id selects the
 * course, and each press on the page goes through `start`, which asks for the film's address and
 * then navigates to the player with it. A counter kept in a ref tells an answer whether a later
 * press has replaced it.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { articleHeaderOptions } from '@/components/header/headerPresets';
import { movaraPlayerShown } from '@/core/analytics';
import { attempt } from '@/core/attempt';
import { manageErrors } from '@/core/errors/manageErrors';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { toggleFavorite } from '../actions';
import { getLevelName } from '../courseTexts';
import { getPlayerSourceAPI } from '../requests';
import { checkFavorite, getCourse } from '../selectors';
import { CoursePage } from './CoursePage';

/** One course of the catalogue; its film is asked for at each start. */
export default function CourseScreen() {
  // Only the id travels in the route; title, cover and level are read from the store, so they
  // change here when the store does.
  const { id } = useRouteParams('MovaraCourse');
  const course = useAppSelector((state) => getCourse(state, id));
  const { start, isStarting } = useStart(id, course.cover_img);
  useCourseHeader(id, course.title);
  return (
    <CoursePage
      course={course}
      levelLabel={getLevelName(course.level).levelLabel}
      onStart={start}
      isStarting={isStarting}
    />
  );
}

/** Only the newest press opens the player, and only while the course is in front. */
function useStart(id: RecordId, poster?: string) {
  const navigation = useNavigation();
  // A ref rather than state: an earlier `start` still waiting must see the current number, not the
  // one from its own render.
  const latestPress = useRef(0);
  const [isStarting, setIsStarting] = useState(false);

  const start = async (initialSeconds: number) => {
    latestPress.current += 1;
    const press = latestPress.current;
    // Evaluated after the wait, not before it. It guards the error message too, so a failure that
    // no longer matters isn't shown.
    const isOvertaken = () => press !== latestPress.current || !navigation.isFocused();
    setIsStarting(true);
    try {
      const { source_uri: source } = await getPlayerSourceAPI(id);
      if (!isOvertaken()) {
        // Not awaited, so slow statistics can't hold up the player.
        void attempt(movaraPlayerShown);
        const event = { eventName: 'movara', eventData: id } as const;
        navigate('FullPlayer', { source, poster, initialSeconds, ...event });
      }
    } catch (failure) {
      if (!isOvertaken()) manageErrors(failure);
    }
    // Press 1 answered while press 2 still waits must leave the spinner on. Focus isn't asked
    // about here, or leaving the screen would keep it spinning.
    if (press === latestPress.current) setIsStarting(false);
  };
  return { start, isStarting };
}

/** The title bar with the course's name and the heart. */
function useCourseHeader(id: RecordId, title = '') {
  const dispatch = useAppDispatch();
  const isFavorite = useAppSelector((state) => checkFavorite(state, id));
  useHeader(
    articleHeaderOptions({
      title,
      isFavorite,
      handleToggleFavorite: () => dispatch(toggleFavorite(Number(id))),
    }),
  );
}
