/*
 * Shows one exercise as a web page, with a bar of stars above it and a heart in the header. The
 * route may bring the exercise's body itself or just an id to look up in the atlas. The body
 * becomes HTML through `exerciseHtml`, with `clipScript` behind it; without a usable body the
 * screen offers the exercise's address in the browser instead. Ratings and marks live in the
 * store: `RatingBar` loads the ratings when it appears and sends new ones.
 */
import { useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { HeaderBtnFavorite } from '@/components/header/HeaderBtnFavorite';
import { PillButton } from '@/components/PillButton';
import { Stars } from '@/components/Stars';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { HtmlPage } from '@/components/webPages/HtmlPage';
import { exerciseShown } from '@/core/analytics';
import { asNumber } from '@/core/api/asSent';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { deviceFacts } from '@/platform/deviceFacts';
import { openAddress } from '@/platform/openAddress';
import { loadRatingsAction, rateAction, ratingsPart, toggleFavorite } from '../actions';
import { findExerciseByID } from '../atlas';
import { checkFavorite } from '../selectors';
import { clipScript } from './clipScript';
import { exerciseHtml } from './exerciseHtml';

/** How an exercise is done: its clip and description, the user's stars and mark. */
export default function ExerciseScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { id: givenId, title, url, bgzhtml } = useRouteParams('ExercisePreviewModal') ?? {};
  // An unknown id gives an empty record, not undefined, so its fields can be read without a check.
  const exercise = findExerciseByID(givenId);
  const id = exercise.id ?? givenId; // a log may give the id as a text, but hearts are kept by number
  // A body that comes with the route goes before the atlas's, so exercises outside the atlas can
  // be shown too.
  const body = bgzhtml ?? exercise.bgzhtml;
  // Serves as the page's `key`: raising it makes React throw the old page away and mount a new
  // one, which is how a retry loads it again.
  const [attempt, setAttempt] = useState(0);

  // Kept between renders, so that a tap on the heart or a star neither unpacks the body again nor
  // hands the page new HTML.
  const html = useMemo(() => {
    if (!body) return '';
    try {
      // The script goes last, when the videos it looks for have already been parsed.
      return exerciseHtml(body, theme) + clipScript;
    } catch {
      return ''; // a body that can't be read is as good as none
    }
  }, [body, theme]);

  useEffect(() => {
    void exerciseShown();
  }, []);

  const isFavorite = useAppSelector((state) => checkFavorite(state, id));
  useHeader({
    title: title || 'Ćwiczenie',
    // The check is against undefined, not for a truthy id, so an id of 0 would still get its
    // heart.
    headerRight: () =>
      id !== undefined && (
        <HeaderBtnFavorite
          active={isFavorite}
          size="s1"
          handlePress={() => dispatch(toggleFavorite(id))}
        />
      ),
  });

  // Three outcomes: the page if there is HTML, the apology if there is just an address, and an
  // empty screen if there is neither. The stars need both a page and an id.
  return (
    <View style={styles.screen}>
      {html !== '' && (
        <>
          {id !== undefined && <RatingBar id={id} />}
          <HtmlPage
            key={attempt}
            html={html}
            playsClips
            onLink={(address) => openAddress(address).catch(() => undefined)}
            onRetry={() => setAttempt(attempt + 1)}
          />
        </>
      )}
      {html === '' && url !== undefined && <NoExercise url={url} />}
    </View>
  );
}

function RatingBar({ id }: { id: RecordId }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { ratings, status } = useAppSelector(({ exercisesAtlas }) => exercisesAtlas);
  // An exercise without a rating counts as 0, which also chooses the label that invites to rate.
  const rate = asNumber(ratings[id], 0);
  const isLoading = status === 'pending';

  // After a failure a press on a star or the next look loads them again.
  useLoadedPart(ratingsPart, loadRatingsAction, () => undefined);

  // The order matters: loading replaces all the ratings held, while `rateAction` adds one to them,
  // so a loading that ended later could wipe out the new rating. If the loading rejects, the
  // rating isn't sent.
  const send = async (stars: number) => {
    await dispatch(loadRatingsAction());
    await dispatch(rateAction(id, stars));
  };

  const label = rate > 0 ? 'Twoja ocena:' : 'Oceń to ćwiczenie:';
  return (
    <View style={styles.rating}>
      <TextSemiBold maxFontSizeMultiplier={1.3} style={styles.ratingLabel}>
        {label}
      </TextSemiBold>
      <View>
        <Stars label={label} rate={rate} onRate={send} disabled={isLoading} size={26} />
        {isLoading && (
          <ActivityIndicator
            accessibilityLabel="Ładowanie"
            color="#999999"
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </View>
  );
}

/** Adds to the address where the visitor comes from, for the site's statistics. */
function withSource(url: string): string {
  // The query has to stand before the fragment. 'page?a=1#top' splits into 'page?a=1' and 'top',
  // and becomes 'page?a=1&utm_source=…#top'; 'page' alone gets a '?' instead. Further '#' signs
  // are put back by the join.
  const [page = '', ...fragment] = url.split('#');
  const source = `utm_source=training&utm_medium=app-${deviceFacts.appVersion}&utm_content=no-exercise`;
  return [`${page}${page.includes('?') ? '&' : '?'}${source}`, ...fragment].join('#');
}

/**
 * Stands in for the page when there is no readable body; the source is added at the press, so
 * `url` stays as the route gave it.
 */
function NoExercise({ url }: { url: string }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.missing}>
      <TextSemiBold style={styles.missingTitle}>Przepraszamy!</TextSemiBold>
      <Text style={styles.missingText}>Obecny podgląd ćwiczenia znajduje się na stronie.</Text>
      <PillButton
        label="Zobacz w przeglądarce"
        icon="browsers-outline"
        iconSize={22}
        color={theme.actionPrimary}
        height={50}
        fontSize={16}
        onPress={() => openAddress(withSource(url))}
        style={styles.browser}
      />
    </View>
  );
}

/**
 * The label takes the free width and so pushes the stars to the right edge.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingLeft: 16,
    paddingRight: 8,
  },
  ratingLabel: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  missing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  missingTitle: { fontSize: 24, color: theme.colorPrimary },
  missingText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
  browser: { gap: 10, paddingHorizontal: 22 },
}));
