import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { redirectToPurchase, redirectToSurvey } from '@/core/navigation/redirects';
import { settings } from '@/core/settings';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { openWithLogin } from '@/features/account/openWithLogin';
import { getGender, getPlanService } from '@/features/account/selectors';

/** The order's status in which a plan is offered although nothing else says that one is missing. */
const OFFER_STATUS = 101;

/**
 * Stands last on a screen and opens by itself when the account lacks a plan or its questionnaire.
 * Once closed it stays closed, until one of these two changes or the screen is opened anew.
 */
export function PlanStatusModal() {
  const styles = useStyles();
  const theme = useTheme();
  const plan = useAppSelector(getPlanService);
  const gender = useAppSelector(getGender);
  const shouldBuy = Boolean(plan.shouldBuy);
  const shouldQuestionnaire = Boolean(plan.shouldQuestionnaire);
  const isOffered = Number(plan.order?.status) === OFFER_STATUS;
  const showsPlans = shouldBuy || Boolean(plan.shouldRenew) || isOffered;

  const [isWanted, setWanted] = useState(false);
  const flags = `${shouldBuy} ${shouldQuestionnaire}`;
  const [checkedFlags, setCheckedFlags] = useState<string>();
  if (flags !== checkedFlags) {
    setCheckedFlags(flags);
    if (shouldBuy || shouldQuestionnaire || isOffered) setWanted(true);
  }

  const close = () => setWanted(false);
  const closeFor = (redirect: () => void) => () => {
    redirect();
    close();
  };
  const readMore = () =>
    openWithLogin(
      settings.siteOrigin + (gender === 'male' ? '/plany_treningowe' : '/kobieta'),
    ).catch(() => undefined);

  return (
    <ModalCard
      // The reason may go while the card is open: the user has bought a plan in the browser.
      isOpen={isWanted && (showsPlans || shouldQuestionnaire)}
      onClose={close}
      label="Twój plan"
    >
      <View style={styles.blocks}>
        {showsPlans && (
          <View style={styles.block}>
            <TextSemiBold style={styles.headline}>
              Sprawdź nasze indywidualne plany dietetyczne i treningowe.
            </TextSemiBold>
            <PillButton
              label="Kup plan"
              icon="chevron-forward"
              color={PILL_GREEN}
              onPress={closeFor(redirectToPurchase)}
            />
            <PillButton label="Dowiedz się więcej" icon="chevron-forward" onPress={readMore} />
          </View>
        )}
        {shouldQuestionnaire && (
          <View style={styles.block}>
            <Icon name="document-text-outline" size={64} color={theme.colorPrimary} />
            <Text style={styles.text}>
              Aby nasi specjaliści mogli przygotować dla Ciebie Twoje zamówienie, prosimy o
              uzupełnienie ankiety.
            </Text>
            <PillButton
              label="Wypełnij ankietę"
              icon="chevron-forward"
              color={PILL_GREEN}
              onPress={closeFor(redirectToSurvey)}
            />
          </View>
        )}
      </View>
    </ModalCard>
  );
}

const useStyles = makeStyles((theme) => ({
  blocks: { gap: 40, paddingVertical: 32, paddingHorizontal: 20 },
  block: { alignItems: 'center', gap: 16 },
  headline: { fontSize: 24, lineHeight: 30, textAlign: 'center', color: theme.colorPrimary },
  text: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: theme.colorPrimary },
}));
