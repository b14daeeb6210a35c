import { LoadingError } from '@/components/LoadingError';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDietPlan } from '../../actions/getDietPlan';

/** The plan could not be loaded, so nobody knows what the day holds. */
export function MissingPlan() {
  const dispatch = useAppDispatch();
  return <LoadingError handleAction={() => dispatch(getDietPlan()).catch(manageErrors)} />;
}
