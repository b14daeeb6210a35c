/*
 * Shows the section of articles that belongs to one place of the app as a sideways scrolling row
 * of cards. The sections live in the store, from which each widget picks its own by target, so
 * several widgets can stand on one screen. Mounting asks for the sections, and so does a change of
 * the user's gender.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/Text';
import { manageErrors } from '@/core/errors/manageErrors';
import { useTellInFront } from '@/core/errors/useTellInFront';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getGender } from '@/features/account/selectors';
import { getSections } from './actions';
import { Article } from './Article';
import { getSection } from './selectors';

type Props = {
  /** The cards' width as a share of the window's. */
  size?: number;
  /** Which place of the app it is. */
  target?: string;
};

/** The articles for one place of the app, side by side; nothing while there are none. */
export function HorizontalWidget({ size = 0.65, target = 'dieta-1' }: Props) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const gender = useAppSelector(getGender);
  const section = useAppSelector((state) => getSection(state, target));
  const { title, description } = section;
  // Filtered before anything is counted, so the empty check and the card width go by the cards
  // really drawn.
  const articles = section.articles.filter(({ image }) => image); // a card is its picture

  useLoadedPart(({ articles }) => articles, getSections);
  // Another gender brings other articles.
  const tellInFront = useTellInFront();
  // An effect event sees the latest values without being a dependency, so a new tellInFront
  // doesn't start another request.
  const tell = useEffectEvent((failure: unknown) => tellInFront(manageErrors, failure));
  useEffect(() => {
    // Widgets mounted together each dispatch this; the argument keeps them to one request while
    // the first is under way.
    dispatch(getSections('unless pending')).catch((failure) => tell(failure));
  }, [dispatch, gender]);

  // Has to stay below the hooks, which must run on each render. It hides the title as well.
  if (articles.length === 0) return null;
  // Several cards leave part of the next one in view: in a window of 400 each slot is 260 wide. A
  // single card gets 384, the window less the row's padding of 8 on both sides.
  const cardWidth = articles.length > 1 ? width * size : width - 16;
  return (
    <View>
      {title !== '' && (
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {description !== '' && <Text style={styles.description}>{description}</Text>}
        </View>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate={0.98}
        contentContainerStyle={styles.row}
      >
        {articles.map((article) => (
          <View key={article.id} style={[styles.slot, { width: cardWidth }]}>
            <Article article={article} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The row's 8 and the slot's 8 add up to 16, which lines the first card up with the header.
 */
const useStyles = makeStyles((theme) => ({
  header: { paddingTop: 16, paddingHorizontal: 16 },
  title: { fontSize: 24, fontWeight: '700', color: theme.colorPrimary },
  description: { fontSize: 14, color: theme.inputPlaceholder },
  row: { paddingHorizontal: 8 },
  slot: { paddingVertical: 16, paddingHorizontal: 8 },
}));
