/*
 * Collects what an order needs and places it, starting from the offer in the route's parameters
 * and the person's details in the store. The fields share one form: its rules check them, onSubmit
 * renames them for placeOrder, and the outcome decides whether to go on to the payment or back to
 * the price list. Birthday and Consents write into the same form, so nothing has to be gathered
 * from them before sending.
 */
import { useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormDivider } from '@/components/FormDivider';
import { FormInput } from '@/components/forms/FormInput';
import { FormRadio } from '@/components/forms/FormRadio';
import { InputBasic } from '@/components/InputBasic';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { TextSemiBold } from '@/components/TextSemiBold';
import { resting } from '@/components/forms/resting';
import { parseDate, toDay } from '@/core/dates/day';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppForm, type FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { navigate } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getOrderData } from '@/features/account/selectors';
import { fieldsSchema } from '@/features/accountSettings/fieldsSchema';
import { ageLimits, needsConsent } from './ageLimits';
import { Birthday } from './Birthday';
import { Consents } from './Consents';
import { OrderValidators, type OrderFormValues } from './orderValidators';
import { OTHER_ORDER_WAITS, placeOrder } from './placeOrder';
import { PromoPartner, SelectedOffer } from './SelectedOffer';

/** Everything between the price list and the payment. */
export function OrderFormScreen() {
  // The check stands in a component of its own because OrderForm reads the offer throughout;
  // returning early there, between its hooks, would break their order.
  const { offer } = useRouteParams('OrderForm') ?? {};
  return offer ? <OrderForm /> : null;
}

function OrderForm() {
  const styles = useStyles();
  const { offer, partner = null, promo = null } = useRouteParams('OrderForm');
  const person = useAppSelector(getOrderData);
  // ageLimits is passed, not called, so React runs it for the first render and the limits then
  // stay the same while the screen is open.
  const [limits] = useState(ageLimits);
  const close = useCloseScreen();

  // The account's details are only starting values. `marketing` starts as null when the question
  // needn't be put, which hides its checkbox and is sent as null.
  const form = useAppForm({
    // One at a time: who chooses another package while an order is on its way doesn't make a second one.
    of: 'order',
    defaultValues: {
      goal: person.goal,
      name: person.name,
      surname: person.surname,
      phone: withoutBlanks(person.phone),
      date: dayOf(person.birthday),
      marketing: person.askForMarketing ? false : null,
      attachment: '',
      terms: false,
    } as OrderFormValues,
    // A function of the values, because the attachment is required only while the chosen date
    // calls for consent. Birthday uses the same needsConsent and limits, so the rule and the
    // visible request for a photo agree.
    rules: ({ date }) =>
      v.object({
        ...OrderValidators,
        goal: v.string(),
        attachment: OrderValidators.attachment(needsConsent(date, limits)),
      }),
    // `goal` and `date` are taken out because the service knows them as plan_type and birthday. An
    // empty promo key goes as null, like a missing promo.
    onSubmit: async ({ goal, date, ...values }, key) => {
      const { id } = await placeOrder(key, {
        plan_type: goal,
        name: values.name,
        surname: values.surname,
        phone: values.phone,
        partner,
        promo: promo?.key || null,
        birthday: date,
        marketing: values.marketing,
        com_tn: offer.com_tn,
        attachment: values.attachment,
      });
      // The package goes along with the id so that onSaved can tell which offer the order was made
      // for.
      return { id, com_tn: offer.com_tn };
    },
    // The result may come from a form opened earlier for another package. If that one ordered
    // 'diet_3' and this one offers 'all_3', paying here would be for the wrong package, so the
    // screen closes instead.
    onSaved: ({ id, com_tn }) => {
      if (com_tn === offer.com_tn)
        navigate('OrderStatus', { orderId: id, shownPrice: offer.currentPrice });
      else close();
    },
    // The price list beneath shows the order that waits, to be paid or given up.
    onFailure: (failure) => (failure === OTHER_ORDER_WAITS ? close() : manageErrors(failure)),
  });
  const goal = useField(form, 'goal');

  // The button is disabled only after a first try: an untouched form must still accept a press, as
  // that is what brings up its errors.
  return (
    <FormScroll style={styles.screen}>
      <PromoPartner partner={partner} bonusDays={offer.extraDays} />
      <SelectedOffer offer={offer} promo={promo} />

      <View style={form.submitting && resting}>
        <TextSemiBold style={styles.title}>
          Poprawiając nawyki żywieniowe i dbając o zdrowie, chcę dodatkowo:
        </TextSemiBold>
        <View role="radiogroup">
          {fieldsSchema.userGoal._values.map(({ value, label }) => (
            <FormRadio
              key={value}
              label={label}
              value={value}
              selected={goal.value}
              onSelect={goal.onChange}
            />
          ))}
        </View>

        <TextSemiBold style={styles.title}>Podstawowe informacje</TextSemiBold>
        <FormInput form={form} name="name" label="Imię" checksOnLeave />
        <FormInput form={form} name="surname" label="Nazwisko" checksOnLeave />
        <InputBasic label="Adres- e-mail" value={person.email} onChange={ignore} disabled />
        <PhoneInput form={form} />

        <TextSemiBold style={styles.title}>Data urodzenia</TextSemiBold>
        <Birthday form={form} limits={limits} />
      </View>

      <FormDivider />
      <Consents form={form} />
      <FormDivider />
      <SubmitButton form={form} label="Kupuję i płacę" disabled={form.tried && !form.valid} />
    </FormScroll>
  );
}

type PhoneProps = { form: FormOf<OrderFormValues> };

/**
 * Blanks go at each change, so a pasted '+48 601 234 567' is held as '+48601234567', just as the
 * starting value is.
 */
function PhoneInput({ form }: PhoneProps) {
  const { onChange, ...phone } = useField(form, 'phone');
  return (
    <InputBasic
      {...phone}
      label="Twój numer telefonu"
      onChange={(text) => onChange(withoutBlanks(text))}
      keyboardType="phone-pad"
      maxLength={20}
    />
  );
}

/**
 * For the e-mail, which is shown from the account but is disabled and no field of the form.
 */
const ignore = () => undefined;
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/**
 * Brings the account's birthday into the form that the wheel writes. One that can't be read
 * becomes "", so the buyer has to pick a day.
 */
function dayOf(birthday: string): string {
  const date = parseDate(birthday);
  return date ? toDay(date) : '';
}

const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  title: {
    marginTop: 28,
    marginBottom: 8,
    marginHorizontal: 25,
    fontSize: 18,
    lineHeight: 24,
    color: theme.colorPrimary,
  },
}));
