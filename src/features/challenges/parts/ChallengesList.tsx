/*
 * Lays out active challenges as a horizontal strip of cards that snaps from one to the next. Each
 * card gets its title, colour and picture from describeChallenge, runs a Timer to its end date and
 * may carry a button that gives the challenge up. Confirming that dispatches cancel with the
 * challenge's id. The flags noImgs and noActions pass through the list unchanged to every card.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { snapping } from '@/components/pager/snapping';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { cancel } from '../actions';
import { describeChallenge } from '../describeChallenge';
import type { ChallengeRecord } from '../records';
import { daysToLabel } from '../tables';
import { LARGEST, Timer } from './Timer';

type ListProps = {
  items?: ChallengeRecord[];
  noImgs?: boolean;
  /** Hides the button that gives a challenge up. */
  noActions?: boolean;
};

const MARGIN = 16;
/** How much of the next card is in sight, with the gap before it. */
const NEXT_CARD = 60;

/** Challenges under way, a card for each to swipe through. */
export function ChallengesList({ items = [], noImgs, noActions }: ListProps) {
  const { width } = useWindowDimensions();
  // A page holds the left margin and the card. On a screen 390 wide, several cards give pages of
  // 330 with cards of 314, so 44 of the next card shows after its gap. A single card gets a page
  // of 374 and is 358 wide, with equal margins. Snapping uses the same step, so the two must
  // change together.
  const step = width - (items.length > 1 ? NEXT_CARD : MARGIN);
  return (
    <ScrollView
      key={String(items[0]?.id)} // or a browser stays at its card when a new one comes before it
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={step}
      decelerationRate={0}
      style={[{ aspectRatio: 2, flexGrow: 0 }, snapping.track]}
      contentContainerStyle={{ paddingRight: MARGIN }}
    >
      {items.map((item) => (
        <View key={String(item.id)} style={[{ width: step, paddingLeft: MARGIN }, snapping.page]}>
          <Challenge data={item} noImgs={noImgs} noActions={noActions} />
        </View>
      ))}
    </ScrollView>
  );
}

type ChallengeProps = Pick<ListProps, 'noImgs' | 'noActions'> & { data: ChallengeRecord };

function Challenge({ data, noImgs = false, noActions = false }: ChallengeProps) {
  const styles = useStyles();
  const { title, color, img } = describeChallenge(data);
  // An empty colour falls back to grey as well as a missing one. The same colour fills the card
  // and writes the days on their white label.
  const ground = color || '#bac3cc';
  return (
    <View style={[styles.card, { backgroundColor: ground }]}>
      <View style={styles.days}>
        <TextSemiBold maxFontSizeMultiplier={LARGEST} style={{ fontSize: 14, color: ground }}>
          {daysToLabel(data.days)}
        </TextSemiBold>
      </View>
      {!noImgs && <Picture placeholder={img} isWhole style={styles.picture} />}
      <TextSemiBold
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST}
        style={[styles.title, noImgs && styles.titleBelowDays]}
      >
        {title}
      </TextSemiBold>
      {noImgs && (
        <Text maxFontSizeMultiplier={LARGEST} style={styles.caption}>
          Do zakończenia wyzwania pozostało
        </Text>
      )}
      <Timer endDate={data.end_date} />
      {!noActions && <GiveUpButton data={data} title={title} />}
    </View>
  );
}

/**
 * The title is part of the label, so that with several cards a screen reader can tell their
 * buttons apart.
 */
function GiveUpButton({ data, title }: { data: ChallengeRecord; title: string }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <IconButton
      icon="close-circle"
      label={`Poddaj się: ${title}`}
      size={48}
      iconSize={42}
      color="#fff"
      action={() => dispatch(cancel(data.id))}
      question="Czy na pewno chcesz się poddać?"
      answers={{ no: 'Nie, walczę dalej!', yes: 'Tak, poddaję się!' }}
      style={styles.giveUp}
    />
  );
}

/**
 * The days label is positioned absolutely and takes no room in the column. Without a picture the
 * title would slide under it, which titleBelowDays prevents with its top margin.
 */
const useStyles = makeStyles(() => ({
  card: {
    flex: 1,
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  days: {
    position: 'absolute',
    top: 12,
    left: 12,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  picture: { flex: 1, width: '100%' },
  title: { fontSize: 20, textAlign: 'center', color: '#fff' },
  titleBelowDays: { marginTop: 34 },
  caption: { fontSize: 14, textAlign: 'center', color: '#fff' },
  giveUp: { position: 'absolute', top: 4, right: 4 },
}));
