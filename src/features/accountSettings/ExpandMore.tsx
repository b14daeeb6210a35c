/*
 * Shows a toggle row and, while open, the children below it. The open state lives here and starts
 * closed, so leaving the screen forgets it.
 */
import { useState, type ReactNode } from 'react';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/** Keeps what is seldom needed out of the way. */
export function ExpandMore({ children }: { children: ReactNode }) {
  const styles = useStyles();
  // Closing unmounts the children, so whatever state they hold is lost and they start anew at the
  // next opening.
  const [open, setOpen] = useState(false);
  return (
    <>
      <PressableOpacity aria-expanded={open} onPress={() => setOpen(!open)} style={styles.toggle}>
        <Text style={styles.label}>Ustawienia zaawansowane</Text>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} size={18} color={styles.label.color} />
      </PressableOpacity>
      {open && children}
    </>
  );
}

/**
 * The icon takes its colour from `label`, so changing it there recolours both.
 */
const useStyles = makeStyles((theme) => ({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingHorizontal: 25,
  },
  label: { fontSize: 16, color: theme.colorSecondary },
}));
