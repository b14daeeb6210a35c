import { useRef, useState, type ReactNode, type Ref } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { FormScroll, type FormScrollHandle } from '@/components/keyboard/FormScroll';
import { setBackendErrors } from '@/core/forms/setBackendErrors';
import { useAppForm } from '@/core/forms/useAppForm';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { tellRefusal } from './saving';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { uuidv4 } from '@/core/uuidv4';

type Options<Values extends FieldValues> = Omit<
  Parameters<typeof useAppForm<Values>>[0],
  'onSubmit'
> & {
  /** `key` is that of the new record; see `sendOnce`. */
  save: (values: Values, key: string) => Promise<unknown>;
  /** What is said once it is saved. */
  saved: string;
};

/**
 * The form of an own product or meal. It closes once it is saved; a refusal shows at the fields it
 * names, and everything typed stays.
 */
export function useItemForm<Values extends FieldValues>({
  save,
  saved,
  ...options
}: Options<Values>) {
  const close = useCloseScreen();
  const [key] = useState(uuidv4);
  const scroll = useRef<FormScrollHandle>(null);
  const form = useAppForm<Values>({
    ...options,
    onSubmit: async (values) => {
      try {
        await save(values, key);
      } catch (failure) {
        setBackendErrors(form, failure);
        scroll.current?.scrollToTop();
        return tellRefusal(failure);
      }
      notifySuccess(saved);
      close();
    },
  });
  return { form, scroll };
}

type Props = { scroll: Ref<FormScrollHandle>; button: ReactNode; children: ReactNode };

/** Its fields, one below the other, and the button that saves. */
export function ItemForm({ scroll, button, children }: Props) {
  const styles = useStyles();
  return (
    <FormScroll ref={scroll} style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.fields}>{children}</View>
      {button}
    </FormScroll>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingTop: 16, paddingBottom: 40 },
  fields: { gap: 14, paddingHorizontal: 16 },
}));
