import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const galleryRoutes = {
  GalleryAdd: lazyScreen(() => import('./GalleryAddScreen')),
};

/** What this feature shows inside the tab "Więcej". */
export const galleryMoreScreens = {
  GalleryBrowse: {
    screen: lazyScreen(() => import('./GalleryScreen')),
    title: 'Moja galeria',
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    GalleryAdd: undefined;
    GalleryBrowse: undefined;
  }
}
