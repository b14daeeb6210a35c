import { useState } from 'react';
import { FormDivider } from '@/components/FormDivider';
import { CompleteForm, type Variant } from './activation/CompleteForm';
import { OptionCard } from './activation/OptionCard';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';

/** Ties a service that was bought outside the app to an account, a new one or one's own. */
export default function SignInCompleteScreen({
  navigation,
  route,
}: AuthScreenProps<'SignInComplete'>) {
  const { service_login = '', service_password = '' } = route.params ?? {};
  const [variant, setVariant] = useState<Variant | ''>('');
  return (
    <AuthScreen title="Aktywuj usługę" navigation={navigation}>
      {variant === '' ? (
        <>
          <OptionCard
            title="Utwórz nowe konto"
            text="Jeśli nie posiadasz konta na Tervanta lub chcesz aktywować usługę na nowym koncie wybierz tę opcję i zarejestruj się."
            handlePress={() => setVariant('register')}
          />
          <FormDivider text="Lub" />
          <OptionCard
            title="Połącz z kontem"
            text="Jeśli posiadasz konto i chcesz aktywować na nim usługę wybierz tę opcję i zaloguj się."
            handlePress={() => setVariant('login')}
          />
        </>
      ) : (
        <CompleteForm
          variant={variant}
          service_login={service_login}
          service_password={service_password}
          toggleVariant={() => setVariant(variant === 'login' ? 'register' : 'login')}
        />
      )}
    </AuthScreen>
  );
}
