import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { LoadingError } from '@/components/LoadingError';
import { useOnReturn } from '@/core/loading/useOnReturn';

type Navigation = { canGoBack: () => boolean; goBack: () => void };

type Props = { children: ReactNode; navigation: Navigation };

/** Every stack's `screenLayout`: a broken screen says so and offers a way back, the others work on. */
export const screenLayout = ({ children, navigation }: Props) => (
  <ErrorBoundary fallback={(retry) => <BrokenScreen navigation={navigation} retry={retry} />}>
    {children}
  </ErrorBoundary>
);

/** A tab's first screen is never closed: when somebody comes back to it, it gets another try. */
function BrokenScreen({ navigation, retry }: { navigation: Navigation; retry: () => void }) {
  useOnReturn(retry);
  return navigation.canGoBack() ? (
    <LoadingError actionLabel="Wróć" handleAction={() => navigation.goBack()} />
  ) : (
    <LoadingError handleAction={retry} />
  );
}
