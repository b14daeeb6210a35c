/*
 * Draws the form for a new, empty shopping list and sends it. `useAppForm` holds the title and the
 * colour and hands the values to `createList` together with a key. The key ties a second try to
 * the first: if only the answer got lost, the list already made is found instead of another being
 * made. Once that resolves, `onSaved` opens the new list or closes the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { nonEmpty, object, pipe, string } from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { Icon } from '@/components/Icon';
import { InputBasic } from '@/components/InputBasic';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { replace } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { createList } from '../actions';
import { colors } from '../tables';

/**
 * The colour needs no rule, since it starts as one of `colors` and the swatches offer nothing
 * else.
 */
const rules = object({ title: pipe(string(), nonEmpty('Proszę podać nazwę listy.')) });

/**
 * Keyed by the members of `colors`, so the two have to be changed together. Screen readers speak
 * these names, as the swatches themselves carry no text.
 */
const colorNames: Record<(typeof colors)[number], string> = {
  '#000000': 'Czarny',
  '#f45051': 'Czerwony',
  '#4abf42': 'Zielony',
  '#ffc107': 'Żółty',
  '#f9931e': 'Pomarańczowy',
  '#557ef4': 'Niebieski',
  '#62cbc9': 'Turkusowy',
};

/** Makes an empty list, which then takes the place of this screen. */
export default function AddScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const day = useCurrentDay();
  // The day goes into the suggested title: on 2 March it is 'Zakupy - 02.03', 14 characters of the
  // 24 allowed. `as string` widens the type of the first colour, so that the field accepts the
  // others too.
  const form = useAppForm({
    defaultValues: { title: `Zakupy - ${formatDay(day, 'dd.MM')}`, color: colors[0] as string },
    rules,
    onSubmit: (values, key) => dispatch(createList(key, values)),
    onSaved: (list) => {
      // `replace` takes the form out of the history, so going back from the preview doesn't lead
      // to it. The screen closes instead when the service didn't say which list is new, or when
      // the user has gone elsewhere meanwhile and must not be pulled away.
      if (list && navigation.isFocused()) replace('ShoppingList24Preview', { id: list.id });
      else close(); // the lists load anew, and show it
    },
  });
  const title = useField(form, 'title');
  const color = useField(form, 'color');

  return (
    <FormScroll style={styles.screen} contentContainerStyle={styles.content}>
      <InputBasic
        label="Nazwa listy"
        value={title.value}
        onChange={title.onChange}
        error={title.error}
        disabled={title.disabled}
        touched
        maxLength={24}
      />
      <Text style={styles.label}>Kolor wyróżniający</Text>
      <View accessibilityRole="radiogroup" style={styles.colors}>
        {colors.map((one) => (
          <PressableOpacity
            key={one}
            accessibilityRole="radio"
            accessibilityLabel={colorNames[one]}
            accessibilityState={{ checked: color.value === one, disabled: color.disabled }}
            disabled={color.disabled}
            onPress={() => color.onChange(one)}
            style={[styles.ring, color.value === one && { borderColor: one }]}
          >
            <View style={[styles.swatch, { backgroundColor: one }]}>
              {color.value === one && <Icon name="checkmark-outline" size={24} color="#fff" />}
            </View>
          </PressableOpacity>
        ))}
      </View>
      <SubmitButton form={form} label="Dalej" />
    </FormScroll>
  );
}

/**
 * The ring keeps its border of 3 even while transparent, so choosing a colour moves nothing. It
 * measures 42 + 2 × 3 padding + 2 × 3 border = 54 across; half of that is 27, so a radius of 28
 * makes it a full circle.
 */
const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingVertical: 20 },
  label: { marginTop: 12, marginHorizontal: 25, fontSize: 13, color: theme.inputPlaceholder },
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, margin: 20, marginBottom: 36 },
  ring: {
    padding: 3,
    borderWidth: 3,
    borderRadius: 28,
    borderColor: 'transparent',
  },
  swatch: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
    // Black would not be seen on the dark screen.
    borderWidth: theme.mode === 'dark' ? 1 : 0,
    borderColor: theme.inputBorder,
  },
}));
