/*
 * Dispatches the change of one category and shows the button as busy while the press is pending.
 */
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { updateCategory } from '@/features/notifications/updateCategory';
import { AlertButton } from './AlertButton';

type Props = { category: string; close: () => void };

/** Switches a category of notifications off, then closes the alert. */
export function MuteButton({ category, close }: Props) {
  const dispatch = useAppDispatch();
  // `close` runs only on success. A failure goes to `manageErrors` instead, and this button leaves
  // the alert open.
  const { press, pending } = useOnePressAtATime(() =>
    dispatch(updateCategory(category, false)).then(close, manageErrors),
  );
  return (
    <AlertButton
      kind="muted"
      label="Wyłącz"
      icon="notifications-off-outline"
      onPress={press}
      busy={pending}
    />
  );
}
