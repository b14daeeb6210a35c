/*
 * Shows the challenges in progress once they have loaded, and below them links to those that are
 * over. useLoadedChallenges feeds the Loaded wrapper, while the lists and the count are read from
 * the store through selectors. With something active, the swipeable cards come first and then a
 * button for another challenge; otherwise EmptyList takes their place and brings its own button.
 * Each link opens the history with the type it stands for, and the success link also previews the
 * last finished challenge.
 */
import { ScrollView, View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TimeAgo } from '@/components/TimeAgo';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { describeChallenge } from '../describeChallenge';
import { openAddChallenge } from '../openAddChallenge';
import { ChallengesList } from '../parts/ChallengesList';
import type { ChallengeRecord } from '../records';
import { getActiveItems, getFailedCount, getLastFinished, getSuccessItems } from '../selectors';
import { EmptyList } from '../parts/EmptyList';
import { useLoadedChallenges } from '../useLoadedChallenges';

/** The user's challenges under way, and the ways to a new one and to those that are over. */
export default function ChallengesBrowseScreen() {
  const styles = useStyles();
  const challenges = useLoadedChallenges();
  const active = useAppSelector(getActiveItems);
  const completed = useAppSelector(getSuccessItems);
  const lastFinished = useAppSelector(getLastFinished);
  const failedCount = useAppSelector(getFailedCount);

  // The conditions compare with zero and don't use the bare number, because React renders a 0 as
  // text, and React Native accepts text only inside a Text.
  return (
    <View style={styles.screen}>
      <Loaded of={challenges}>
        <ScrollView contentContainerStyle={styles.content}>
          {active.length > 0 ? <ChallengesList items={active} /> : <EmptyList />}
          {active.length > 0 && (
            <FormButton
              label="Podejmij kolejne wyzwanie"
              icon="add-circle"
              btnAction={openAddChallenge}
            />
          )}
          {completed.length > 0 && (
            <HistoryLink
              title="Pomyślnie ukończone"
              type="success"
              amount={completed.length}
              challenge={lastFinished}
            />
          )}
          {failedCount > 0 && (
            <HistoryLink title="Niezrealizowane" type="failure" amount={failedCount} />
          )}
        </ScrollView>
      </Loaded>
    </View>
  );
}

/**
 * The title and the type travel together as params of the history route, so a caller passes the
 * pair that belongs together.
 */
type HistoryLinkProps = {
  title: 'Pomyślnie ukończone' | 'Niezrealizowane';
  type: 'success' | 'failure';
  amount: number;
  /** The last completed one. */
  challenge?: ChallengeRecord;
};

/**
 * The spoken label joins title and amount, as in "Pomyślnie ukończone, 1", and the tests find the
 * button by that exact name. The preview is drawn only when a challenge is passed.
 */
function HistoryLink({ title, type, amount, challenge }: HistoryLinkProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={`${title}, ${amount}`}
      onPress={() => navigate('ChallengesHistory', { title, type })}
      style={styles.link}
    >
      <View style={styles.linkHeader}>
        <TextSemiBold style={styles.linkTitle}>{title}</TextSemiBold>
        <View style={styles.count}>
          <TextSemiBold style={styles.countText}>{amount}</TextSemiBold>
        </View>
        <View style={styles.gap} />
        <Icon name="chevron-forward" size={24} color={theme.colorSecondary} />
      </View>
      {challenge && <LastFinished challenge={challenge} />}
    </PressableOpacity>
  );
}

/**
 * Takes title and picture from describeChallenge. A challenge the user has named has no picture
 * there, so its texts get the full width of the card.
 */
function LastFinished({ challenge }: { challenge: ChallengeRecord }) {
  const styles = useStyles();
  const { title, img } = describeChallenge(challenge);
  return (
    <View style={styles.last}>
      <View style={styles.lastTexts}>
        <TextSemiBold style={styles.lastCaption}>Ostatnio ukończone</TextSemiBold>
        <Text style={styles.lastTitle}>{title}</Text>
        <Text style={styles.lastText}>{`przez ${challenge.days} dni`}</Text>
        <TimeAgo time={challenge.end_date} style={styles.lastText} />
      </View>
      {img && <Picture placeholder={img} isWhole style={styles.lastPicture} />}
    </View>
  );
}

/**
 * The empty "gap" view takes the free width of the header and so pushes the chevron to the right
 * edge, while a long title shrinks before the count does. In "last", flatCard is spread first so
 * that the values after it win.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { gap: 12, paddingVertical: 16 },
  link: { marginHorizontal: 16 },
  linkHeader: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  linkTitle: { flexShrink: 1, fontSize: 18, color: theme.colorPrimary },
  count: {
    minWidth: 28,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: theme.actionPrimary,
  },
  countText: { fontSize: 15, textAlign: 'center', color: '#fff' },
  gap: { flex: 1 },
  last: { ...flatCard(theme), flexDirection: 'row', gap: 12, padding: 16 },
  lastTexts: { flex: 1, gap: 2 },
  lastCaption: { marginBottom: 4, fontSize: 14, color: theme.colorThird },
  lastTitle: { fontSize: 18, fontWeight: 'bold', color: theme.colorPrimary },
  lastText: { fontSize: 14, color: theme.colorSecondary },
  lastPicture: { width: 100, height: 100 },
}));
