/*
 * A header icon button with a larger cross and side padding, for closing a screen.
 */
import { HeaderIconBtn } from './HeaderIconBtn';

export function HeaderBtnClose({ handlePress }: { handlePress: () => unknown }) {
  return (
    <HeaderIconBtn
      icon="close"
      label="Zamknij"
      size={30}
      handlePress={handlePress}
      style={{ paddingHorizontal: 10 }}
    />
  );
}
