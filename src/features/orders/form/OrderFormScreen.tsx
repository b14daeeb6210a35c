import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { DateWheel } from '@/components/dateWheel/DateWheel';
import { ErrorText } from '@/components/ErrorText';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormDivider } from '@/components/FormDivider';
import { FormInput } from '@/components/forms/FormInput';
import { FormRadio } from '@/components/forms/FormRadio';
import { InputBasic } from '@/components/InputBasic';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { TextSemiBold } from '@/components/TextSemiBold';
import { sendOnce } from '@/core/api/sendOnce';
import { attempt } from '@/core/attempt';
import { parseDate, toDay } from '@/core/dates/day';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { navigate } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { uuidv4 } from '@/core/uuidv4';
import { marketingDescription } from '@/features/account/marketingDescription';
import { profileChanges } from '@/features/account/profileChanges';
import { getOrderData } from '@/features/account/selectors';
import { fieldsSchema } from '@/features/accountSettings/fieldsSchema';
import { removePromoData } from '../promoData';
import { orderStatus, statusOf, type Order, type OrderCreateRequest } from '../records';
import { createOrderAPI, getOrdersAPI } from '../requests';
import { AttachmentRequired } from './AttachmentRequired';
import { ageLimits } from './ageLimits';
import { Checkbox } from './Checkbox';
import { marketingLabel } from './gifts';
import { OrderValidators } from './orderValidators';
import { PromoPartner, SelectedOffer } from './SelectedOffer';

type OrderFormValues = {
  goal: string;
  name: string;
  surname: string;
  phone: string;
  /** The birthday, "" until it is known. */
  date: string;
  /** Null for somebody who has agreed already and isn't asked. */
  marketing: boolean | null;
  /** The parents' consent as a data address. */
  attachment: string;
  terms: boolean;
};

/** Everything between the price list and the payment. */
export function OrderFormScreen() {
  const { offer } = useRouteParams('OrderForm') ?? {};
  return offer ? <OrderForm /> : null;
}

function OrderForm() {
  const styles = useStyles();
  const { offer, partner = null, promo = null } = useRouteParams('OrderForm');
  const person = useAppSelector(getOrderData);
  const [limits] = useState(ageLimits);
  const [key] = useState(uuidv4);
  const needsConsent = (birthday: string) => birthday > limits.adultSince;

  const form = useAppForm<OrderFormValues>({
    defaultValues: {
      goal: person.goal,
      name: person.name,
      surname: person.surname,
      phone: withoutBlanks(person.phone),
      date: dayOf(person.birthday),
      marketing: person.askForMarketing ? false : null,
      attachment: '',
      terms: false,
    },
    rules: ({ date }) =>
      v.object({
        ...OrderValidators,
        goal: v.string(),
        attachment: OrderValidators.attachment(needsConsent(date)),
      }),
    onSubmit: async ({ goal, date, terms: _, ...values }) => {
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
      await attempt(removePromoData);
      navigate('OrderStatus', { orderId: id });
    },
  });
  const goal = useField(form, 'goal');
  const date = useField(form, 'date');
  const marketing = useField(form, 'marketing');
  const attachment = useField(form, 'attachment');
  const terms = useField(form, 'terms');

  // The consent is asked for at once, not only after a press on the button.
  const asksForConsent = needsConsent(date.value);
  const checkForm = useEffectEvent(() => form.check());
  useEffect(() => {
    if (asksForConsent) void checkForm();
  }, [asksForConsent]);

  return (
    <FormScroll style={styles.screen}>
      <PromoPartner partner={partner} bonusDays={offer.extraDays} />
      <SelectedOffer offer={offer} promo={promo} />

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
      <DateWheel
        value={parseDate(date.value) ?? limits.shownFirst}
        earliest={limits.earliest}
        latest={limits.latest}
        onChange={(picked) => date.onChange(toDay(picked))}
      />
      {date.touched && date.error !== undefined && (
        <ErrorText text={date.error} style={styles.error} />
      )}
      {asksForConsent && (
        <AttachmentRequired
          value={attachment.value}
          onChange={attachment.onChange}
          error={attachment.error}
        />
      )}

      <FormDivider />
      {marketing.value !== null && (
        <Checkbox
          selected={marketing.value}
          label={marketingLabel}
          description={marketingDescription}
          onChange={marketing.onChange}
        />
      )}
      <Checkbox
        type="terms"
        selected={terms.value}
        onChange={terms.onChange}
        error={terms.error}
        touched={form.tried}
      />
      <FormDivider />
      <SubmitButton form={form} label="Kupuję i płacę" disabled={form.tried && !form.valid} />
    </FormScroll>
  );
}

type PhoneProps = { form: ReturnType<typeof useAppForm<OrderFormValues>> };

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

const ignore = () => undefined;
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

function dayOf(birthday: string): string {
  const date = parseDate(birthday);
  return date ? toDay(date) : '';
}

/** Orders begin while there is no unpaid one, so the unpaid one is what was just made. */
async function findUnpaidOrder(): Promise<Order | undefined> {
  const { orders = [] } = await getOrdersAPI(1);
  return orders.find((order) => statusOf(order) === orderStatus.unpaid);
}

/** One form makes one order, whatever becomes of the answers and however often it is sent. */
const placeOrder = (key: string, request: OrderCreateRequest): Promise<Order> =>
  sendOnce(key, {
    change: 'nothing to correct',
    send: async () => {
      const { Order: made } = await createOrderAPI(request);
      profileChanges.noteUnseen(); // the order has changed name, birthday and consent there
      const order = made?.id ? made : await findUnpaidOrder();
      if (!order) throw {}; // shown as any failure without a text
      return order;
    },
    find: findUnpaidOrder,
  });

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
  error: { marginHorizontal: 25, fontSize: 14, color: theme.danger },
}));
