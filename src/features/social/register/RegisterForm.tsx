/*
 * Leads a new member through four steps that share one form, then saves the notification choices
 * and registers the profile. RegisterForm holds the step index and the form; SwipeTabs draws a
 * Step for each key, and StepCtrls gives it the buttons. Swipes, buttons and the back button all
 * change the step through show. Only the last step submits, so values from the earlier ones must
 * stay in the shared form until then.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { RoundButton } from '@/components/RoundButton';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useBackButton } from '@/core/navigation/useBackButton';
import { settings } from '@/core/settings';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { updateMultipleCategory } from '@/features/notifications/actions';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { SocialProfileSettings } from '../records';
import { registerSocialAPI } from '../requests';
import {
  getNotificationSettings,
  getSocialNotificationFields,
  getSocialNotificationValues,
  profileRules,
  registerDefaultFields,
} from '../settings/profileSettings';
import { saveProfile } from '../settings/saveProfile';
import {
  SocialSwitch,
  DetailFields,
  StepHeading,
  IdentityFields,
  SearchFields,
} from '../settings/SocialFields';

/**
 * The position in this list is the step's number in the code, counted from 0, and the headings in
 * Step carry their own written numbers from 1. Moving a step means changing both.
 */
const steps = [
  { key: 'step-1', label: 'Widoczność profilu' },
  { key: 'step-2', label: 'Widoczność profilu cd.' },
  { key: 'step-3', label: 'Odnajdywanie' },
  { key: 'step-4', label: 'Ustawienia powiadomień' },
] as const;

/** The switches of the notifications stand among the others, by the names of their categories. */
type Values = SocialProfileSettings & Record<`social_${string}`, boolean>;

/** Joins the community in four steps. */
export function RegisterForm() {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  // One flat set of values holds both the profile's settings and the notification switches. The
  // defaults are joined from two sources, and for a name found in both the notification value
  // would win, as it is spread last.
  const form = useAppForm<Values>({
    defaultValues: { ...registerDefaultFields, ...getSocialNotificationValues() } as Values,
    rules: profileRules,
    // The two saves run one after the other. If the notification update rejects, the registration
    // isn't sent; if the registration fails, the notification update has already gone through.
    onSubmit: async (values) => {
      await dispatch(updateMultipleCategory(getNotificationSettings(values)));
      await dispatch(saveProfile(() => registerSocialAPI(values)));
    },
  });
  // The keyboard is dismissed because a field of the step being left may still have the focus.
  const show = (step: number) => {
    ignoreSecondTap(); // the next step has its button in the same place
    Keyboard.dismiss();
    setIndex(step);
  };
  // From a later step the back button goes one step back and true reports the press as handled. On
  // the first step nothing happens here and false leaves the press to whatever comes next.
  useBackButton(() => {
    if (index > 0) show(index - 1);
    return index > 0;
  });
  // A swipe or a tab press needs a valid form in both directions, and otherwise answers false
  // without changing the index. The back button and the "Wstecz" button call show directly, so
  // they work with an invalid form too.
  return (
    <SwipeTabs
      tabs={steps}
      index={index}
      onChange={(step) => (form.valid ? show(step) : false)}
      scrollingBar
      renderPage={(key) => <Step step={key} form={form} index={index} show={show} />}
    />
  );
}

type StepProps = {
  step: (typeof steps)[number]['key'];
  form: AppForm<Values>;
  index: number;
  show: (index: number) => void;
};

/**
 * The footer is built for each page, so every step carries its own buttons.
 */
function Step({ step, form, show }: StepProps) {
  // The same form, seen without the notifications.
  const profileForm = form as unknown as AppForm<SocialProfileSettings>;
  // Worked out from the step's own key rather than the open index, so a page drawn beside the open
  // one still gets its right neighbours. For step-3 this is 2, so the buttons lead to 1 and 3; for
  // step-4 it is 3, and 3 < 3 leaves no next.
  const number = steps.findIndex(({ key }) => key === step);
  return (
    <FormScroll
      footer={
        <StepCtrls
          prev={number > 0 ? () => show(number - 1) : undefined}
          next={number < steps.length - 1 ? () => show(number + 1) : undefined}
          form={form}
        />
      }
    >
      {step === 'step-1' && (
        <>
          <StepHeading>
            1. Określ, jakie informacje o tobie mają być widoczne dla innych:
          </StepHeading>
          <IdentityFields form={profileForm} />
        </>
      )}
      {step === 'step-2' && (
        <>
          <StepHeading>
            2. Określ, jakie informacje o tobie mają być widoczne dla innych cd:
          </StepHeading>
          <DetailFields form={profileForm} />
        </>
      )}
      {step === 'step-3' && (
        <>
          <StepHeading>3. Inni użytkownicy będą mogli Cię wyszukać poprzez:</StepHeading>
          <SearchFields form={profileForm} />
        </>
      )}
      {step === 'step-4' && (
        <>
          <StepHeading>4. Chcę otrzymywać powiadomienia:</StepHeading>
          {getSocialNotificationFields().map(({ title, name }) => (
            <SocialSwitch key={name} form={form} name={name as `social_${string}`} title={title} />
          ))}
        </>
      )}
    </FormScroll>
  );
}

/**
 * A missing prev or next is what marks the first or the last step; StepCtrls knows no numbers.
 */
type CtrlsProps = { prev?: () => void; next?: () => void; form: AppForm<Values> };

/** The ways to the other steps; the last step joins instead. */
function StepCtrls({ prev, next, form }: CtrlsProps) {
  // "Dalej" is disabled whenever the form is invalid. The submit button is disabled only once a
  // try has been made and the form is still invalid, so the first press is possible in either
  // case.
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <View style={styles.buttons}>
        {prev && (
          <RoundButton
            icon="arrow-back-outline"
            label="Wstecz"
            action={prev}
            size={60}
            iconSize={24}
            style={styles.back}
          />
        )}
        <View style={styles.forward}>
          {next ? (
            <FormButton
              label="Dalej"
              icon="arrow-forward-outline"
              btnAction={next}
              disabled={!form.valid}
            />
          ) : (
            <SubmitButton
              form={form}
              label="Potwiedź i dołącz"
              icon="arrow-forward-outline"
              disabled={form.tried && !form.valid}
            />
          )}
        </View>
      </View>
      {!next && <Terms />}
    </View>
  );
}

/**
 * Shown under the buttons of the last step only, next to the press that means agreement.
 */
function Terms() {
  const styles = useStyles();
  return (
    <Text style={styles.terms}>
      {'Dołączając, potwierdzasz, że akceptujesz '}
      <TextLink address={`${settings.siteOrigin}/regulamin`}>regulamin</TextLink>
      {' naszej społeczności.'}
    </Text>
  );
}

/**
 * The forward part takes all the width that is left, so on the first step, without a back button,
 * it fills the row. The negative margin draws it closer to the back button.
 */
const useStyles = makeStyles((theme) => ({
  bar: { borderTopWidth: 1, borderTopColor: theme.borderColorLight, paddingVertical: 4 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  back: { marginLeft: 25, marginRight: -15, borderColor: theme.inputBorder },
  forward: { flex: 1 },
  terms: {
    paddingBottom: 8,
    paddingHorizontal: 25,
    fontSize: 12,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
}));
