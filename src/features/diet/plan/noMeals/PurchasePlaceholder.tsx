/*
 * Invites to buy a plan, with a heading and one button placed inside Promotion. NoMeals picks it
 * when shouldBuy is set or the plan data has no keys at all, before it looks at renewal or
 * extension.
 */
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { redirectToPurchase } from '@/core/navigation/redirects';
import { makeStyles } from '@/core/theme/makeStyles';
import { PILL_GREEN, PillButton } from '../../planStatus/PillButton';
import { Promotion } from './Promotion';

/** For an account that never had a plan. */
export function PurchasePlaceholder() {
  const styles = useStyles();
  return (
    <Promotion
      heading={
        <>
          <TextSemiBold style={styles.lead}>Sprawdź nasze indywidualne plany</TextSemiBold>
          <TextBlack style={styles.title}>dietetyczne i treningowe</TextBlack>
        </>
      }
    >
      <PillButton
        label="Zobacz więcej"
        icon="chevron-forward"
        iconSize={30}
        color={PILL_GREEN}
        onPress={redirectToPurchase}
      />
    </Promotion>
  );
}

/**
 * The smaller line leads into the larger one; the two read on as one sentence.
 */
const useStyles = makeStyles((theme) => ({
  lead: { fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  title: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
}));
