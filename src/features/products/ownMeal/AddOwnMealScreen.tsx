/*
 * Builds the form for one of the user's own meals and saves or removes it through the store's
 * actions. Whether a meal is new depends on the route's `id`. The stored meal is turned into texts
 * by `valuesOf`, edited as texts, and turned back into numbers on submit.
 */
import { SubmitButton } from '@/components/forms/SubmitButton';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { readDecimal } from '@/core/numbers/decimals';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { v22addOwnMeal, v22removeOwnMeal } from '../actions/ownMeals';
import type { OwnMeal } from '../records';
import { getOwnMealById } from '../selectors';
import { DividerLabel, FormField } from '../parts/FieldRow';
import { ItemForm, useItemForm } from '../parts/ItemForm';
import { asText, macroNumbers, macroTexts, type MacroTexts } from '../parts/macros';
import { useEditHeader } from '../parts/useEditHeader';
import { mealSchema } from '../rules';

type Values = MacroTexts & { title: string; weight: string };

/**
 * Without a meal the title is empty, as it is for a new one.
 */
const valuesOf = (meal?: OwnMeal): Values => ({
  title: meal?.title ?? '',
  weight: asText(meal?.weight),
  ...macroTexts(meal),
});

/** No field changes the picture; it is sent as it is, or it would be lost. */
const pictureOf = ({ image }: OwnMeal) => (typeof image === 'object' ? image?.uri : image) ?? '';

/** Makes a meal of the user's own, one portion of it, or changes one. */
export default function AddOwnMealScreen() {
  const dispatch = useAppDispatch();
  const { id } = useRouteParams('DietLogAddOwnMeal') ?? {};
  const meal = useAppSelector((state) => getOwnMealById(state, id));

  // `follows` is false just while an id is given but its meal isn't in the store yet; the defaults
  // are then those of an empty form, not of the meal.
  const { form, scroll } = useItemForm<Values>({
    defaultValues: valuesOf(meal),
    follows: id === undefined || meal !== undefined,
    rules: mealSchema as never,
    // A weight that can't be read is sent as 0. A stored meal passes on its picture, since this
    // request carries the whole meal; a new one has null. Without an `id` the action gets
    // undefined, and `key` comes from the form.
    onSubmit: (values, key) =>
      dispatch(
        v22addOwnMeal(
          {
            title: values.title,
            weight: readDecimal(values.weight) ?? 0,
            ...macroNumbers(values),
            image: meal ? pictureOf(meal) : null,
          },
          id,
          key,
        ),
      ),
    saved: id ? 'Zapisano pomyślnie!' : 'Posiłek utworzony!',
  });

  // The first argument says whether there is a meal to edit. While it is being removed, the submit
  // button is disabled, so a save can't be started on it.
  const { isRemoving } = useEditHeader(id !== undefined, {
    title: 'Edytuj posiłek',
    question: 'Czy na pewno chcesz usunąć ten posiłek?',
    // The `!` holds as long as removal is offered just when the first argument is true.
    remove: () => dispatch(v22removeOwnMeal(id!)),
    removed: 'Posiłek usunięty!',
  });

  return (
    <ItemForm
      scroll={scroll}
      button={<SubmitButton form={form} label="Dodaj posiłek" disabled={isRemoving} />}
    >
      <FormField form={form} name="title" label="Nazwa posiłku" required stacked />
      <DividerLabel />
      <FormField form={form} name="weight" label="Wielkość porcji" required digitsOnly units="g" />
      <DividerLabel label="Porcja dla jednej osoby zawiera" />
      <FormField
        form={form}
        name="macro_energy"
        label="Wartość energetyczna"
        required
        digitsOnly
        units="kcal"
      />
      <FormField form={form} name="macro_fats" label="Tłuszcze" units="g" />
      <FormField form={form} name="macro_carbohydrates" label="Węglowodany" units="g" />
      <FormField form={form} name="macro_proteins" label="Białka" units="g" />
      <DividerLabel />
    </ItemForm>
  );
}
