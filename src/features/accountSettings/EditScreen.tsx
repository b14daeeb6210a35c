/*
 * Picks the form for the `type` in the route and fills the screen with it. Types without a form of
 * their own go to `StandardFields`, whose key is the type, so that another type starts with fresh
 * state.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { DeleteAccount } from './deletion/DeleteAccount';
import { MarketingFields } from './MarketingFields';
import { PasswordField } from './PasswordField';
import { StandardFields } from './StandardFields';

const forms: Record<string, ComponentType> = {
  marketing: MarketingFields,
  password: PasswordField,
  deleteAccount: DeleteAccount,
};

/** Changes one thing of the account: the route says which. */
export default function EditScreen() {
  const styles = useStyles();
  const { type = '' } = useRouteParams('SettingsEdit') ?? {};

  // `hasOwn` keeps inherited names out: a plain lookup of 'constructor' would find a function and
  // render it.
  const Form = Object.hasOwn(forms, type) ? forms[type] : undefined;
  return (
    <View style={styles.screen}>
      {Form ? (
        <Form />
      ) : (
        <AboveKeyboard>
          <StandardFields key={type} type={type} />
        </AboveKeyboard>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
