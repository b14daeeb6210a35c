import { HeaderIconBtn } from './HeaderIconBtn';
import { HeaderSpinner } from './HeaderSpinner';
import { useOnePressAtATime } from '../useOnePressAtATime';

/** `handlePress` may return a promise that settles once the user said no or the removal has ended. */
export function HeaderBtnRemove({ handlePress }: { handlePress: () => unknown }) {
  const { press, pending } = useOnePressAtATime(handlePress);
  if (pending) return <HeaderSpinner />;
  return <HeaderIconBtn icon="trash-outline" label="Usuń" handlePress={press} />;
}
