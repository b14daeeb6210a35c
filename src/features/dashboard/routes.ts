import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** The tab "Start". */
export const dashboardTabScreens = {
  Dashboard: {
    screen: lazyScreen(async () => (await import('./openDashboard')).openDashboard()),
    title: 'Start',
    options: { orientation: 'portrait', headerShown: false },
  },
} satisfies StackScreens;
