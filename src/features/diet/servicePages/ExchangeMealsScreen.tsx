import { View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { ServicePage } from '@/components/webPages/ServicePage';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { openWithLogin } from '@/features/account/openWithLogin';
import { getExchangeMealsAPI } from '../requests';
import { useServicePage } from './useServicePage';

/** Which products may stand for one another in a diet, in the colours of the display mode. */
export default function ExchangeMealsScreen() {
  const styles = useStyles();
  const { mode } = useTheme();
  const { page, reload } = useServicePage(async () => (await getExchangeMealsAPI(mode))?.html);

  const body = () => {
    if (page.status === 'failed') return <WebviewError handleAction={reload} />;
    if (page.status === 'loading') return <Loading />;
    return (
      page.html && (
        <ServicePage
          html={page.html}
          openLink={openWithLogin}
          onRetry={reload}
          style={styles.page}
        />
      )
    );
  };
  return <View style={styles.screen}>{body()}</View>;
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  page: { backgroundColor: theme.mode === 'dark' ? 'transparent' : '#fff' },
}));
