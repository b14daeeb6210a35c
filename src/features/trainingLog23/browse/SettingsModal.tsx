/*
 * A card shows four settings of the training log, each as a row of joined buttons. The values are
 * read from the store and a press dispatches an update of a single setting, so no second copy of
 * the choices lives here. The row helper brings together a setting's key, options and current
 * value, while MultiSelect draws them without knowing which setting it serves. Whether the card is
 * open belongs to the parent, which is told through setShow.
 */
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { ModalCard } from '@/components/ModalCard';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23UpdateSettings } from '../actions/tl23UpdateSettings';
import type { TrainingLog23Settings } from '../records';
import { tl23Settings } from '../selectors';

type Key = keyof TrainingLog23Settings;
/**
 * Ties the options to the setting's own type, so a value that the setting does not accept fails to
 * compile.
 */
type Variants<Of extends Key> = { label: string; value: TrainingLog23Settings[Of] }[];

const weightVariants: Variants<'weightUnits'> = [
  { label: 'Metryczna (kg)', value: 'kg' },
  { label: 'Imperialna (lb)', value: 'lb' },
];
/**
 * The labels hold bare numbers because the unit is added while drawing: after a switch from kg to
 * lb "0.5 kg" reads "0.5 lb", and the value stays 0.5.
 */
const weightStepVariants: Variants<'weightStep'> = [
  { label: '0.25', value: 0.25 },
  { label: '0.5', value: 0.5 },
  { label: '1', value: 1 },
];
const autoBreakVariants: Variants<'autoBreak'> = [
  { label: 'tak', value: true },
  { label: 'nie', value: false },
];
/**
 * This is the same array as for autoBreak, so an edit there changes both rows. The annotation
 * checks that its values fit this setting too.
 */
const stopwatchNotificationsVariants: Variants<'stopwatchNotifications'> = autoBreakVariants;

type Props = { show: boolean; setShow: (show: boolean) => void };

/** The log's settings; each choice is kept as soon as it is pressed. */
export function SettingsModal({ show, setShow }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const settings = useAppSelector(tl23Settings);
  // Closing the card and pressing "Gotowe" do the same: no choice waits to be confirmed, so
  // leaving neither saves nor drops anything.
  const close = () => setShow(false);

  // Of links the key to its options, so a row can't be given values of the wrong type for the
  // setting it writes. It is called as a plain function on purpose: a component defined inside the
  // render would be a new type each time, and React would mount its rows anew.
  const row = <Of extends Key>(
    paramKey: Of,
    title: string,
    variants: Variants<Of>,
    units?: string,
  ) => (
    <MultiSelect
      title={title}
      variants={variants}
      value={settings[paramKey]}
      withUnits={units}
      onUpdate={(value) => {
        // Only the changed key is sent, for example { weightStep: 0.5 }. The press handler returns
        // nothing to wait for, so a failed update has to be caught here or its rejection would go
        // unhandled.
        dispatch(tl23UpdateSettings({ [paramKey]: value })).catch(manageErrors);
      }}
    />
  );
  return (
    <ModalCard isOpen={show} onClose={close} label="Ustawienia">
      <View style={styles.content}>
        <Heading size={20}>Ustawienia</Heading>
        {row('weightUnits', 'Jednostka wagi', weightVariants)}
        {row('weightStep', 'Zmiana wagi +/-', weightStepVariants, settings.weightUnits)}
        {row('autoBreak', 'Automatyczne odliczanie przerwy', autoBreakVariants)}
        {row(
          'stopwatchNotifications',
          'Notyfikacje w tle o końcu przerwy',
          stopwatchNotificationsVariants,
        )}
        <PillButton
          label="Gotowe"
          color={theme.actionPrimary}
          height={44}
          fontSize={16}
          onPress={close}
          style={styles.ready}
        />
      </View>
    </ModalCard>
  );
}

type MultiSelectProps<Value> = {
  title: string;
  variants: { label: string; value: Value }[];
  value: Value;
  /** Stands behind each label. */
  withUnits?: string;
  onUpdate: (value: Value) => void;
};

/**
 * Holds no state: the mark moves when the caller passes another value. A press on the active
 * option calls onUpdate again.
 */
function MultiSelect<Value>({
  title,
  variants,
  value,
  withUnits,
  onUpdate,
}: MultiSelectProps<Value>) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={title} style={styles.setting}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.segments}>
        {variants.map((variant, index) => {
          // Compared by identity, which suits the strings, numbers and booleans used here; objects
          // would match only if they were the very same one. When no option matches, no segment is
          // marked.
          const isActive = variant.value === value;
          // The finished label, such as "0.25 kg", is also the React key and the spoken name, so
          // labels within one row have to differ.
          const label = withUnits ? `${variant.label} ${withUnits}` : variant.label;
          return (
            <PressableOpacity
              key={label}
              role="radio"
              aria-checked={isActive}
              accessibilityLabel={label}
              onPress={() => onUpdate(variant.value)}
              style={[
                styles.segment,
                index === 0 && styles.first,
                index === variants.length - 1 && styles.last,
                isActive && styles.active,
              ]}
            >
              <TextSemiBold style={[styles.label, isActive && styles.activeLabel]}>
                {label}
              </TextSemiBold>
            </PressableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => {
  // One colour serves as both the border and the background of the active segment, so it has to
  // stay dark enough for the white label in either mode.
  const fill = theme.mode === 'light' ? '#000' : '#525d7c';
  return {
    content: { padding: 20, gap: 20 },
    setting: { gap: 8 },
    title: { fontSize: 15, color: theme.colorPrimary },
    segments: { flexDirection: 'row' },
    segment: {
      flex: 1,
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      marginLeft: -1, // neighbours share their line
      paddingHorizontal: 4,
      borderWidth: 1,
      borderColor: fill,
    },
    first: { marginLeft: 0, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
    last: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
    active: { backgroundColor: fill },
    label: { fontSize: 14, textAlign: 'center', color: theme.colorPrimary },
    activeLabel: { color: '#fff' },
    ready: { alignSelf: 'flex-end', paddingHorizontal: 24 },
  };
});
