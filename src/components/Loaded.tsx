import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isOnItsWay, type LoadState } from '@/core/loading/useLoaded';
import { useTheme } from '@/core/theme/useTheme';
import { Loading } from './Loading';
import { LoadingError } from './LoadingError';
import { TileFailure } from './TileFailure';

type Props<Data> = {
  /** What `useLoaded`, `usePages` or `useLoadedPart` gave. */
  of: LoadState & { data?: Data };
  /** There is something to show although nothing was read yet, such as an entry just added. */
  known?: boolean;
  errorText?: string;
  /** A card or tile, which a failure has to fit into. */
  small?: boolean;
  /** Stands there until the first answer, in place of a spinner. */
  placeholder?: ReactNode;
  /** With data of the screen's own, a function gets it. */
  children: ReactNode | ((data: Data) => ReactNode);
};

/**
 * Draws data that has to be loaded: a spinner, then the content, or the failure with a way to try again.
 * What was shown once stays, whatever becomes of later loads.
 */
export function Loaded<Data>({
  of,
  known = false,
  errorText,
  small = false,
  placeholder,
  children,
}: Props<Data>) {
  const { colorPrimary } = useTheme();
  const isKnown = of.isKnown || known;
  if (isKnown) return typeof children === 'function' ? children(of.data as Data) : children;
  if (isOnItsWay(of.status)) return placeholder === undefined ? <Loading /> : placeholder;
  if (small) return <TileFailure handleAction={of.reload} text={errorText} color={colorPrimary} />;
  return (
    <View style={{ flex: 1 }}>
      <LoadingError handleAction={of.reload} errorText={errorText} />
    </View>
  );
}
