/*
 * Draws a radio group with one chip for anybody, followed by one for each person given. The parent
 * owns the choice: it passes the chosen person in, and a press hands the new one to onChoose
 * without changing anything here. Null stands for anybody on the way in and on the way out.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { isSameId } from '@/core/lists/isSameId';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { StaffPicture } from '../parts/StaffPicture';
import type { CalendarPerson } from '../records';

type StaffProps = {
  heading: string;
  people: CalendarPerson[];
  /**
   * Null is a real choice here, not a missing one: it checks the first chip.
   */
  chosen: CalendarPerson | null;
  onChoose: (person: CalendarPerson | null) => void;
};

/** With whom: anybody, or one of those who have a free hour. */
export function FieldStaff({ heading, people, chosen, onChoose }: StaffProps) {
  const styles = useStyles();
  const theme = useTheme();
  // A plain function called while rendering, not a component, so it must not use hooks. It sets
  // the key itself; the chip for anybody gets the text 'undefined', which stays unique as long as
  // each person has an id.
  const chip = (person: CalendarPerson | null, name: string, picture: React.ReactNode) => {
    // Null has no id to compare, so the two cases are told apart first. With person 1 chosen, the
    // chip of person 1 is active, whether the ids are numbers or texts, and the one for anybody is
    // not.
    const isActive = person === null ? chosen === null : isSameId(person.id, chosen?.id);
    return (
      <PressableOpacity
        key={String(person?.id)}
        role="radio"
        accessibilityLabel={name}
        accessibilityState={{ checked: isActive }}
        onPress={() => onChoose(person)}
        style={[styles.person, isActive && styles.chosenPerson]}
      >
        {picture}
        <Text style={styles.personName}>{name}</Text>
      </PressableOpacity>
    );
  };
  return (
    <View role="radiogroup" aria-label={heading} style={styles.staff}>
      <TextSemiBold style={styles.heading}>{heading}</TextSemiBold>
      <View style={styles.people}>
        {chip(null, 'Dowolny', <Icon name="people" size={24} color={theme.colorSecondary} />)}
        {people.map((person) =>
          chip(
            person,
            person.name || 'Brak nazwy',
            <StaffPicture avatar={person.avatar} size={32} />,
          ),
        )}
      </View>
    </View>
  );
}

/**
 * The light blue behind a chosen chip would be too bright under the light text of a dark theme,
 * hence a second colour by mode.
 */
const useStyles = makeStyles((theme) => ({
  heading: { marginBottom: 8, fontSize: 18, color: theme.colorPrimary },
  staff: { marginBottom: 16 },
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 22,
  },
  chosenPerson: {
    borderColor: '#2d8dfd',
    backgroundColor: theme.mode === 'light' ? '#e7f2ff' : '#1d3048',
  },
  personName: { fontSize: 15, color: theme.colorPrimary },
}));
