/*
 * Collects a phone number and two consents, saves them to the profile and leads on to the studio's
 * home. The form only sends; the way out hangs on the store, where an effect watches for the
 * accepted terms. So the screen also leaves when the acceptance comes from an earlier press whose
 * answer was late. The rules let nothing through until both boxes are ticked and the phone passes.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import * as v from 'valibot';
import { FormCheckbox } from '@/components/forms/FormCheckbox';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { replace } from '@/core/navigation/navigate';
import { settings } from '@/core/settings';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { updateProfileSettings } from '@/features/account/actions/updateProfile';
import { hasAcceptedTermsStudio } from '@/features/account/selectors';
import { phoneRules } from '../phoneRules';

type Values = { phone: string; studio_no_objections: boolean; studio_terms: boolean };

/**
 * v.boolean() alone would accept an unticked box, since false is a boolean too. The checks demand
 * true and carry the message for each box.
 */
const joinSchema = v.object({
  phone: phoneRules,
  studio_no_objections: v.pipe(
    v.boolean(),
    v.check((isTicked: boolean) => isTicked, 'Proszę zaakceptować oświadczenie.'),
  ),
  studio_terms: v.pipe(
    v.boolean(),
    v.check((isTicked: boolean) => isTicked, 'Proszę zaakceptować regulamin serwisu.'),
  ),
});

/** "+48 601 234 567" as the nine digits that the field takes. */
const withoutPrefix = (phone: string) => phone.replace(/\D/g, '').replace(/^(00)?48(?=\d{9}$)/, '');

/** Asks a new client for a phone number and two consents, and then leads into the studio. */
export default function JoinScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const knownPhone = useAppSelector(({ auth }) => auth.userPhone);
  // The known phone is cut down before it fills the field: '0048 601 234 567' becomes
  // '0048601234567' and then '601234567'. A 48 is dropped only with exactly nine digits after it,
  // so the nine-digit '481234567' stays whole.
  const form = useAppForm<Values>({
    defaultValues: {
      phone: withoutPrefix(knownPhone),
      studio_no_objections: false,
      studio_terms: false,
    },
    rules: joinSchema,
    // Both consents are sent as a plain true, because the rules have already refused the form with
    // either box unticked.
    onSubmit: ({ phone }) =>
      dispatch(
        updateProfileSettings({
          studio_terms: true,
          studio_no_objections: true,
          studio_phone: phone,
        }),
      ),
  });
  // Whoever comes back here may have accepted them by then.
  const isFocused = useIsFocused();
  // Only a definite true counts; anything else keeps the user here.
  const hasAccepted = useAppSelector(hasAcceptedTermsStudio) === true;
  // The home's effect tests the opposite of the same condition, so the two screens can't send the
  // user back and forth. Waiting for focus keeps a screen in the background from navigating, and
  // replace leaves no consents to go back to.
  useEffect(() => {
    if (isFocused && hasAccepted) replace('DashboardLocalStudios');
  }, [isFocused, hasAccepted]);
  const { siteOrigin, studioPlace } = settings;
  // The button isn't disabled while boxes are empty, so that a press can reach the rules and show
  // what is missing.
  return (
    <FormScroll
      style={styles.screen}
      footer={<SubmitButton form={form} label="Akceptuj warunki" disabled={false} />}
    >
      <TextSemiBold style={styles.heading}>Wymagane zgody</TextSemiBold>
      <FormInput
        form={form}
        name="phone"
        label="Potwierdź numer telefonu"
        keyboardType="phone-pad"
        phonePoland
      />
      <CheckboxTerms
        form={form}
        name="studio_no_objections"
        text="Oświadczam, że nie mam żadnych przeciwwskazań, w tym zdrowotnych, do udziału w zajęciach/konsultacjach organizowanych przez Usługodawcę. Pełna treść oświadczenia znajduje się"
        url={`${siteOrigin}/pdf/${studioPlace}/oswiadczenie-o-braku-przeciwwskazan-zdrowotnych.pdf`}
      />
      <CheckboxTerms
        form={form}
        name="studio_terms"
        text="Oświadczam, że zapoznałem się z Regulaminem Lokalu Stacjonarnego Tervanta i akceptuję jego warunki. Pełna treść Regulaminu znajduje się"
        url={`${siteOrigin}/${studioPlace}/regulamin-korzystania-z-lokalu-stacjonarnego`}
      />
    </FormScroll>
  );
}

type ConsentProps = {
  form: AppForm<Values>;
  name: 'studio_no_objections' | 'studio_terms';
  text: string;
  /** Where the whole document is. */
  url: string;
};

/**
 * The text is used twice, as the checkbox's label and as the visible sentence that ends in the
 * link. Its trailing space is written out because JSX drops a space at the end of a line.
 */
function CheckboxTerms({ text, url, ...field }: ConsentProps) {
  const styles = useStyles();
  return (
    <FormCheckbox {...field} label={text} checksAtOnce size={26} style={styles.consent}>
      <Text style={styles.text}>
        {`${text} `}
        <TextLink address={url} style={styles.link}>
          tutaj.
        </TextLink>
      </Text>
    </FormCheckbox>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  heading: {
    marginTop: 24,
    marginBottom: 8,
    marginHorizontal: 25,
    fontSize: 22,
    color: theme.colorPrimary,
  },
  consent: { marginTop: 16, paddingHorizontal: 25 },
  text: { fontSize: 15, lineHeight: 22, color: theme.colorPrimary },
  link: { fontWeight: 'bold' },
}));
