import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows inside the tab "Więcej". */
export const legalMoreScreens = {
  LegalBrowse: { screen: EmptyScreen, title: 'Informacje prawne' },
  LegalPage: { screen: EmptyScreen, title: 'Informacja prawna' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    LegalBrowse: undefined;
    LegalPage: { id: string | number; title?: string };
  }
}
