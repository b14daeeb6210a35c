/*
 * Announces that the diet starts tomorrow. Its button calls showTomorrow, for which NoMeals passes
 * on its own showNextDay, so turning the page is left to the screen above.
 */
import { PILL_GREEN, PillButton } from '../../planStatus/PillButton';
import { CentredColumn } from './CentredColumn';
import { Notice } from './Notice';

/** The day before the plan's first one. */
export function TomorrowPlaceholder({ showTomorrow }: { showTomorrow: () => void }) {
  return (
    <CentredColumn>
      <Notice title="Twoja dieta startuje od jutra" text="Możesz przeglądać już jej zawartość" />
      <PillButton
        label="Zobacz posiłki"
        icon="arrow-forward"
        color={PILL_GREEN}
        onPress={showTomorrow}
      />
    </CentredColumn>
  );
}
