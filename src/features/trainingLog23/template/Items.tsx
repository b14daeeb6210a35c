/*
 * Draws the editable list of a template, in which an entry is either a single exercise or a group
 * with exercises of its own. The components don't store the list: each change builds a new array
 * and passes it up through `onChange`, and the parent hands it back as `items`. A change inside a
 * group is first wrapped into a copy of the group, which then replaces the old one in the outer
 * list. The same menu and the same moving logic serve both levels. New exercises come from the
 * picker, which each add button opens for itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { PillButton } from '@/components/PillButton';
import { PopupMenu } from '@/components/PopupMenu';
import { Text } from '@/components/Text';
import { updateItemInArray } from '@/core/lists/updateItemInArray';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ExercisePicture } from '@/features/exercisesAtlas/ExercisePicture';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import { exerciseGroupsTitle, groupColor } from '../seriesTables';
import { ExercisePicker } from './ExercisePicker';
import {
  moved,
  newExercises,
  type EditedExercise,
  type EditedGroup,
  type EditedItem,
} from './templateItems';

type ListProps<Item> = { items: Item[]; onChange: (items: Item[]) => void };

/** A template's exercises and groups, to be put in order. */
export function Items({ items, onChange }: ListProps<EditedItem>) {
  return items.map((item, index) => {
    const place = placeOf(items, index, onChange);
    if (item.type === 'exercise') {
      return <Exercise key={item.key} item={item} previous={items[index - 1]} place={place} />;
    }
    // An item of another type draws nothing, but it stays in `items` and keeps its index, so moves
    // and `previous` still count it.
    if (item.type !== 'combined' && item.type !== 'circuit') return null;
    return (
      <ExerciseGroup
        key={item.key}
        group={item}
        place={place}
        onChange={(group) => onChange(updateItemInArray(items, group, index))}
      />
    );
  });
}

/** What an entry's menu does with its place in the list. */
type Place = { moveUp?: () => void; moveDown?: () => void; remove: () => void };

/**
 * Works for the outer list and for a group's members alike. In a list of three, index 0 has no
 * `moveUp`, index 2 has no `moveDown`, and index 1 can go to 0 or 2. A missing function is also
 * what disables the menu's entry. The functions hold the array of this render, so they must be
 * made anew whenever the list changes.
 */
const placeOf = <Item,>(
  items: Item[],
  index: number,
  onChange: (items: Item[]) => void,
): Place => ({
  moveUp: index > 0 ? () => onChange(moved(items, index, index - 1)) : undefined,
  moveDown: index < items.length - 1 ? () => onChange(moved(items, index, index + 1)) : undefined,
  // Removes by position and not by exercise id, so when an exercise stands twice in the list, only
  // the chosen one goes.
  remove: () => onChange(items.filter((_, position) => position !== index)),
});

type ExerciseProps = { item: EditedExercise; previous?: EditedItem; place: Place };

/** Neighbours of one category share a heading. An exercise that the atlas lacks only keeps its place. */
function Exercise({ item, previous, place }: ExerciseProps) {
  const styles = useStyles();
  const exercise = exercisesObj[item.exerciseId];
  if (!exercise) return null;
  // After a group, or at the start of a list, there is nothing to compare with, so the heading is
  // shown. Two neighbours of one category get it once; with a group between them it appears twice.
  const before = previous?.type === 'exercise' ? exercisesObj[previous.exerciseId] : undefined;
  const { title, image, categoryTitle } = exercise;
  return (
    <>
      {before?.categoryTitle !== categoryTitle && (
        <Text style={styles.category}>{categoryTitle}</Text>
      )}
      <View style={styles.row}>
        <ExercisePicture image={image} height={46} />
        <Text style={styles.title}>{title}</Text>
        <ExerciseMenu title={title} place={place} />
      </View>
    </>
  );
}

/**
 * Serves single exercises and whole groups; `title` goes into the spoken label, which tells the
 * menus apart.
 */
function ExerciseMenu({ title, place }: { title: string; place: Place }) {
  const { moveUp, moveDown, remove } = place;
  return (
    <PopupMenu
      label={`Opcje: ${title}`}
      inRow
      items={[
        { label: 'Przesuń w górę', icon: 'caret-up', onPress: moveUp, disabled: !moveUp },
        { label: 'Przesuń w dół', icon: 'caret-down', onPress: moveDown, disabled: !moveDown },
        { label: 'Usuń', icon: 'trash', onPress: remove },
      ]}
    />
  );
}

type GroupProps = { group: EditedGroup; place: Place; onChange: (group: EditedGroup) => void };

function ExerciseGroup({ group, place, onChange }: GroupProps) {
  const styles = useStyles();
  const { type, items } = group;
  const title = exerciseGroupsTitle[type];
  // The path of a change in a group: a member's menu or the add button gives the new members, this
  // puts them into a copy of the group, and Items sets that copy at the group's index. The key and
  // type stay the same, so React keeps the group mounted.
  const change = (members: EditedExercise[]) => onChange({ ...group, items: members });
  // Members are compared only with each other, so the first one shows its category heading
  // whatever stands above the group.
  return (
    <View style={styles.group}>
      <View style={styles.groupHeader}>
        <Heading size={17} style={styles.groupTitle}>
          {title}
        </Heading>
        <ExerciseMenu title={title} place={place} />
      </View>
      <View style={[styles.members, { borderLeftColor: groupColor[type] }]}>
        {items.map((item, index) => (
          <Exercise
            key={item.key}
            item={item}
            previous={items[index - 1]}
            place={placeOf(items, index, change)}
          />
        ))}
        <AddExercises
          label={`Dodaj ćwiczenie: ${title}`}
          color={groupColor[type]}
          handleAdd={(added) => change([...items, ...added])}
        />
      </View>
    </View>
  );
}

type AddProps = {
  label?: string;
  color?: string;
  handleAdd: (items: EditedExercise[]) => void;
};

/** The button that opens the atlas; what is chosen there goes to the end of its list. */
export function AddExercises({ label = 'Dodaj ćwiczenie', color, handleAdd }: AddProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Each add button has its own picker, so a choice kept after the system's back belongs to that
  // list alone.
  const [show, setShow] = useState(false);
  // The circuit's turquoise is light, so its caption and icon are black. Other colours, and the
  // theme's when none is given, get white.
  const isBright = color === groupColor.circuit;
  // The visible caption is the same everywhere. `spoken` carries the longer label, so that a
  // screen reader can tell a group's button from the others.
  return (
    <>
      <PillButton
        label="Dodaj ćwiczenie"
        spoken={label}
        icon="add-outline"
        iconSize={22}
        color={color ?? theme.actionPrimary}
        textColor={isBright ? '#000' : '#fff'}
        height={48}
        fontSize={16}
        onPress={() => setShow(true)}
        style={styles.add}
      />
      <ExercisePicker
        show={show}
        handleClose={() => setShow(false)}
        addExercises={(ids) => handleAdd(newExercises(ids))}
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  category: {
    marginTop: 14,
    marginBottom: 2,
    fontSize: 13,
    textTransform: 'uppercase',
    color: theme.colorThird,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  group: { marginTop: 18 },
  groupHeader: { flexDirection: 'row', alignItems: 'center' },
  groupTitle: { flex: 1 },
  members: { marginLeft: 4, paddingLeft: 14, borderLeftWidth: 4 },
  add: { flexGrow: 1, marginVertical: 12 },
}));
