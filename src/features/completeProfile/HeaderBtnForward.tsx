/*
 * Draws the header's arrow to the next step and leaves the action to its caller.
 */
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';

export function HeaderBtnForward({ handlePress }: { handlePress: () => unknown }) {
  return (
    <HeaderIconBtn icon="arrow-forward" label="Następny krok" size={32} handlePress={handlePress} />
  );
}
