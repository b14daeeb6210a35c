/*
 * Ties the date wheel and the parents' consent to the order form. A picked date is written into
 * the form as a day, and needsConsent judges it anew at each render, which shows or hides the
 * attachment. The error of the date waits until the field is touched, while that of the attachment
 * shows as soon as there is one.
 */
import { useEffect, useEffectEvent } from 'react';
import { DateWheel } from '@/components/dateWheel/DateWheel';
import { ErrorText } from '@/components/ErrorText';
import { parseDate, toDay } from '@/core/dates/day';
import type { AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useTheme } from '@/core/theme/useTheme';
import { needsConsent, type AgeLimits } from './ageLimits';
import { AttachmentRequired } from './AttachmentRequired';
import type { OrderFormValues } from './orderValidators';

type Props = { form: AppForm<OrderFormValues>; limits: AgeLimits };

/** When the buyer was born, and the parents' consent if that is too short ago. */
export function Birthday({ form, limits }: Props) {
  const { danger } = useTheme();
  const date = useField(form, 'date');
  const attachment = useField(form, 'attachment');

  // The consent is asked for at once, not only after a press on the button.
  const asksForConsent = needsConsent(date.value, limits);
  // Reads the latest form without being a dependency of the effect, so the check runs when the
  // need for consent arises and not at each render.
  const checkForm = useEffectEvent(() => form.check());
  useEffect(() => {
    if (asksForConsent) void checkForm();
  }, [asksForConsent]);

  // Without a readable date the wheel stands at shownFirst, but the form's field stays as it is
  // until a day is picked.
  return (
    <>
      <DateWheel
        value={parseDate(date.value) ?? limits.shownFirst}
        earliest={limits.earliest}
        latest={limits.latest}
        onChange={(picked) => date.onChange(toDay(picked))}
      />
      {date.touched && date.error !== undefined && (
        <ErrorText
          text={date.error}
          style={{ marginHorizontal: 25, fontSize: 14, color: danger }}
        />
      )}
      {asksForConsent && (
        <AttachmentRequired
          value={attachment.value}
          onChange={attachment.onChange}
          error={attachment.error}
        />
      )}
    </>
  );
}
