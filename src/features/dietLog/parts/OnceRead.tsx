/*
 * Holds its children back until the diary's entries are known, drawing a loading sign while a read
 * is under way and otherwise an error whose button dispatches `getAll` again.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { manageErrors } from '@/core/errors/manageErrors';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getAll } from '../actions/getAll';
import { useLoadedDiary } from '../useLoadedDiary';

/** Shows what the diary holds once it was read: until then an empty day would be a guess. */
export function OnceRead({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isLoading = isOnItsWay(useLoadedDiary().status);
  // Entries in the store are enough, even while `loaded` is false.
  const isKnown = useAppSelector(({ dietLog }) => dietLog.loaded || dietLog.items.length > 0);
  // Goes from false to true only, so a later change of the store can't take the children, and the
  // state they hold, off the screen.
  const [wasKnown, setWasKnown] = useState(isKnown);
  if (isKnown && !wasKnown) setWasKnown(true);

  if (wasKnown) return children;
  if (isLoading) return <Loading />;
  return (
    <View style={{ flex: 1 }}>
      <LoadingError handleAction={() => dispatch(getAll()).catch(manageErrors)} />
    </View>
  );
}
