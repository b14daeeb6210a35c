/*
 * Loads the product exchange page for the current display mode and shows it as a service page. The
 * theme's mode goes into the request and also decides the page's background, so the document and
 * the screen around it match. A failed load offers a retry, which runs the same loader again.
 */
import { View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { ServicePage } from '@/components/webPages/ServicePage';
import { useLoaded } from '@/core/loading/useLoaded';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { openWithLogin } from '@/features/account/openWithLogin';
import { getExchangeMealsAPI } from '../requests';

/** Which products may stand for one another in a diet, in the colours of the display mode. */
export default function ExchangeMealsScreen() {
  const styles = useStyles();
  const { mode } = useTheme();
  const { status, data, reload } = useLoaded(() => getExchangeMealsAPI(mode), { of: mode });

  // The error is tested first, because it too differs from "loaded" and would otherwise leave the
  // user with an endless loading sign.
  const body = () => {
    if (status === 'error') return <WebviewError handleAction={reload} />;
    if (status !== 'loaded') return <Loading />;
    return (
      data?.html && (
        <ServicePage
          html={data.html}
          openLink={openWithLogin}
          onRetry={reload}
          style={styles.page}
        />
      )
    );
  };
  return <View style={styles.screen}>{body()}</View>;
}

/**
 * In dark mode the page is transparent and lets the screen's `theme.bg` show through; in light
 * mode it has its own white.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  page: { backgroundColor: theme.mode === 'dark' ? 'transparent' : '#fff' },
}));
