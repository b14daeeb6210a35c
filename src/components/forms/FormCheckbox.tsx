import type { ReactNode } from 'react';
import type { FieldPathByValue, FieldPathValue, FieldValues } from 'react-hook-form';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { Icon } from '@/components/Icon';
import type { FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { resting } from './resting';

type Props<Values extends FieldValues> = {
  form: FormOf<Values>;
  name: FieldPathByValue<Values, boolean | null>;
  /** What is agreed to: texts, perhaps with a `TextLink`. */
  children: ReactNode;
  /** Needed with a link, which a screen reader must reach by itself: what it calls the box alone. */
  label?: string;
  /** What is wrong shows as soon as it is known, not only from the first attempt to submit on. */
  checksAtOnce?: boolean;
  /** The box is filled when ticked, and stands in the middle of the row. */
  isFilled?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** A consent as a field of a form: a box to tick and what it means; a press on either ticks it. */
export function FormCheckbox<Values extends FieldValues>({
  form,
  name,
  children,
  label,
  checksAtOnce = false,
  isFilled = false,
  size = 24,
  style,
}: Props<Values>) {
  const styles = useStyles();
  const theme = useTheme();
  const { value, onChange, error, touched, disabled } = useField(form, name);
  const isTicked = value === true;
  const press = {
    disabled,
    onPress: () => onChange(!isTicked as FieldPathValue<Values, typeof name>),
  };
  const box = { ...press, role: 'checkbox', 'aria-checked': isTicked } as const;
  const filledColor = isTicked ? theme.accent : theme.inputBorder;
  const icon = (
    <Icon
      name={!isTicked ? 'square-outline' : isFilled ? 'checkbox' : 'checkbox-outline'}
      size={size}
      color={isFilled ? filledColor : theme.colorPrimary}
    />
  );
  return (
    <View style={style}>
      <Pressable
        {...(label === undefined ? box : { ...press, accessible: false, tabIndex: -1 })}
        style={[styles.row, isFilled && styles.filledRow, disabled && resting]}
      >
        {label === undefined ? (
          icon
        ) : (
          <Pressable {...box} accessibilityLabel={label} hitSlop={10}>
            {icon}
          </Pressable>
        )}
        <View style={styles.texts}>{children}</View>
      </Pressable>
      {(touched || checksAtOnce) && error !== undefined && (
        <ErrorText
          text={error}
          style={isFilled ? [styles.filledError, { marginLeft: size + GAP }] : styles.error}
        />
      )}
    </View>
  );
}

const GAP = 12;

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', gap: GAP },
  filledRow: { alignItems: 'center', minHeight: 44 },
  texts: { flex: 1 },
  error: { marginTop: 6, fontSize: 12, lineHeight: 16, color: theme.danger },
  filledError: { fontSize: 14, color: theme.danger },
}));
