import { useEffect } from 'react';
import { systemBars } from '@/platform/systemBars';
import { useDisplayMode } from './DisplayModeProvider';

const BARS_DELAY_MS = 300;

/** Keeps the system's bars in the colours of the display mode; draws nothing itself. */
export function UseStatusBarTheme() {
  const { styledTheme } = useDisplayMode();

  useEffect(() => {
    const isDark = styledTheme.mode !== 'light';
    const colourStatusBar = () =>
      systemBars.setStatusBar(isDark ? 'light-content' : 'dark-content', styledTheme.bg);
    colourStatusBar();
    // The system drops bar changes that come while it still draws the window, so they come again.
    // Never cancelled: after two quick switches the bars end in the colours of the last one.
    setTimeout(() => {
      colourStatusBar();
      systemBars.setNavigationBar(styledTheme.bg, isDark ? 'light' : 'dark');
    }, BARS_DELAY_MS);
  }, [styledTheme]);

  return null;
}
