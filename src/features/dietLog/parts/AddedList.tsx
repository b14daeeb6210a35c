/*
 * Lists what is logged in one meal slot, or shows the caller's `children` if there is nothing.
 * `AddedList` leaves the loading of the diary to `Loaded`; `Entries` then reads the slot from the
 * store, so the list follows later changes to the diary without being passed any data.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Heading } from '@/components/Heading';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getMealList } from '../selectors';
import { MealListItem } from './MealListItem';
import { Loaded } from '@/components/Loaded';
import { useLoadedDiary } from '../useLoadedDiary';

type Props = {
  date: string;
  lp: number;
  /** Stands there while the slot is empty. */
  children: ReactNode;
};

/** What a slot holds already. */
export const AddedList = (props: Props) => (
  <Loaded of={useLoadedDiary()}>
    <Entries {...props} />
  </Loaded>
);

/**
 * The heading belongs to the filled list only; an empty slot shows nothing but `children`, inside
 * the same scroll view.
 */
function Entries({ date, lp, children }: Props) {
  const styles = useStyles();
  const entries = useAppSelector((state) => getMealList(state, date, lp));
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {entries.length === 0 ? (
        children
      ) : (
        <>
          <Heading style={styles.title}>Dodane do tego posiłku</Heading>
          {entries.map((entry, index) => (
            <MealListItem key={entry.key} data={entry} last={index === entries.length - 1} />
          ))}
        </>
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  title: { paddingTop: 16, paddingBottom: 4 },
}));
