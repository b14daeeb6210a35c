/*
 * Offers the calculators as a single route, loaded on demand, and declares the names of the
 * screens inside it.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows inside the tab "Odżywianie". */
export const calculatorsDietScreens = {
  Calculators: {
    screen: lazyScreen(() => import('./Calculators')),
    options: { headerShown: false },
  },
} satisfies StackScreens;

/**
 * Merged into the shared interface; `undefined` marks a route without params.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    Calculators: undefined;
    Bmi: undefined;
    Bmr: undefined;
  }
}
