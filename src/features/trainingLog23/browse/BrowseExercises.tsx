/*
 * Lists the exercises of the log and narrows them as the user types or picks filters. Query and
 * filters are local state, while the ids and their statistics come from the store. From these one
 * memoised chain makes the ids to show, and each row looks its exercise up in the atlas by id.
 * Pressing a row opens that exercise's history.
 */
import { memo, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CancellableSearch } from '@/components/CancellableSearch';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { dragClosesKeyboard } from '@/components/keyboard/dragClosesKeyboard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useBackToTop } from '@/components/useBackToTop';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import { EmptyListInfo } from '../parts/EmptyListInfo';
import { tl23ExercisesIds, tl23ExercisesObjs } from '../selectors';
import { ExerciseSummary } from '../series/ExerciseSummary';
import { filterByCategory, filterByQuery, sortBy } from '../exerciseSearch';
import { SearchFilters, startFilters } from './SearchFilters';

/** Every exercise of the log, to be found by name or category; each opens its history. */
export const BrowseExercises = memo(function BrowseExercises() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const [query, setQuery] = useState('');
  const [filters, setFilters] = useState(startFilters);
  const ids = useAppSelector(tl23ExercisesIds);
  const stats = useAppSelector(tl23ExercisesObjs);
  // The category is an object, but only its id is used below, so another object with the same id
  // sets off neither a new search nor a new sort.
  const { category, sort } = filters;
  // The string changes with the sort, the category or the query, but not when the log itself gets
  // new data.
  const list = useBackToTop(`${sort} ${category.id} ${query}`);
  // Category first, then name, then order, so that only the ids left over are sorted. The
  // statistics are a dependency because the sort reads them: without it, the order would stay old
  // after a workout is saved.
  const shownIds = useMemo(
    () => sortBy(filterByQuery(filterByCategory(ids, category.id), query), sort, stats),
    [ids, stats, query, category.id, sort],
  );
  // With "handled", a tap on a card opens it while the keyboard is up; by default the first tap
  // would only close the keyboard.
  return (
    <>
      <View style={styles.search}>
        <CancellableSearch
          value={query}
          onChange={setQuery}
          maxLength={32}
          placeholder="Nazwa ćwiczenia..."
        />
      </View>
      <SearchFilters filters={filters} onChange={setFilters} />
      <List
        ref={list}
        data={shownIds}
        keyExtractor={String}
        renderItem={({ item }) => <Exercise exerciseId={item} />}
        ListEmptyComponent={
          <EmptyListInfo
            text={'W tej zakładce pojawią się wszystkie \nćwiczenia z Twoich treningów.'}
          />
        }
        keyboardShouldPersistTaps="handled"
        {...dragClosesKeyboard}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        updateCellsBatchingPeriod={30}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      />
    </>
  );
});

const Exercise = memo(function Exercise({ exerciseId }: { exerciseId: string }) {
  const styles = useStyles();
  const theme = useTheme();
  const exercise = exercisesObj[exerciseId];
  // The log may hold an id that the atlas doesn't have; such a row draws nothing, and the code
  // below can count on an exercise.
  if (!exercise) return null;
  return (
    <PressableOpacity
      accessibilityHint="Otwiera historię ćwiczenia"
      onPress={() => navigate('TrainingLog23ExercisePreview', { id: exerciseId })}
      style={styles.card}
    >
      <ExerciseSummary exercise={exercise} />
      <Icon name="chevron-forward" size={18} color={theme.colorThird} />
    </PressableOpacity>
  );
});

/**
 * The shared card look is spread first, so the values after it win where both set the same key.
 */
const useStyles = makeStyles((theme) => ({
  search: { paddingTop: 12 },
  card: {
    ...flatCard(theme),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 80,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 12,
    borderRadius: 12,
  },
}));
