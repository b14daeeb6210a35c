import { useRef, type ReactNode, type Ref } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import type { FieldScrollHandle } from '@/components/keyboard/FieldScroll';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { useAppForm } from '@/core/forms/useAppForm';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { getOwnAll } from '../actions/getOwnAll';
import { tellRefusal } from './saving';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { useUpToDate } from '@/core/loading/useUpToDate';

type Options<Values extends FieldValues> = Parameters<typeof useAppForm<Values>>[0] & {
  /** What is said once it is saved. */
  saved: string;
};

/**
 * The form of an own product or meal. It closes once it is saved; a refusal shows at the fields it
 * names, and everything typed stays.
 */
export function useItemForm<Values extends FieldValues>({ saved, ...options }: Options<Values>) {
  const close = useCloseScreen();
  const scroll = useRef<FieldScrollHandle>(null);
  useUpToDate(getOwnAll);
  const form = useAppForm<Values>({
    ...options,
    onSaved: () => {
      notifySuccess(saved);
      close();
    },
    onFailure: (failure) => {
      scroll.current?.scrollToTop();
      tellRefusal(failure);
    },
  });
  return { form, scroll };
}

type Props = { scroll: Ref<FieldScrollHandle>; button: ReactNode; children: ReactNode };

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
