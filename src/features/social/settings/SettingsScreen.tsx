/*
 * Lets a member change what the community shows of them and how they can be found. The stored
 * profile is turned into the form's values by getUpdateFields, the groups of fields edit them, and
 * profileRules check them. Submitting dispatches saveProfile around the request. Notifications
 * aren't part of this form: the third step only leads to their own settings.
 */
import { View } from 'react-native';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { PillButton } from '@/components/PillButton';
import { useAppForm } from '@/core/forms/useAppForm';
import { redirectToNotifications } from '@/core/navigation/redirects';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getSocialService } from '@/features/account/selectors';
import { updateSocialAPI } from '../requests';
import { getUpdateFields, profileRules } from './profileSettings';
import { saveProfile } from './saveProfile';
import { DetailFields, StepHeading, IdentityFields, SearchFields } from './SocialFields';

/**
 * Kept outside the component, so useHeader gets the same object on every render.
 */
const HEADER = { title: 'Ustawienia profilu' };

/** What others see of the member, and by what they find them. */
export default function SettingsScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // May be null for somebody without a community profile; getUpdateFields then gives the defaults,
  // with nothing but the login on.
  const stored = useAppSelector(getSocialService);
  const form = useAppForm({
    defaultValues: getUpdateFields(stored),
    follows: stored !== null,
    rules: profileRules,
    // The request is passed as a function, not as a promise already under way, because saveProfile
    // may have to send it a second time when a member's first attempt brings no clear answer.
    // Sending the same values twice leaves the same profile.
    onSubmit: (values) => dispatch(saveProfile(() => updateSocialAPI(values))),
    onSaved: close,
  });
  useHeader(HEADER);

  return (
    <FormScroll
      style={styles.screen}
      contentContainerStyle={styles.content}
      footer={<SubmitButton form={form} label="Zapisz zmiany" icon="arrow-forward-outline" />}
    >
      <StepHeading>1. Określ, jakie informacje o tobie mają być widoczne dla innych:</StepHeading>
      <IdentityFields form={form} />
      <DetailFields form={form} />
      <StepHeading>2. Inni użytkownicy będą mogli Cię wyszukać poprzez:</StepHeading>
      <SearchFields form={form} />
      <StepHeading>3. Powiadomienia:</StepHeading>
      <View style={styles.notifications}>
        <PillButton
          label="Przejdź do ustawień powiadomień"
          icon="notifications-outline"
          onPress={() => redirectToNotifications()}
        />
      </View>
    </FormScroll>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  content: { paddingBottom: 32 },
  notifications: { marginTop: 8, marginHorizontal: 16 },
}));
