import { useEffect, useState, type ComponentType } from 'react';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { useSecondTapIgnoredAfter } from '@/components/overlay/useSecondTapIgnored';
import { useQuietTries } from '@/core/loading/useQuietTries';
import { useOnReturn } from '@/core/loading/useOnReturn';

type LoadScreen = () => Promise<{ default: ComponentType<any> }>;

/**
 * A screen whose code loads when it is first shown: `lazyScreen(() => import('./BmiScreen'))`.
 * A failed load can be tried again, which `React.lazy` does not allow. Its `load` brings the code ahead.
 */
export function lazyScreen(
  load: LoadScreen,
): ComponentType<any> & { load: () => Promise<unknown> } {
  let loaded: ComponentType<any> | null = null;

  const loadOnce = async () => {
    loaded ??= (await load()).default;
    return loaded;
  };

  function LazyScreen(props: object) {
    const [state, setState] = useState({ Screen: loaded, failed: false });
    const { Screen, failed } = state;
    const waiting = !Screen && !failed;
    useSecondTapIgnoredAfter(Screen);

    useEffect(() => {
      if (!waiting) return;
      let left = false;
      loadOnce().then(
        (Loaded) => !left && setState({ Screen: Loaded, failed: false }),
        (failure) => {
          if (__DEV__) console.error(failure); // a mistake in the screen's code looks the same here
          if (!left) setState({ Screen: null, failed: true });
        },
      );
      return () => {
        left = true;
      };
    }, [waiting]);

    if (Screen) return <Screen {...props} />;
    if (failed) {
      const retry = () => setState({ Screen: null, failed: false });
      return <MissingScreen load={loadOnce} retry={retry} />;
    }
    return <Loading />;
  }
  return Object.assign(LazyScreen, { load: loadOnce });
}

/** A browser has lost its connection, which may be back when somebody looks again, or by itself. */
function MissingScreen({ load, retry }: { load: () => Promise<unknown>; retry: () => void }) {
  useOnReturn(retry);
  useQuietTries(true, () => load().then(retry, () => undefined));
  return <LoadingError handleAction={retry} />;
}
