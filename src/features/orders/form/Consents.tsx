/*
 * Shows the consents of the order form as checkboxes bound to its `marketing` and `terms` fields.
 * FormCheckbox gets the form and a field's name, so this component passes no values on itself and
 * reads only whether the offers are to be asked about.
 */
import { FormCheckbox } from '@/components/forms/FormCheckbox';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import type { FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';
import { marketingDescription } from '@/features/account/marketingDescription';
import { marketingLabel } from './gifts';
import type { OrderFormValues } from './orderValidators';

/** What somebody who orders agrees to: offers, unless they have done so before, and the terms of use. */
export function Consents({ form }: { form: FormOf<OrderFormValues> }) {
  const styles = useStyles();
  // Null means that the question isn't put, false that it is put and not agreed to. The comparison
  // has to be with null: a test for truth would hide the box until it was ticked.
  const isAskedForMarketing = useField(form, 'marketing').value !== null;
  const look = { isFilled: true, size: BOX, style: styles.consent };
  return (
    <>
      {isAskedForMarketing && (
        <>
          <FormCheckbox form={form} name="marketing" {...look}>
            <Text style={styles.text}>{marketingLabel}</Text>
          </FormCheckbox>
          <Text style={styles.description}>{marketingDescription}</Text>
        </>
      )}
      <FormCheckbox
        form={form}
        name="terms"
        label="Akceptuję warunki regulaminu Tervanta"
        {...look}
      >
        <Text style={styles.text}>
          Akceptuję warunki{' '}
          <TextLink address={`${settings.siteOrigin}/regulamin`} style={styles.link}>
            regulaminu
          </TextLink>{' '}
          Tervanta
        </Text>
      </FormCheckbox>
    </>
  );
}

/**
 * Serves as the size of the box and in the left margin of the description, 25 + 28 + 12 = 65, so
 * changing it moves both.
 */
const BOX = 28;

const useStyles = makeStyles((theme) => ({
  consent: { marginHorizontal: 25, marginVertical: 6 },
  text: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  link: { color: theme.accent },
  description: {
    marginTop: -6,
    marginBottom: 6,
    marginLeft: 25 + BOX + 12,
    marginRight: 25,
    fontSize: 12,
    lineHeight: 16,
    color: theme.inputPlaceholder,
  },
}));
