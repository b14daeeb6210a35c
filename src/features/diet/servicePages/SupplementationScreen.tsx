import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { WebviewError } from '@/components/WebviewError';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPlanSupplementationService } from '@/features/account/selectors';
import { PlanStatusModal } from '../planStatus/PlanStatusModal';
import { getSupplementationAPI } from '../requests';
import { EmptyPlan } from './EmptyPlan';
import { ServicePage } from './ServicePage';
import { useServicePage } from './useServicePage';

/** The experts' general advice on supplements; white in both display modes, as their page is. */
export default function SupplementationScreen() {
  const { available } = useAppSelector(getPlanSupplementationService);
  const { page, reload } = useServicePage(
    async () => (await getSupplementationAPI())?.supplementation?.html,
  );

  const body = () => {
    if (page.status === 'failed') return <WebviewError handleAction={reload} />;
    if (page.status === 'loading') return <Loading color="#63698e" />;
    if (!page.html) return <EmptyPlan purchase={!available} />;
    return <ServicePage html={page.html} onRetry={reload} />;
  };
  return (
    <View style={styles.screen}>
      {body()}
      <PlanStatusModal />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
