import { useState } from 'react';
import { ModalCard } from '@/components/ModalCard';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getPlanService } from '@/features/account/selectors';
import { QuestionnaireStatus } from '@/features/orders/questionnaire/QuestionnaireStatus';

/** An order with this status offers a plan, even without `shouldBuy` and `shouldRenew`. */
const OFFER_STATUS = 101;

/**
 * Stands last on a screen and opens by itself when the account lacks a plan or its questionnaire.
 * Once closed it stays closed, until one of these two changes or the screen is opened anew.
 */
export function PlanStatusModal() {
  const plan = useAppSelector(getPlanService);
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

  return (
    <ModalCard
      // The reason may go while the card is open: the user has bought a plan in the browser.
      isOpen={isWanted && (showsPlans || shouldQuestionnaire)}
      onClose={close}
      label="Twój plan"
    >
      {showsPlans && <QuestionnaireStatus status="empty" onLeave={close} />}
      {shouldQuestionnaire && <QuestionnaireStatus status="required" onLeave={close} />}
    </ModalCard>
  );
}
