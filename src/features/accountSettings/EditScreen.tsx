import { useHeaderHeight } from '@react-navigation/elements';
import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { DeleteAccount } from './deletion/DeleteAccount';
import { MarketingFields } from './MarketingFields';
import { PasswordField } from './PasswordField';
import { StandardFields } from './StandardFields';

type Params = { type?: string; initialValue?: string | number };

const forms: Record<string, ComponentType> = {
  marketing: MarketingFields,
  password: PasswordField,
  deleteAccount: DeleteAccount,
};

/** Changes one thing of the account: the route says which. */
export default function EditScreen() {
  const styles = useStyles();
  const headerHeight = useHeaderHeight();
  const { type = '', initialValue = '' } = (useRoute().params ?? {}) as Params;

  const Form = Object.hasOwn(forms, type) ? forms[type] : undefined;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={styles.screen}
    >
      {Form ? <Form /> : <StandardFields key={type} type={type} initialValue={initialValue} />}
    </KeyboardAvoidingView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
