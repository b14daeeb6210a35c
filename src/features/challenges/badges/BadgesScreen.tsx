/*
 * Shows the signed-in user's badges as a scrolling grid, with the default of four to a row and no
 * limit on the tiles, so the card pages through the same badges that are drawn.
 */
import { ScrollView } from 'react-native';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { BadgeTiles } from './BadgeTiles';
import { getUserBadges } from './badges';

/** All badges there are; those that the user hasn't earned yet are locked. */
export default function BadgesScreen() {
  const styles = useStyles();
  // `false` asks for table order, so a badge keeps its place in the grid when it is earned.
  const badges = useAppSelector((state) => getUserBadges(state, false));
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <BadgeTiles badges={badges} />
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 11 },
}));
