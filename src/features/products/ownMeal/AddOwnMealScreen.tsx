import { useRef, useState } from 'react';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { FormScroll, type FormScrollHandle } from '@/components/keyboard/FormScroll';
import { setBackendErrors } from '@/core/forms/setBackendErrors';
import { useAppForm } from '@/core/forms/useAppForm';
import { useLostSave } from '@/core/loading/useLostSave';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getOwnAll } from '@/features/dietLog/actions/getOwnAll';
import { v22addOwnMeal, v22removeOwnMeal } from '@/features/dietLog/actions/ownMeals';
import type { OwnMeal } from '@/features/dietLog/records';
import { dietLogOwnMeals, getOwnMealById } from '@/features/dietLog/selectors';
import { DividerLabel, FormField } from '../parts/FieldRow';
import { asNumber, asText, tellRefusal, tellSuccess } from '../parts/saving';
import { useEditHeader } from '../parts/useEditHeader';
import { mealSchema } from '../rules';

type Values = Record<
  'title' | 'weight' | 'macro_energy' | 'macro_fats' | 'macro_carbohydrates' | 'macro_proteins',
  string
>;

const valuesOf = (meal?: OwnMeal): Values => ({
  title: meal?.title ?? '',
  weight: asText(meal?.weight),
  macro_energy: asText(meal?.macro_energy),
  macro_fats: asText(meal?.macro_fats),
  macro_carbohydrates: asText(meal?.macro_carbohydrates),
  macro_proteins: asText(meal?.macro_proteins),
});

/** No field changes the picture; it is sent as it is, or it would be lost. */
const pictureOf = (meal?: OwnMeal) =>
  typeof meal?.image === 'object' ? (meal.image?.uri ?? null) : (meal?.image ?? null);

const mealsCalled = (state: RootState, name: string) =>
  dietLogOwnMeals(state)
    .filter(({ title }) => title.trim() === name.trim())
    .map(({ id }) => id);

/** Makes a meal of the user's own, one portion of it, or changes one. */
export default function AddOwnMealScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { id } = useRouteParams('DietLogAddOwnMeal') ?? {};
  const meal = useAppSelector((state) => getOwnMealById(state, id));
  const scroll = useRef<FormScrollHandle>(null);
  const findLostSave = useLostSave(() => getOwnAll(true), mealsCalled);

  const form = useAppForm<Values>({
    defaultValues: valuesOf(meal),
    rules: mealSchema as never,
    onSubmit: async (values) => {
      try {
        await dispatch(
          v22addOwnMeal(
            {
              title: values.title,
              weight: asNumber(values.weight) ?? 0,
              macro_energy: asNumber(values.macro_energy),
              macro_fats: asNumber(values.macro_fats),
              macro_carbohydrates: asNumber(values.macro_carbohydrates),
              macro_proteins: asNumber(values.macro_proteins),
              image: pictureOf(meal),
            },
            id ?? (await findLostSave(values.title)),
          ),
        );
      } catch (failure) {
        setBackendErrors(form, failure);
        scroll.current?.scrollToTop();
        return tellRefusal(failure);
      }
      tellSuccess(id ? 'Zapisano pomyślnie!' : 'Posiłek utworzony!');
      close();
    },
  });

  // What the service knows anew comes into fields that the user has left alone.
  const [known, setKnown] = useState(meal);
  if (meal && meal !== known) {
    const [before, now] = [valuesOf(known), valuesOf(meal)];
    const typed = form.getValues();
    for (const field of Object.keys(now) as (keyof Values)[]) {
      if (typed[field] === before[field]) form.setValue(field, now[field]);
    }
    setKnown(meal);
  }

  useEditHeader(id !== undefined, {
    title: 'Edytuj posiłek',
    question: 'Czy na pewno chcesz usunąć ten posiłek?',
    remove: () => dispatch(v22removeOwnMeal(id!)),
    removed: 'Posiłek usunięty!',
  });

  return (
    <FormScroll ref={scroll} style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.fields}>
        <FormField form={form} name="title" label="Nazwa posiłku" required stacked />
        <DividerLabel />
        <FormField
          form={form}
          name="weight"
          label="Wielkość porcji"
          required
          digitsOnly
          units="g"
        />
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
      </View>
      <FormButton label="Dodaj posiłek" btnAction={form.submit} pending={form.submitting} />
    </FormScroll>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingTop: 16, paddingBottom: 40 },
  fields: { gap: 14, paddingHorizontal: 16 },
}));
