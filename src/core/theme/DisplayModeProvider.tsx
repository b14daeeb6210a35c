/*
 * Keeps the display mode and hands it down through a context, with the theme that belongs to it.
 * The first render already has a mode, the system's; a stored choice replaces it once the device
 * storage has answered. Components read both through `useDisplayMode`, and `AlwaysLight` overrides
 * the theme for what lies in it while the mode itself stays.
 */
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useReducer,
  type Dispatch,
  type ReactNode,
} from 'react';
import { Appearance } from 'react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { styledDark, styledLight, type StyledTheme } from './styledTheme';

const STORAGE_KEY = '@themeMode';

type DisplayModeAction = { type: 'SET_THEME'; themeMode: string };

type DisplayMode = {
  themeMode: string;
  styledTheme: StyledTheme;
  /** Stores the mode, then switches to it. */
  setDisplayThemeMode: (mode: string) => Promise<void>;
  /** Switches without storing. */
  dispatch: Dispatch<DisplayModeAction>;
};

const DisplayModeContext = createContext<DisplayMode | null>(null);

function displayModeReducer(
  state: { themeMode: string },
  action: DisplayModeAction,
): { themeMode: string } {
  if (action.type !== 'SET_THEME') {
    throw new Error(`Unhandled action type: ${(action as { type: string }).type}`);
  }
  return { themeMode: action.themeMode || 'light' };
}

/**
 * `useReducer` takes this as its initializer, so later renders don't ask the system again. Null
 * counts as light.
 */
const systemMode = () => ({
  themeMode: Appearance.getColorScheme() === 'dark' ? 'dark' : 'light',
});

export function DisplayModeProvider({ children }: { children: ReactNode }) {
  const [{ themeMode }, dispatch] = useReducer(displayModeReducer, null, systemMode);

  const setDisplayThemeMode = async (mode: string) => {
    // If the write fails, the dispatch is skipped and the caller gets the error.
    await keyValueStore.setText(STORAGE_KEY, mode);
    dispatch({ type: 'SET_THEME', themeMode: mode });
  };

  // An effect event reads the `themeMode` of its call without being a dependency, so the effect
  // can run at mount only.
  const readStoredMode = useEffectEvent(async () => {
    const stored = await keyValueStore.getText(STORAGE_KEY);
    const known = stored === 'light' || stored === 'dark';
    // With system 'light' and stored 'light' there is nothing to change; a stored 'Dark' is no
    // known mode and is ignored.
    if (known && stored !== themeMode) await setDisplayThemeMode(stored);
  });
  // The stored choice counts once, at start; later only the controls change the mode.
  useEffect(() => {
    readStoredMode().catch(() => undefined); // an unreadable choice leaves the system's mode
  }, []);

  const styledTheme = themeMode === 'light' ? styledLight : styledDark;
  return (
    <DisplayModeContext value={{ themeMode, styledTheme, setDisplayThemeMode, dispatch }}>
      {children}
    </DisplayModeContext>
  );
}

export function useDisplayMode(): DisplayMode {
  const displayMode = use(DisplayModeContext);
  if (!displayMode) throw new Error('useDisplayMode must be used inside DisplayModeProvider');
  return displayMode;
}

/** What lies in it looks the same in both display modes: light. */
export function AlwaysLight({ children }: { children: ReactNode }) {
  const displayMode = useDisplayMode();
  return (
    <DisplayModeContext value={{ ...displayMode, styledTheme: styledLight }}>
      {children}
    </DisplayModeContext>
  );
}
