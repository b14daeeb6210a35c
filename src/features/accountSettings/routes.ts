/*
 * Registers the list of account settings and the editor of a single one, each loaded lazily.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows inside the tab "Więcej". */
export const accountSettingsMoreScreens = {
  SettingsBrowse: {
    screen: lazyScreen(() => import('./SettingsScreen')),
    title: 'Ustawienia konta',
  },
  SettingsEdit: { screen: lazyScreen(() => import('./EditScreen')) },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    SettingsBrowse: undefined;
    /**
     * Names the setting to edit. Any string compiles, so the screen has to cope with unknown ones.
     */
    SettingsEdit: { type: string };
  }
}
