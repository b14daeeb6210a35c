/*
 * Connects one step's field form to the store: the step's key picks the field from the schema, and
 * saving dispatches setAnswear, whose promise goes back to the form.
 */
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { ProfileFieldForm } from '@/features/accountSettings/inputs/ProfileFieldForm';
import { setAnswear } from './actions';
import { stepsSchema } from './stepsSchema';
import type { StepKey } from './store';

/** One step of the wizard. */
export function StepStandardFields({ type }: { type: StepKey }) {
  const dispatch = useAppDispatch();
  const field = stepsSchema[type];
  return (
    <ProfileFieldForm
      field={field}
      saveLabel="Dalej"
      save={(value) => dispatch(setAnswear(field.api_field, type, value))}
    />
  );
}
