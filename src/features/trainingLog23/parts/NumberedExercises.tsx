import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type { Tl23ExerciseItem, Tl23Item, Tl23LiveSeries } from '../records';
import { exerciseGroupsTitle, groupColor } from '../seriesTables';

/** Where an exercise stands in its workout. */
export type ExercisePlace = {
  /** Its path in the workout's form, such as "items[3].items[0]". */
  fieldKey: string;
  /** What people call it: "3", or "4A" for the first one of a group. */
  lp: string;
  /** The colour of its group. */
  color?: string;
  isLast: boolean;
};

type Props<Series extends Tl23LiveSeries> = {
  items: readonly Tl23Item<Series>[] | undefined;
  children: (exercise: Tl23ExerciseItem<Series>, place: ExercisePlace) => ReactNode;
  withGroupNotes?: boolean;
};

/**
 * A workout's exercises in their order, those of a group behind one bar. An entry that shows nothing still
 * counts in the numbers.
 */
export function NumberedExercises<Series extends Tl23LiveSeries>({
  items = [],
  children,
  withGroupNotes = true,
}: Props<Series>) {
  const styles = useStyles();
  return items.map((item, index) => {
    const fieldKey = `items[${index}]`;
    const lp = String(index + 1);
    if (item.type === 'exercise') {
      const isLast = index === items.length - 1;
      return <Fragment key={index}>{children(item, { fieldKey, lp, isLast })}</Fragment>;
    }
    if (item.type !== 'combined' && item.type !== 'circuit') return null;
    const color = groupColor[item.type];
    return (
      <View key={index}>
        <TextSemiBold style={styles.title}>{exerciseGroupsTitle[item.type]}</TextSemiBold>
        {withGroupNotes && Boolean(item.note) && <Text style={styles.note}>{item.note}</Text>}
        <View style={[styles.members, { borderColor: color }]}>
          {item.items.map((member, position) => {
            if (member.type !== 'exercise') return null;
            const place = {
              fieldKey: `${fieldKey}.items[${position}]`,
              lp: lp + String.fromCharCode(65 + position),
              color,
              isLast: position === item.items.length - 1,
            };
            return <Fragment key={position}>{children(member, place)}</Fragment>;
          })}
        </View>
      </View>
    );
  });
}

const useStyles = makeStyles((theme) => ({
  title: { marginTop: 12, fontSize: 17, color: theme.colorPrimary },
  note: { marginTop: 2, fontSize: 14, color: theme.colorSecondary },
  members: { marginTop: 8, paddingLeft: 10, borderLeftWidth: 3 },
}));
