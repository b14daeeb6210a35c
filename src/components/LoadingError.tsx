/*
 * Hands a failed load's text and retry action to `FailureNotice`, in the theme's colours.
 */
import { useTheme } from '@/core/theme/useTheme';
import { FailureNotice } from './FailureNotice';

type Props = {
  handleAction: () => unknown;
  /**
   * Undefined brings the default back, so `Loaded` can pass its own optional `errorText` on
   * unchecked.
   */
  errorText?: string;
  actionLabel?: string;
};

/** Stands over a screen whose data failed to load. */
export function LoadingError({
  handleAction,
  errorText = 'Przepraszamy, Wystąpił błąd.',
  actionLabel = 'Spróbuj ponownie',
}: Props) {
  const theme = useTheme();
  return (
    <FailureNotice
      text={errorText}
      color={theme.colorPrimary}
      backgroundColor="transparent"
      actionLabel={actionLabel}
      handleAction={handleAction}
    />
  );
}
