import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { type BottomSheetHandle } from '@/components/BottomSheet';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { LiveText } from '@/components/LiveText';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { store } from '@/core/store/store';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23SaveTemplate } from '../actions/templatesAndNotes';
import { flattenGroups } from '../flattenGroups';
import type { Tl23GroupType, Tl23Template } from '../records';
import { isSameId } from '@/core/lists/isSameId';
import { AddExercises, Items } from './Items';
import { edited, newGroup, stored, type EditedItem } from './templateItems';
import { templateSchema } from './templateRules';
import { MenuSheet } from '@/components/MenuSheet';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { uuidv4 } from '@/core/uuidv4';

const TYPED_MOST = 32;
const ERROR_COLOR = '#e00735';

const findTemplate = (id: unknown): Tl23Template | undefined =>
  store.getState().trainingLog23.trainingLogTemplates.find((template) => isSameId(template.id, id));

/** Makes an own workout template, or changes one. */
export default function Tl23TemplateScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const [key] = useState(uuidv4);
  const { id } = useRouteParams('TrainingLog23Template') ?? {};
  const [template] = useState(() => findTemplate(id)); // changes of the log leave the form alone
  const [title, setTitle] = useState(template?.title ?? '');
  const [items, setItems] = useState<EditedItem[]>(() => edited(template?.items ?? []));
  const [isTouched, setIsTouched] = useState(false);

  const issues = v.safeParse(templateSchema, { title, items }).issues ?? [];
  const messageOf = (field: 'title' | 'items') =>
    v.flatten<typeof templateSchema>(issues as never).nested?.[field]?.[0];

  const { press: save, pending: isSaving } = useOnePressAtATime(async () => {
    setIsTouched(true);
    const message = messageOf('title') ?? messageOf('items');
    if (message) {
      BaseNotify({ title: message, duration: 3000, componentProps: { type: 'error' } });
      return;
    }
    const plan = {
      ...template,
      title,
      type: 'custom' as const,
      items: flattenGroups(stored(items)),
    };
    await dispatch(tl23SaveTemplate(plan, key));
    close();
  });

  return (
    <FormScroll
      style={styles.screen}
      // What is changed while the plan is on its way would be lost.
      contentContainerStyle={[styles.content, isSaving && styles.untouchable]}
      footer={
        <View style={styles.footer}>
          <FormButton label="Zapisz zmiany" btnAction={save} pending={isSaving} />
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
      <MenuSheet
        ref={sheet}
        label="Utwórz grupę ćwiczeń"
        title="Utwórz grupę ćwiczeń"
        items={groups.map(({ type, ...texts }) => ({ ...texts, onPress: () => addGroup(type) }))}
      />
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
}));
