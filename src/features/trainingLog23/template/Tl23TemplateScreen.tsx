import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useLostSave } from '@/core/loading/useLostSave';
import type { RootState } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23GetAll } from '../actions/tl23GetAll';
import { tl23SaveTemplate } from '../actions/templatesAndNotes';
import { flattenGroups } from '../flattenGroups';
import type { Tl23GroupType, Tl23Template } from '../records';
import { isSameId } from '@/core/lists/isSameId';
import { useSaveAndClose } from '../useSaveAndClose';
import { AddExercises, Items } from './Items';
import { edited, newGroup, stored, type EditedItem } from './templateItems';
import { templateSchema } from './templateRules';

const TYPED_MOST = 32;
const ERROR_COLOR = '#e00735';

const findTemplate = (id: unknown): Tl23Template | undefined =>
  store.getState().trainingLog23.trainingLogTemplates.find((template) => isSameId(template.id, id));

const plansCalled = ({ trainingLog23 }: RootState, wanted: string) =>
  trainingLog23.trainingLogTemplates
    .filter(({ type, title }) => type === 'custom' && title.trim() === wanted.trim())
    .map(({ id }) => id);

/** Makes an own workout template, or changes one. */
export default function Tl23TemplateScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { id } = useRouteParams('TrainingLog23Template') ?? {};
  const [template] = useState(() => findTemplate(id)); // changes of the log leave the form alone
  const [title, setTitle] = useState(template?.title ?? '');
  const [items, setItems] = useState<EditedItem[]>(() => edited(template?.items ?? []));
  const [isTouched, setIsTouched] = useState(false);

  const issues = v.safeParse(templateSchema, { title, items }).issues ?? [];
  const messageOf = (field: 'title' | 'items') =>
    v.flatten<typeof templateSchema>(issues as never).nested?.[field]?.[0];

  const findLostSave = useLostSave(() => tl23GetAll(true), plansCalled);
  const { save, isSaving } = useSaveAndClose(async () => {
    const lostId = template ? undefined : await findLostSave(title);
    await dispatch(
      tl23SaveTemplate({
        ...template,
        ...(lostId !== undefined && { id: lostId }),
        title,
        type: 'custom',
        items: flattenGroups(stored(items)),
      }),
    );
  });
  const checkAndSave = () => {
    setIsTouched(true);
    const message = messageOf('title') ?? messageOf('items');
    if (!message) return save();
    BaseNotify({ title: message, duration: 3000, componentProps: { type: 'error' } });
  };

  return (
    <FormScroll
      style={styles.screen}
      // What is changed while the plan is on its way would be lost.
      contentContainerStyle={[styles.content, isSaving && styles.untouchable]}
      footer={
        <View style={styles.footer}>
          <FormButton label="Zapisz zmiany" btnAction={checkAndSave} pending={isSaving} />
        </View>
      }
    >
      <TitleField
        value={title}
        editable={!isSaving}
        onChange={(text) => {
          setIsTouched(true);
          setTitle(text);
        }}
        error={isTouched ? messageOf('title') : undefined}
      />
      <Items items={items} onChange={setItems} />
      <View style={styles.addRow}>
        <AddExercises handleAdd={(added) => setItems((before) => [...before, ...added])} />
        <MoreOptions addGroup={(type) => setItems((before) => [...before, newGroup(type)])} />
      </View>
    </FormScroll>
  );
}

type TitleFieldProps = {
  value: string;
  onChange: (text: string) => void;
  editable: boolean;
  error?: string;
};

function TitleField({ value, onChange, editable, error }: TitleFieldProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.titleField}>
      <TextInput
        accessibilityLabel="Nazwa planu"
        value={value}
        onChangeText={onChange}
        editable={editable}
        placeholder="Podaj nazwę planu..."
        placeholderTextColor={theme.inputPlaceholder}
        // A longer title that the log holds may stand.
        maxLength={Math.max(TYPED_MOST, value.length)}
        style={[styles.input, error !== undefined && { borderColor: ERROR_COLOR }]}
      />
      {error !== undefined && (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {error}
        </Text>
      )}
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

function MoreOptions({ addGroup }: { addGroup: (type: Tl23GroupType) => void }) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <PressableOpacity
        accessibilityLabel="Utwórz grupę ćwiczeń"
        onPress={() => sheet.current?.open()}
        style={styles.more}
      >
        <Icon name="ellipsis-horizontal" size={24} color={theme.colorPrimary} />
      </PressableOpacity>
      <BottomSheet ref={sheet} label="Utwórz grupę ćwiczeń">
        <View style={styles.sheet}>
          <TextSemiBold style={styles.sheetTitle}>Utwórz grupę ćwiczeń</TextSemiBold>
          {groups.map(({ type, label, description }) => (
            <PressableOpacity
              key={type}
              accessibilityLabel={label}
              onPress={() => {
                addGroup(type);
                void sheet.current?.close();
              }}
              style={styles.option}
            >
              <View style={styles.optionTexts}>
                <TextSemiBold style={styles.optionLabel}>{label}</TextSemiBold>
                <Text style={styles.optionText}>{description}</Text>
              </View>
              <Icon name="chevron-forward" size={20} color={theme.colorSecondary} />
            </PressableOpacity>
          ))}
        </View>
      </BottomSheet>
    </>
  );
}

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
  more: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 24,
  },
  sheet: { gap: 6, paddingHorizontal: 20, paddingBottom: 20 },
  sheetTitle: { marginBottom: 4, fontSize: 18, color: theme.colorPrimary },
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 68 },
  optionTexts: { flex: 1, gap: 2 },
  optionLabel: { fontSize: 16, color: theme.colorPrimary },
  optionText: { fontSize: 14, lineHeight: 19, color: theme.colorSecondary },
}));
