import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDayMeals } from '../actions/getDayMeals';

/** Fills a screen that has no meals of the day yet: they are on their way, or got lost on it. */
export function AwaitedDayMeals({ isLoading }: { isLoading: boolean }) {
  const dispatch = useAppDispatch();
  if (isLoading) return <Loading />;
  return <LoadingError handleAction={() => dispatch(getDayMeals()).catch(manageErrors)} />;
}
