/*
 * A header icon button for reloading, also used by `HeaderBtnReloadAsync`.
 */
import { HeaderIconBtn } from './HeaderIconBtn';

export function HeaderBtnReload({ handlePress }: { handlePress: () => unknown }) {
  return <HeaderIconBtn icon="reload" label="Odśwież" handlePress={handlePress} />;
}
