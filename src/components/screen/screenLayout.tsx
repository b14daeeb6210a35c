import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { LoadingError } from '@/components/LoadingError';

type Props = {
  children: ReactNode;
  navigation: { canGoBack: () => boolean; goBack: () => void };
};

/** Every stack's `screenLayout`: a broken screen says so and offers a way back, the others work on. */
export const screenLayout = ({ children, navigation }: Props) => (
  <ErrorBoundary
    fallback={(retry) =>
      navigation.canGoBack() ? (
        <LoadingError actionLabel="Wróć" handleAction={() => navigation.goBack()} />
      ) : (
        <LoadingError handleAction={retry} />
      )
    }
  >
    {children}
  </ErrorBoundary>
);
