/*
 * Draws the header's arrow to the previous step and leaves the action to its caller.
 */
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';

export function HeaderBtnBack({ handlePress }: { handlePress: () => unknown }) {
  return (
    <HeaderIconBtn icon="arrow-back" label="Poprzedni krok" size={32} handlePress={handlePress} />
  );
}
