import { lazyScreen } from '@/components/screen/lazyScreen';
import { loadSnapshot } from './snapshot';

/** A `lazyScreen` that looks exercises up, by itself or in any of its parts. */
export const atlasScreen = (load: Parameters<typeof lazyScreen>[0]) =>
  lazyScreen(async () => {
    await loadSnapshot();
    return load();
  });
