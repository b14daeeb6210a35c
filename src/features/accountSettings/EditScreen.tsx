import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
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
  const { type = '', initialValue = '' } = (useRoute().params ?? {}) as Params;

  const Form = Object.hasOwn(forms, type) ? forms[type] : undefined;
  return (
    <View style={styles.screen}>
      {Form ? (
        <Form />
      ) : (
        <AboveKeyboard>
          <StandardFields key={type} type={type} initialValue={initialValue} />
        </AboveKeyboard>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
}));
