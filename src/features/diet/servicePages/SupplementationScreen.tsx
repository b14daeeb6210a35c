/*
 * Loads the advice on supplements and shows it as a page, or a message while there is none. The
 * account's plan decides which message that is, and the load decides between waiting, failure and
 * content. The plan card stands beside this body and follows the account state by itself, so it
 * can open whatever the load has come to.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { WebviewError } from '@/components/WebviewError';
import { ServicePage } from '@/components/webPages/ServicePage';
import { useLoaded } from '@/core/loading/useLoaded';
import { useAppSelector } from '@/core/store/useAppSelector';
import { openWithLogin } from '@/features/account/openWithLogin';
import { getPlanSupplementationService } from '@/features/account/selectors';
import { PlanStatusModal } from '../planStatus/PlanStatusModal';
import { getSupplementationAPI } from '../requests';

/** The experts' general advice on supplements; white in both display modes, as their page is. */
export default function SupplementationScreen() {
  // Comes from the account in the store, not from the advice request, so the message can change
  // without a new load.
  const { available } = useAppSelector(getPlanSupplementationService);
  const { status, data, reload } = useLoaded(getSupplementationAPI);
  const html = data?.supplementation?.html;

  // The order of the checks matters: until the load is done the html is missing as well, and
  // testing that first would show the empty message during loading or after an error.
  const body = () => {
    if (status === 'error') return <WebviewError handleAction={reload} />;
    if (status !== 'loaded') return <Loading color="#63698e" />;
    // A missing record and an empty text both count as no advice yet. With the service available
    // the user is told to wait, otherwise that a plan is needed first.
    if (!html) return <EmptyPlan purchase={!available} />;
    return <ServicePage html={html} openLink={openWithLogin} onRetry={reload} />;
  };
  // The card comes after the body so that it lies last on the screen, and it is rendered in every
  // state of the load.
  return (
    <View style={styles.screen}>
      {body()}
      <PlanStatusModal />
    </View>
  );
}

/** Stands where the advice on supplements will be. `purchase`: it takes a plan first. */
function EmptyPlan({ purchase = false }: { purchase?: boolean }) {
  // The container grows to at least the height of the screen, which centres a short message, while
  // a longer one, say with large fonts, can still be scrolled.
  return (
    <ScrollView contentContainerStyle={styles.place}>
      <TextSemiBold style={styles.headline}>
        {purchase
          ? 'Odbierz ogólne zalecenia suplementacyjne za darmo.'
          : 'Eksperci przygotowują dla Ciebie ogólne zalecenia suplementacyjne!'}
      </TextSemiBold>
      {purchase && (
        <Text style={styles.text}>
          Aby nasi specjaliści przygotowali dla Ciebie ogólne zalecenia suplementacyjne, musisz
          posiadać aktywny plan dietetyczny lub treningowy.
        </Text>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  place: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 25 },
  headline: { fontSize: 24, lineHeight: 30, textAlign: 'center', color: '#000' },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: '#63698e' },
});
