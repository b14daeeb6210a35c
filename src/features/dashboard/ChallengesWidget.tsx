/*
 * Shows the running challenges, or an invitation in their place, between a header and a link to
 * the history. The loading state and the list come from two hooks: `Loaded` gets the first and
 * wraps only the middle, so header and link are drawn meanwhile. The link opens a screen nested in
 * another tab; `initial: false` keeps that tab's first screen beneath it, so going back has
 * somewhere to lead.
 */
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Loaded } from '@/components/Loaded';
import { TextButton } from '@/components/TextButton';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { EmptyList } from '@/features/challenges/parts/EmptyList';
import { openAddChallenge } from '@/features/challenges/openAddChallenge';
import { ChallengesList } from '@/features/challenges/parts/ChallengesList';
import { getActiveItems } from '@/features/challenges/selectors';
import { useLoadedChallenges } from '@/features/challenges/useLoadedChallenges';
import { WidgetLink } from './WidgetLink';

/** The challenges under way, whatever day is chosen. */
export default function ChallengesWidget() {
  const styles = useStyles();
  const theme = useTheme();
  const challenges = useLoadedChallenges();
  // Also decides on the header's button, outside of `Loaded`: with an empty list the button is
  // absent.
  const running = useAppSelector(getActiveItems);
  return (
    <View>
      <View style={styles.header}>
        <Heading size={16}>Twoje wyzwania</Heading>
        {running.length > 0 && (
          <TextButton
            label="Podejmij kolejne"
            icon="add-circle"
            iconSize={20}
            color={theme.colorPrimary}
            fontSize={12}
            onPress={openAddChallenge}
          />
        )}
      </View>
      {/* The same shape from the first moment on: nothing below moves. */}
      <View style={{ aspectRatio: 2 }}>
        <Loaded of={challenges} small>
          {running.length > 0 ? <ChallengesList items={running} noImgs /> : <EmptyList />}
        </Loaded>
      </View>
      <View style={styles.link}>
        <WidgetLink
          label="Zobacz historię wyzwań"
          image="navChallenges"
          handlePress={() => navigate('TabMore', { screen: 'ChallengesBrowse', initial: false })}
        />
      </View>
    </View>
  );
}

/**
 * The header's least height of 44 keeps its room while the button is absent. Where heading and
 * button don't fit side by side, the button wraps to a second line.
 */
const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    minHeight: 44,
    marginTop: 12,
    paddingHorizontal: 16,
  },
  link: { paddingHorizontal: 16 },
}));
