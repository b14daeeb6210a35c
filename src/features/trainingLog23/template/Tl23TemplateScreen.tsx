/*
 * Draws the editor for a training plan and sends the result to the log. The plan is found in the
 * store by the route's id, turned into keyed entries by edited, and held in one form that the
 * title field and the exercise list share. Pressing save shows the first message the rules give
 * and submits the form; on the way out stored takes the keys off and flattenGroups turns groups
 * into marked exercises. The screen closes once the form reports the plan as saved.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { type BottomSheetHandle } from '@/components/BottomSheet';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { LiveText } from '@/components/LiveText';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { findById } from '@/core/lists/findById';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23SaveTemplate } from '../actions/templatesAndNotes';
import { tl23GetAll } from '../actions/tl23GetAll';
import { flattenGroups } from '../flattenGroups';
import type { Tl23GroupType } from '../records';
import { AddExercises, Items } from './Items';
import { edited, newGroup, stored, type EditedItem } from './templateItems';
import { templateSchema } from './templateRules';
import { MenuSheet } from '@/components/MenuSheet';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';

/**
 * Limits typing, not storing: the rules accept up to 64 characters. A stored title of 38 gets a
 * maxLength of 38, and once cut to 35 it gets 35, so above 32 it can shrink but not grow.
 */
const TYPED_MOST = 32;
const ERROR_COLOR = '#e00735';

type Values = { title: string; items: EditedItem[] };

/** What the form lacks; its title comes first. */
const messageFor = (values: Values): string | undefined => {
  // Valid values give no issues, so the empty list stands in and the result is undefined. The cast
  // below is there because flatten's type asks for at least one issue.
  const { issues = [] } = v.safeParse(templateSchema, values);
  // Messages are grouped by field. With an empty title and no items both fields have one and the
  // title's is returned; with a valid title and an empty circuit it is the items' message.
  const { title, items } = v.flatten<typeof templateSchema>(issues as never).nested ?? {};
  return title?.[0] ?? items?.[0];
};

/** Makes an own workout template, or changes one. */
export default function Tl23TemplateScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { id } = useRouteParams('TrainingLog23Template') ?? {};
  useUpToDate(tl23GetAll);
  // Undefined for a new plan, but also for an id that the store doesn't hold; follows below tells
  // the two apart, being false just in the second case.
  const template = useAppSelector(({ trainingLog23 }) =>
    findById(trainingLog23.trainingLogTemplates, id),
  );
  const form = useAppForm<Values>({
    defaultValues: { title: template?.title ?? '', items: edited(template?.items ?? []) },
    follows: id === undefined || template !== undefined,
    rules: templateSchema,
    onSubmit: ({ title, items }, key) => {
      // The stored plan is spread first, so that what has no field here, such as warmUp or
      // information, goes back as it came. For a new plan there is nothing to spread, so no id is
      // sent.
      const plan = { ...template, title, type: 'custom' as const };
      return dispatch(tl23SaveTemplate({ ...plan, items: flattenGroups(stored(items)) }, key));
    },
    onSaved: close,
  });
  const save = () => {
    // The notice stops nothing by itself: submit is called either way, and the form has the same
    // rules.
    const title = messageFor(form.getValues());
    if (title) BaseNotify({ title, duration: 3000, componentProps: { type: 'error' } });
    return form.submit();
  };

  return (
    <FormScroll
      style={styles.screen}
      // What is being sent takes no changes.
      contentContainerStyle={[styles.content, form.submitting && styles.untouchable]}
      footer={
        <View style={styles.footer}>
          <FormButton label="Zapisz zmiany" btnAction={save} pending={form.submitting} />
        </View>
      }
    >
      <TitleField form={form} />
      <Exercises form={form} />
    </FormScroll>
  );
}

function TitleField({ form }: { form: AppForm<Values> }) {
  const styles = useStyles();
  const theme = useTheme();
  const { value, onChange, onBlur, disabled, ...field } = useField(form, 'title');
  // Adding an exercise checks the title too, but who hasn't typed one yet hears nothing of it.
  const [isBegun, setIsBegun] = useState(false);
  // Set while rendering, so React renders again at once, and the isBegun check keeps that from
  // looping. It is never set back: typing 'Nogi' and emptying it leaves the error visible. A
  // stored title counts as begun as soon as it is in the field.
  if (value !== '' && !isBegun) setIsBegun(true);
  const error = field.touched || isBegun ? field.error : undefined;
  return (
    <View style={styles.titleField}>
      <TextInput
        accessibilityLabel="Nazwa planu"
        value={value}
        onChangeText={onChange}
        onBlur={onBlur}
        editable={!disabled}
        placeholder="Podaj nazwę planu..."
        placeholderTextColor={theme.inputPlaceholder}
        // A stored title may be longer than what one may type.
        maxLength={Math.max(TYPED_MOST, value.length)}
        style={[styles.input, error !== undefined && { borderColor: ERROR_COLOR }]}
      />
      {error !== undefined && <LiveText style={styles.error}>{error}</LiveText>}
      <View style={styles.hint}>
        <Icon name="information-circle" size={20} color={theme.accent} />
        <Text style={styles.hintText}>
          {
            "Podaj krótką i intuicyjną nazwę planu, np. 'Plan A', 'Trening w poniedziałki' lub kategorie ćwiczeń, które planujesz wykonać."
          }
        </Text>
      </View>
    </View>
  );
}

/**
 * Each change hands the form a whole new list. Additions go to the end, and a new group starts
 * empty, which the rules refuse until it holds an exercise.
 */
function Exercises({ form }: { form: AppForm<Values> }) {
  const styles = useStyles();
  const { value: items, onChange } = useField(form, 'items');
  return (
    <>
      <Items items={items} onChange={onChange} />
      <View style={styles.addRow}>
        <AddExercises handleAdd={(added) => onChange([...items, ...added])} />
        <MoreOptions addGroup={(type) => onChange([...items, newGroup(type)])} />
      </View>
    </>
  );
}

const groups: { type: Tl23GroupType; label: string; description: string }[] = [
  {
    type: 'combined',
    label: 'Seria łączona',
    description: 'Ćwiczenia wykonaj jedno po drugim bez przerwy\npomiędzy ćwiczeniami.',
  },
  {
    type: 'circuit',
    label: 'Ćwiczenia obwodowe',
    description: 'Ćwiczenia wykonaj jedno po drugim w formie obwodu.',
  },
];

/**
 * The type is kept out of the texts given to the menu and lives on in the press handler, which
 * adds a group of that kind.
 */
function MoreOptions({ addGroup }: { addGroup: (type: Tl23GroupType) => void }) {
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <RoundButton
        icon="ellipsis-horizontal"
        label="Utwórz grupę ćwiczeń"
        action={() => sheet.current?.open()}
        size={48}
        iconSize={24}
        style={{ borderColor: theme.inputBorder }}
      />
      <MenuSheet
        ref={sheet}
        label="Utwórz grupę ćwiczeń"
        title="Utwórz grupę ćwiczeń"
        items={groups.map(({ type, ...texts }) => ({ ...texts, onPress: () => addGroup(type) }))}
      />
    </>
  );
}

/**
 * untouchable covers the scrolled content alone; the footer's button isn't part of it and depends
 * on pending.
 */
const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { padding: 16, paddingBottom: 40 },
  untouchable: { pointerEvents: 'none' },
  footer: { paddingVertical: 12, backgroundColor: theme.bg },
  titleField: { gap: 8 },
  input: {
    height: 54,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
    fontSize: 17,
    color: theme.inputColor,
  },
  error: { fontSize: 14, color: theme.danger },
  hint: { flexDirection: 'row', gap: 8 },
  hintText: { flex: 1, fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
  addRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12 },
}));
