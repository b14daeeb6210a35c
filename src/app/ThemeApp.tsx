import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { crashReports } from '@/platform/crashReports';
import { App } from '@/app/App';

/** The registered root component. */
export const ThemeApp = crashReports.wrap(function ThemeApp() {
  return (
    <DisplayModeProvider>
      <App />
    </DisplayModeProvider>
  );
});
