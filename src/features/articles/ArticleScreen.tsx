/*
 * Loads an article's HTML by the id from the route and shows it under a header with a favourite
 * button. The body is the page, the loading sign or an error with a retry, depending on what the
 * loader holds. The favourite mark comes from the store, apart from the loading.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { articleHeaderOptions } from '@/components/header/headerPresets';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { HtmlPage } from '@/components/webPages/HtmlPage';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded } from '@/core/loading/useLoaded';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useTheme } from '@/core/theme/useTheme';
import { openAddress } from '@/platform/openAddress';
import { toggleFavorite } from './actions';
import { getArticleSource } from './requests';
import { checkFavorite } from './selectors';

/** One article, to be read and kept. Its links open outside the app. */
export default function ArticleScreen() {
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { id = 0, title = '' } = useRouteParams('ArticleModal') ?? {};
  const [attempt, setAttempt] = useState(1);
  const { data, failure, reload } = useLoaded(() => getArticleSource(id, theme.mode), {
    of: id,
    onFailure: checkAuthError, // the screen itself tells of any other
  });

  // The route's id may not be a number, so it is converted here and in the toggle alike; both must
  // use the same form to mean the same article.
  const isFavorite = useAppSelector((state) => checkFavorite(state, Number(id)));
  useHeader(
    articleHeaderOptions({
      title,
      isFavorite,
      handleToggleFavorite: () => dispatch(toggleFavorite(Number(id))),
    }),
  );

  // The new key makes React mount a fresh HtmlPage even when the reloaded HTML is the same text.
  // It changes after the reload has ended, so the fresh page doesn't start before that.
  const drawAgain = async () => {
    await reload();
    setAttempt(attempt + 1);
  };

  const body = () => {
    // Data is looked at before the failure, so a page that is there wins over an error.
    if (data !== undefined) {
      return (
        <HtmlPage
          key={attempt}
          html={data}
          onLink={(address) => openAddress(address).catch(() => undefined)}
          onRetry={drawAgain}
        />
      );
    }
    // The failure stays on screen while the next try is on its way.
    return failure === undefined ? <Loading /> : <LoadingError handleAction={reload} />;
  };
  return <View style={{ flex: 1, backgroundColor: theme.bg }}>{body()}</View>;
}
