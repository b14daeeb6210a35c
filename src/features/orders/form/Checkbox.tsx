/*
 * Draws a box to tick, with its label, an optional description and an error. It holds no state: a
 * press reports the wanted value through onChange, and the box changes once the parent passes that
 * back as `selected`. An error stays hidden until `touched` is set, so a fresh form doesn't open
 * with complaints.
 */
import { Pressable, View } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { openAddress } from '@/platform/openAddress';

type Props = {
  selected?: boolean;
  /**
   * Both shown and read out by screen readers; with the type "terms" a fixed text takes its place
   * in both.
   */
  label?: string;
  /** "terms": the label is that of the terms of use, with a link to them. */
  type?: 'terms';
  /**
   * Stands below the pressable row, so a press on it doesn't tick the box.
   */
  description?: string;
  /**
   * Gets the opposite of the present `selected`.
   */
  onChange: (selected: boolean) => void;
  error?: string;
  touched?: boolean;
};

/**
 * A press on the link is handled by the inner text, so it opens the terms without ticking the box
 * around it.
 */
const openTerms = () => openAddress(`${settings.siteOrigin}/regulamin`).catch(() => undefined);

/** A consent in a form. */
export function Checkbox({
  selected = false,
  label = '',
  type,
  description = '',
  onChange,
  error,
  touched = false,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.consent}>
      <Pressable
        role="checkbox"
        aria-checked={selected}
        accessibilityLabel={type === 'terms' ? 'Akceptuję warunki regulaminu Tervanta' : label}
        onPress={() => onChange(!selected)}
        style={styles.row}
      >
        <Icon
          name={selected ? 'checkbox' : 'square-outline'}
          size={28}
          color={selected ? theme.accent : theme.inputBorder}
        />
        <Text style={styles.label}>
          {type === 'terms' ? (
            <>
              Akceptuję warunki{' '}
              <Text role="link" onPress={openTerms} style={styles.link}>
                regulaminu
              </Text>{' '}
              Tervanta
            </>
          ) : (
            label
          )}
        </Text>
      </Pressable>
      {description !== '' && <Text style={styles.description}>{description}</Text>}
      {touched && error !== undefined && <ErrorText text={error} style={styles.error} />}
    </View>
  );
}

/**
 * The width of the icon and the gap after it, 28 + 12, so the description and the error begin
 * where the label does.
 */
const INDENT = 40;

const useStyles = makeStyles((theme) => ({
  consent: { marginHorizontal: 25, marginVertical: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { flex: 1, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  link: { color: theme.accent, textDecorationLine: 'underline' },
  description: {
    marginLeft: INDENT,
    fontSize: 12,
    lineHeight: 16,
    color: theme.inputPlaceholder,
  },
  error: { marginLeft: INDENT, fontSize: 14, color: theme.danger },
}));
