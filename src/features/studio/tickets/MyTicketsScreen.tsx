/*
 * Loads the user's tickets and spreads them over three tabs by `category` and, within a tab, over
 * collapsible sections by `type`. All of them come in one list, so changing the tab only filters
 * it anew and requests nothing. `TicketsTab` drops the sections that would be empty, and each
 * remaining one keeps for itself whether it is open.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded } from '@/core/loading/useLoaded';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { StudioTicket } from '../records';
import { fetchMyTicketsAPI } from '../requests';

/**
 * The keys are compared with `ticket.category`, so they have to be the service's own words. A
 * ticket with another category appears in none of the tabs.
 */
const tabs = [
  { key: 'open', label: 'Dostępne' },
  { key: 'used', label: 'Wykorzystane' },
  { key: 'expired', label: 'Wygasłe' },
] as const;

/**
 * The order here is the order on the screen. A ticket whose type isn't listed is shown nowhere,
 * and the labels must differ because they also serve as React keys.
 */
const sections = [
  { type: 'normal', label: 'Indywidualne' },
  { type: 'for_couples', label: 'Dla par' },
  { type: 'group', label: 'Na zajęcia grupowe' },
  { type: 'free', label: 'Darmowe' },
] as const;

/** The user's entries: what is left of them and where the others went. */
export default function MyTicketsScreen() {
  const styles = useStyles();
  const tickets = useLoaded(fetchMyTicketsAPI, { onFailure: checkAuthError, eachVisit: true });
  // A position in `tabs`, so the screen starts on the open tickets.
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.screen}>
      <Loaded of={tickets}>
        {(items) => (
          <SwipeTabs
            tabs={tabs}
            index={index}
            onChange={setIndex}
            renderPage={(category) => <TicketsTab items={items} category={category} />}
          />
        )}
      </Loaded>
    </View>
  );
}

function TicketsTab({ items, category }: { items: StudioTicket[]; category: string }) {
  const styles = useStyles();
  const theme = useTheme();
  // Empty sections are removed before positions are counted. If a tab has only group and free
  // tickets, the group section gets position 0 and is the one that starts open.
  const filled = sections
    .map(({ type, label }) => ({
      label,
      tickets: items.filter((ticket) => ticket.category === category && ticket.type === type),
    }))
    .filter(({ tickets }) => tickets.length > 0);

  // Also reached when the tab does have tickets but none of a listed type.
  if (filled.length === 0) {
    return (
      <View style={styles.empty}>
        <Icon name="close-outline" size={64} color={theme.colorThird} />
        <TextSemiBold style={styles.emptyText}>Brak dostępnych wejść</TextSemiBold>
      </View>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.sections}>
      {filled.map(({ label, tickets }, position) => (
        <TicketsSection
          key={label}
          label={label}
          tickets={tickets}
          initialExpanded={position === 0}
        />
      ))}
    </ScrollView>
  );
}

type SectionProps = { label: string; tickets: StudioTicket[]; initialExpanded: boolean };

function TicketsSection({ label, tickets, initialExpanded }: SectionProps) {
  const styles = useStyles();
  const theme = useTheme();
  // `initialExpanded` counts only at mounting. If a reload puts another section in first place,
  // one that is already there stays open or closed as the user left it.
  const [isOpen, setOpen] = useState(initialExpanded);
  return (
    <View>
      <PressableOpacity
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.sectionHeader}
      >
        <TextSemiBold style={styles.sectionTitle}>{`${label} (${tickets.length})`}</TextSemiBold>
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={24}
          color={theme.colorSecondary}
        />
      </PressableOpacity>
      <Collapsible isOpen={isOpen}>
        <View style={styles.tickets}>
          {tickets.map((ticket) => (
            <Ticket key={ticket.id} ticket={ticket} />
          ))}
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * Parts that the service left out are skipped. Whether the ticket is expired comes from
 * `isExpired` alone; it isn't worked out from `expireDate`, so the two are shown independently.
 */
function Ticket({ ticket }: { ticket: StudioTicket }) {
  const styles = useStyles();
  const { id, isShared, createDate, expireDate, used, isExpired } = ticket;
  // The title and host of the visit are joined from what is there: 'Joga' and 'Ewa' give "Joga
  // (Ewa)", a host alone gives "(Ewa)", and neither gives an empty text without stray brackets.
  return (
    <View style={styles.ticket}>
      <View style={styles.row}>
        <Text style={styles.small}>{`#${id}`}</Text>
        {isShared && <Text style={styles.small}>(Udostępniony)</Text>}
      </View>
      {createDate && <DateRow label="Data utworzenia" date={createDate} />}
      {expireDate && <DateRow label="Data ważności" date={expireDate} />}
      {used && (
        <View style={styles.used}>
          <TextSemiBold style={styles.text}>Wykorzystane</TextSemiBold>
          <Text style={styles.text}>{used.whenDate}</Text>
          <Text style={styles.text}>
            {[used.calendarTitle, used.calenadrHost && `(${used.calenadrHost})`]
              .filter(Boolean)
              .join(' ')}
          </Text>
        </View>
      )}
      {isExpired && <TextSemiBold style={styles.expired}>Przedawnione</TextSemiBold>}
    </View>
  );
}

/**
 * Prints the date exactly as it was received, without parsing or formatting.
 */
function DateRow({ label, date }: { label: string; date: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{label}</Text>
      <Text style={styles.text}>{date}</Text>
    </View>
  );
}

/**
 * `row` may wrap, so with a large font the date moves below its label instead of being squeezed.
 * The expiry note has its own red for the light theme and takes the theme's `danger` otherwise.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  emptyText: { fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  sections: { padding: 16 },
  sectionHeader: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  sectionTitle: { flex: 1, fontSize: 18, color: theme.colorPrimary },
  tickets: { gap: 8, paddingBottom: 12 },
  ticket: { ...flatCard(theme), gap: 4, padding: 14, borderRadius: 12 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  small: { fontSize: 13, color: theme.colorThird },
  text: { fontSize: 15, color: theme.colorPrimary },
  used: {
    gap: 2,
    marginTop: 6,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  expired: { fontSize: 15, color: theme.mode === 'light' ? '#d81212' : theme.danger },
}));
