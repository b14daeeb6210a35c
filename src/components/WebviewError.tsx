import { FailureNotice } from './FailureNotice';

/** Stands over an embedded page that failed to load; white in both display modes, as the pages are. */
export function WebviewError({ handleAction }: { handleAction: () => unknown }) {
  return (
    <FailureNotice
      text="Przepraszamy, Wystąpił błąd."
      color="#000"
      backgroundColor="#fff"
      actionLabel="Spróbuj ponownie"
      handleAction={handleAction}
    />
  );
}
