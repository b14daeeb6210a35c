import { HeaderIconBtn } from './HeaderIconBtn';
import { useOnePressAtATime } from '../useOnePressAtATime';

/** `handlePress` may return a promise that settles once the user has answered the question. */
export function HeaderBtnRemove({ handlePress }: { handlePress: () => unknown }) {
  const { press } = useOnePressAtATime(handlePress);
  return <HeaderIconBtn icon="trash-outline" label="Usuń" handlePress={press} />;
}
