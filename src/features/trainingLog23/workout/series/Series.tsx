import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { announce } from '@/components/announce';
import { useAppSelector } from '@/core/store/useAppSelector';
import { uuidv4 } from '@/core/uuidv4';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { Tl23LiveSeries } from '../../records';
import { tl23Settings } from '../../selectors';
import { exerciseAt, useWorkout, useWorkoutForm } from '../workoutForm';
import { SeriesForm } from './SeriesForm';
import { resultText, SeriesRow, SeriesRowHeader, type SeriesRowActions } from './SeriesRow';
import { findSeriesTarget } from './seriesTarget';
import { useAutobreak } from './useAutobreak';

type Props = {
  /** Its name, for screen readers. */
  exercise?: string;
  fieldKey: string;
  /** For presses that are repeated quickly: if the log scrolled, the next one would hit another button. */
  handleHighlight: () => void;
  scrollToExercise: () => void;
};

const NO_SERIES: Tl23LiveSeries[] = [];

/** The sets of one exercise, and the form for the next one or for one that is being edited. */
export function Series({ exercise, fieldKey, handleHighlight, scrollToExercise }: Props) {
  const form = useWorkoutForm();
  const series = useWorkout((workout) => exerciseAt(workout, fieldKey).series) ?? NO_SERIES;
  const { weightUnits } = useAppSelector(tl23Settings);
  const { startBreak } = useAutobreak();
  const [editedId, setEditedId] = useState<string | null>(null);
  // What beats to draw the eye: "form" or the key of a row, and how often it has.
  const [beat, setBeat] = useState({ of: '', count: 0 });
  const beatOnce = (of: string) => setBeat(({ count }) => ({ of, count: count + 1 }));
  const target = findSeriesTarget(series, editedId);

  // The rows' actions read the sets when they run, so that a row is drawn again only for its own set.
  const change = (edit: (sets: Tl23LiveSeries[]) => Tl23LiveSeries[]) =>
    form.setExercise(fieldKey, { series: edit(exerciseAt(form.get(), fieldKey).series ?? []) });
  const update = (id: string | undefined, fields: Partial<Tl23LiveSeries>) =>
    change((sets) => sets.map((set) => (set.id === id ? { ...set, ...fields } : set)));

  const save = (entered: Pick<Tl23LiveSeries, 'reps' | 'value' | 'type'>) => {
    const id = series[target.index]?.id ?? uuidv4();
    if (target.mode === 'add') change((sets) => [...sets, { ...entered, id }]);
    else update(id, entered);
    const { reps, value, type } = entered;
    const result = resultText(reps, value, type, weightUnits);
    announce(`Zapisano serię ${target.index + 1}: ${result}`);
    ignoreSecondTap(); // it would save the next set, which has just appeared in the form
    startBreak(reps, true);
    beatOnce(id);
    Keyboard.dismiss();
    setEditedId(null);
  };

  const actions: SeriesRowActions = {
    load({ id, historyReps, historyValue, historyType }) {
      announce(`Przepisano: ${resultText(historyReps, historyValue, historyType, weightUnits)}`);
      update(id, {
        reps: historyReps ?? null,
        value: historyValue ?? null,
        type: historyType ?? 'weight',
        flag: null,
      });
      handleHighlight();
      startBreak(historyReps, true);
      beatOnce(id!);
    },
    setFlag: ({ id, flag }, chosen) => update(id, { flag: flag === chosen ? null : chosen }),
    edit({ id }) {
      beatOnce('form');
      scrollToExercise();
      setEditedId(id!);
    },
    remove({ id }) {
      change((sets) => sets.filter((set) => set.id !== id));
      announce('Usunięto serię');
      setEditedId(null);
    },
  };

  return (
    <View>
      <SeriesForm
        exercise={exercise}
        target={target}
        beats={beat.of === 'form' ? beat.count : 0}
        onSave={save}
        onCancelEdit={() => setEditedId(null)}
        onStep={handleHighlight}
        onFocus={scrollToExercise}
      />
      {series.length > 0 && <SeriesRowHeader />}
      {series.map((set, index) => (
        <SeriesRow
          key={set.id}
          data={set}
          index={index}
          weightUnits={weightUnits}
          state={index !== target.index ? 'other' : target.mode === 'edit' ? 'edited' : 'selected'}
          beats={beat.of === set.id ? beat.count : 0}
          actions={actions}
        />
      ))}
    </View>
  );
}
