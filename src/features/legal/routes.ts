/*
 * Registers the two legal screens with lazy imports, so their modules load when needed, and
 * declares the params they take.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';

/** What this feature shows inside the tab "Więcej". */
export const legalMoreScreens = {
  LegalBrowse: {
    screen: lazyScreen(() => import('./LegalBrowseScreen')),
    title: 'Informacje prawne',
  },
  LegalPage: { screen: lazyScreen(() => import('./LegalPageScreen')), title: 'Informacja prawna' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    LegalBrowse: undefined;
    /**
     * The title is optional, as the page itself is found by id alone.
     */
    LegalPage: { id: RecordId; title?: string };
  }
}
