/*
 * Lets a length of time be typed in separate parts and turns the texts into numbers. The texts
 * themselves belong to the caller: `TimeFields` hands back a full new object on each change, and
 * `useTimeFields` checks that object on every render and names the wrong parts, which go back into
 * the fields.
 */
import { Fragment } from 'react';
import * as v from 'valibot';
import { FramedInput } from '@/components/forms/FramedInput';
import { TextSemiBold } from '@/components/TextSemiBold';
import { readDecimal } from '@/core/numbers/decimals';
import { makeStyles } from '@/core/theme/makeStyles';

type Typed = Record<string, string>;

/** What is wrong with the fields, and the numbers in them; an empty field is 0. */
export function useTimeFields<Values extends Typed>(rules: v.GenericSchema<Values>, typed: Values) {
  const issues = v.safeParse(rules, typed).issues ?? [];
  return {
    wrong: issues.map(({ path }) => String(path?.[0]?.key)),
    // Call it once nothing is wrong: a text that gives no number is read as 0 as well. "5," gives
    // 5.
    read: () =>
      Object.fromEntries(
        Object.entries(typed).map(([part, text]) => [part, readDecimal(text) ?? 0]),
      ) as Record<keyof Values, number>,
  };
}

type Props<Values extends Typed> = {
  /** By part, in their order. */
  labels: Record<keyof Values, string>;
  /**
   * Needs a text for each part that has a label.
   */
  typed: Values;
  onChange: (typed: Values) => void;
  wrong: readonly string[];
};

/** Hours, minutes and seconds side by side. */
export function TimeFields<Values extends Typed>({
  labels,
  typed,
  onChange,
  wrong,
}: Props<Values>) {
  const styles = useStyles();
  // The order of the labels is the order of the fields, and a colon precedes each but the first.
  return Object.entries(labels).map(([part, label], index) => (
    <Fragment key={part}>
      {index > 0 && <TextSemiBold style={styles.colon}>:</TextSemiBold>}
      <FramedInput
        label={label}
        value={typed[part]!}
        onChange={(text) => onChange({ ...typed, [part]: text })}
        isWrong={wrong.includes(part)}
        maxLength={2}
        placeholder="00"
      />
    </Fragment>
  ));
}

const useStyles = makeStyles((theme) => ({
  colon: { fontSize: 18, color: theme.colorPrimary },
}));
