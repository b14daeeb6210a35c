import { HeaderBtnReload } from './HeaderBtnReload';
import { HeaderSpinner } from './HeaderSpinner';
import { useOnePressAtATime } from '../useOnePressAtATime';

type Props = {
  /** Starts a reload and returns its promise. */
  handlePress: () => unknown;
  /** The screen is loading for another reason. */
  isLoading?: boolean;
};

/** A reload button that turns into a spinner while loading is under way. */
export function HeaderBtnReloadAsync({ handlePress, isLoading = false }: Props) {
  const { press, pending } = useOnePressAtATime(handlePress);
  return pending || isLoading ? <HeaderSpinner /> : <HeaderBtnReload handlePress={press} />;
}
