/*
 * Lays out a profile record as titled sections on one scrolling page: personal data first, then
 * badges, then challenges. Two numbers in `profile.perm` decide whether badges and challenges
 * appear at all, while a personal field is hidden simply by having no value. The components here
 * keep no state of their own; the record is handed down from section to row. The lookup of a
 * challenge's title is exported for use elsewhere too.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '@/components/Heading';
import { FoldingList } from '@/components/tabs/FoldingList';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { getGrantedBadges } from '@/features/challenges/badges/badges';
import { BadgeTiles } from '@/features/challenges/badges/BadgeTiles';
import { ChallengesList } from '@/features/challenges/parts/ChallengesList';
import { HistoryItem } from '@/features/challenges/parts/HistoryItem';
import { categories } from '@/features/challenges/tables';
import type { ProfileRecord } from '../records';

/**
 * Also the filter for this row: a missing or other gender finds no entry here, and the row for an
 * undefined value isn't drawn.
 */
const GENDERS: Record<string, string> = { male: 'Mężczyzna', female: 'Kobieta' };

/** What a member shows of themselves: data, badges and challenges. */
export function ContentInfo(data: ProfileRecord) {
  // There are no items, so `renderItem` has nothing to draw. The whole page is the list's header,
  // which lets it scroll as a folding tab does.
  return <FoldingList data={[]} renderItem={null} ListHeaderComponent={<Sections {...data} />} />;
}

function Sections({ profile, social, challenges }: ProfileRecord) {
  const styles = useStyles();
  // The bottom inset is added to the fixed 80, so an inset of 34 gives 114 and the last section
  // can scroll clear of the screen's edge.
  const { bottom } = useSafeAreaInsets();
  const { perm, name, gender, age, weight, address_city: city } = profile;
  // Tests for falsy values, in step with the rows below: an age or weight of 0 counts as not
  // shown, and its row is left out too. With a weight of 70 alone, the row "70 kg" appears and the
  // note doesn't.
  const showsNothing = !(name || gender || age || weight || city);
  return (
    <View style={{ paddingBottom: bottom + 80 }}>
      <Section title="O profilu">
        <InfoParam label="Imię i nazwisko" value={profile.name} />
        <InfoParam label="Płeć" value={GENDERS[profile.gender ?? '']} />
        <InfoParam label="Wiek" value={profile.age ? `${profile.age} lat` : undefined} />
        <InfoParam label="Waga" value={profile.weight ? `${profile.weight} kg` : undefined} />
        <InfoParam label="Miasto" value={profile.address_city} />
        {showsNothing && (
          <Text style={[styles.value, styles.padded]}>Użytkownik nie pokazuje danych o sobie.</Text>
        )}
      </Section>
      {perm.badges > 0 && (
        <Section title="Zdobyte odznaki" count={social.badges.length}>
          <View style={styles.badges}>
            <BadgeTiles badges={getGrantedBadges(social.badges)} />
          </View>
        </Section>
      )}
      {perm.challenges > 0 && (
        <Section title="Wyzwania">
          <InfoChallenges data={challenges} gender={profile.gender} />
        </Section>
      )}
    </View>
  );
}

type ChallengesProps = { data: ProfileRecord['challenges']; gender?: string };

/**
 * The running challenges and the last finished one appear only if there are any; the latter needs
 * both a count above 0 and the record itself. The general section is there in any case, since its
 * two counts are worth showing even at 0.
 */
function InfoChallenges({ data, gender }: ChallengesProps) {
  const styles = useStyles();
  const { active, lastFinished, finished, failed, mostFrequentlyUndertaken: favorite } = data;
  return (
    <>
      {active.length > 0 && (
        <Section title="Obecnie trwające" count={active.length} isInner>
          <ChallengesList items={active} noActions />
        </Section>
      )}
      {finished > 0 && lastFinished && (
        <Section title="Ostatnie ukończone" isInner>
          <View style={styles.padded}>
            <HistoryItem item={lastFinished} gender={gender} />
          </View>
        </Section>
      )}
      <Section title="Ogólne" isInner>
        {favorite && (
          <View style={styles.largeParam}>
            <TextSemiBold style={styles.label}>Najczęściej podejmowane wyzwanie</TextSemiBold>
            <Text style={styles.value}>{getChallengeTitle(favorite)}</Text>
          </View>
        )}
        <InfoParam label="Ukończone" value={finished} />
        <InfoParam label="Niezrealizowane" value={failed} />
      </Section>
    </>
  );
}

/**
 * The test for "custom" sits inside the search, so that type matches no category even if the table
 * has one for it. It gets the fallback title, as does a type that the table doesn't know.
 */
export const getChallengeTitle = (type: string): string =>
  categories.find(({ api_type }) => api_type === type && type !== 'custom')?.label ||
  'Wyzwania własne';

type SectionProps = { title: string; count?: number; isInner?: boolean; children: ReactNode };

/**
 * The bubble depends on whether a count was passed, not on its size: a member without badges gets
 * a 0, and a section without a count gets no bubble. Inner sections have a smaller heading and a
 * paler, outlined bubble.
 */
function Section({ title, count, isInner = false, children }: SectionProps) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Heading size={isInner ? 16 : 18}>{title}</Heading>
        {count !== undefined && (
          <View style={[styles.bubble, isInner && styles.innerBubble]}>
            <TextSemiBold style={[styles.count, isInner && styles.innerCount]}>
              {count}
            </TextSemiBold>
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

/** A row for what is there; what somebody hides has none. */
function InfoParam({ label, value }: { label: string; value?: string | number }) {
  const styles = useStyles();
  // A plain falsy test would also drop 0, and with it "Ukończone 0". That is why callers turn an
  // age or weight of 0 into undefined themselves, or the row would read "0 lat".
  if (value === undefined || value === '') return null;
  return (
    <View style={styles.param}>
      <TextSemiBold style={[styles.label, styles.column]}>{label}</TextSemiBold>
      <Text style={[styles.value, styles.filling]}>{value}</Text>
    </View>
  );
}

/**
 * The labels' minimum width lines up the values of different rows. `minWidth: 0` lets a long value
 * shrink and wrap in a browser, where a flex item otherwise won't get narrower than its longest
 * word. The inner styles are applied after the common ones and override their colours.
 */
const useStyles = makeStyles((theme) => ({
  section: { paddingTop: 20 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    paddingHorizontal: 16,
  },
  bubble: {
    minWidth: 26,
    alignItems: 'center',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: theme.colorPrimary,
  },
  innerBubble: {
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  count: { fontSize: 13, color: theme.bgLight },
  innerCount: { color: theme.colorPrimary },
  badges: { paddingHorizontal: 11 },
  padded: { paddingHorizontal: 16 },
  param: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  largeParam: { gap: 4, marginBottom: 18, paddingHorizontal: 16 },
  column: { minWidth: 140 },
  filling: { flex: 1, minWidth: 0 },
  label: { fontSize: 15, color: theme.colorPrimary },
  value: { fontSize: 15, color: theme.colorPrimary },
}));
