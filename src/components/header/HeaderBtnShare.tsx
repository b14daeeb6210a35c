/*
 * A header icon button for sharing, whose action the screen supplies.
 */
import { HeaderIconBtn } from './HeaderIconBtn';

export function HeaderBtnShare({ handlePress }: { handlePress: () => unknown }) {
  return <HeaderIconBtn icon="share-social-outline" label="Udostępnij" handlePress={handlePress} />;
}
