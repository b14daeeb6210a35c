import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';

const AppAround = ({ children }: PropsWithChildren) => (
  <DisplayModeProvider>
    <Provider store={store}>{children}</Provider>
  </DisplayModeProvider>
);

/** Draws a part of a screen with the app's theme and store around it; see also `openScreens`. */
export const renderInApp = (part: ReactElement) => render(part, { wrapper: AppAround });
