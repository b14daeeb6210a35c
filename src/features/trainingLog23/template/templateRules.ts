import * as v from 'valibot';
import { patterns } from '@/core/forms/rules';
import type { EditedItem } from './templateItems';

/** An exercise, or a group that holds some. */
const hasExercise = (entry: EditedItem): boolean =>
  entry.type === 'exercise' || (entry.items.length > 0 && entry.items.every(hasExercise));

/** What a workout template must keep to before it is saved; a field says its first failing rule. */
export const templateSchema = v.object({
  title: v.pipe(
    v.string(),
    v.maxLength(64, 'Nazwa planu może mieć maksymalnie 64 znaki.'),
    v.regex(patterns.title, 'Nazwa planu zawiera niedozwolone znaki'),
    v.nonEmpty('Proszę podać nazwę planu.'),
  ),
  items: v.pipe(
    v.array(v.custom<EditedItem>(() => true)),
    v.check(
      (items) => items.length > 0 && items.every(hasExercise),
      'Plan oraz grupy ćwiczeń muszą zawierać minimum jedno ćwiczenie',
    ),
  ),
});
