/*
 * Shows the hours of one day as sections of checkboxes, one section for each group that
 * getHoursGroups makes out of the given slots. The groups are first narrowed to the person chosen,
 * if there is one, and an empty result puts a notice in place of the hint. No state is kept here:
 * what is checked or disabled is worked out from the choice at each render. A press sends an
 * update up through change, and the new choice comes back down as props.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { isSameId } from '@/core/lists/isSameId';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { StaffPicture } from '../parts/StaffPicture';
import type { CalendarSlot } from '../records';
import { isChosen, toggleSlot, type Booking } from './choice';
import { getHoursGroups, mayAddHour } from './hours';

type HoursProps = Booking & { terms: CalendarSlot[]; day: string };

/** A day's free hours by who leads them. */
export function FieldHours({ info, choice, change, terms, day }: HoursProps) {
  const styles = useStyles();
  // A limit of 0 counts as 1 here, because `||` replaces it, while 2 stays 2. A zero can get this
  // far: ReservationScreen keeps the form open for a booking that goes on, even when nothing more
  // may be reserved.
  const limit = info.maxReservations || 1;
  const { selectedPerson, selectedSlotsObj: chosen } = choice;
  // The first slot speaks for its whole group, so the slots of a group must share one person. With
  // nobody selected all groups pass. Ids go through isSameId because one id may come as the number
  // 1 in one place and as the text '1' in another.
  const groups = getHoursGroups(terms, day).filter(
    ({ items }) => selectedPerson === null || isSameId(items[0]?.person_id, selectedPerson.id),
  );
  return (
    <>
      <TextSemiBold style={styles.heading}>{formatDay(day, 'dd MMMM yyyy, EEEE')}</TextSemiBold>
      {groups.length > 0 ? (
        <Text style={styles.hint}>Wybierz godzinę z dostępnych poniżej</Text>
      ) : (
        <View style={styles.empty}>
          <Text style={styles.emptyText}>Brak dostępnych terminów. Proszę wybrać inną datę.</Text>
        </View>
      )}
      {groups.map(({ key, items }) => (
        <View key={key} style={styles.group}>
          <StaffSectionInfo slot={items[0]!} jobTitle={info.abilities[items[0]!.ability]?.title} />
          <View style={styles.buttons}>
            {items.map((slot) => {
              // One rule with two uses: asked with the chosen slots of this render it greys the
              // button out, and handed to toggleSlot it is there for the update itself, where a
              // second press before the next render has to be judged. With a limit of 2 and one
              // slot chosen, two quick presses add one slot, not two. A chosen hour is exempt from
              // the greying, or it could not be taken back once the limit is reached.
              const mayAdd = mayAddHour(slot, limit);
              return (
                <HourBtn
                  key={slot.id}
                  time={slot.time}
                  isChosen={isChosen(chosen, slot)}
                  disabled={!isChosen(chosen, slot) && !mayAdd(chosen)}
                  onPress={() => change(toggleSlot(slot, mayAdd))}
                />
              );
            })}
          </View>
        </View>
      ))}
    </>
  );
}

/**
 * The title is looked up by the ability of the group's first slot and is undefined for an ability
 * that info doesn't list; its line is then left out.
 */
type SectionInfoProps = { slot: CalendarSlot; jobTitle?: string };

/**
 * A missing person and an empty name both end in the same fallback text, as `||` catches either.
 */
function StaffSectionInfo({ slot, jobTitle }: SectionInfoProps) {
  const styles = useStyles();
  return (
    <View style={styles.leader}>
      <StaffPicture avatar={slot.person?.avatar} size={42} />
      <View style={styles.leaderTexts}>
        {Boolean(jobTitle) && <TextSemiBold style={styles.leaderJob}>{jobTitle}</TextSemiBold>}
        <Text style={styles.leaderName}>{slot.person?.name || 'Brak nazwy'}</Text>
      </View>
    </View>
  );
}

type HourProps = { time: string; isChosen: boolean; disabled: boolean; onPress: () => void };

/**
 * The prop is renamed to isOn so that it doesn't hide the isChosen function imported above.
 */
function HourBtn({ time, isChosen: isOn, disabled, onPress }: HourProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      role="checkbox"
      accessibilityLabel={time}
      accessibilityState={{ checked: isOn, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.hour, isOn && styles.chosenHour, disabled && styles.resting]}
    >
      <Icon
        name={isOn ? 'checkmark' : 'ellipse-outline'}
        size={18}
        color={isOn ? '#fff' : theme.accent}
      />
      <TextSemiBold style={[styles.hourText, isOn && styles.chosenHourText]}>{time}</TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * Later entries of a style array win, so chosenHour has to follow hour to replace its border
 * colour. Its blue and the white of the text and icon are fixed in both themes and belong
 * together.
 */
const useStyles = makeStyles((theme) => ({
  heading: { marginBottom: 8, fontSize: 18, color: theme.colorPrimary },
  hint: { marginBottom: 12, fontSize: 15, color: theme.colorSecondary },
  empty: {
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
  emptyText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorPrimary },
  group: { gap: 10, marginBottom: 18 },
  leader: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  leaderTexts: { flex: 1 },
  leaderJob: { fontSize: 16, color: theme.colorPrimary },
  leaderName: { fontSize: 15, color: theme.colorSecondary },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  hour: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.accent,
    borderRadius: 22,
  },
  chosenHour: { borderColor: '#0057ba', backgroundColor: '#0057ba' },
  hourText: { fontSize: 16, color: theme.colorPrimary },
  chosenHourText: { color: '#fff' },
  resting: { opacity: 0.4 },
}));
