/*
 * Tells that the plan has ended and offers two ways on, renewing it or looking at past orders,
 * laid out by Promotion. NoMeals picks it when the diet package isn't running and shouldRenew is
 * set, even if the package still counts as active.
 */
import { TextBlack } from '@/components/TextBlack';
import { redirectToOrders, redirectToRenew } from '@/core/navigation/redirects';
import { makeStyles } from '@/core/theme/makeStyles';
import { PILL_GREEN, PillButton } from '../../planStatus/PillButton';
import { Promotion } from './Promotion';

/** For an account whose plan has ended. */
export function RenewPlaceholder() {
  const styles = useStyles();
  return (
    <Promotion heading={<TextBlack style={styles.title}>Twój obecny plan się zakończył</TextBlack>}>
      <PillButton
        label="Odnów plan"
        icon="chevron-forward"
        iconSize={30}
        color={PILL_GREEN}
        onPress={redirectToRenew}
      />
      <PillButton
        label="Historia zamówień"
        icon="chevron-forward"
        color="#000"
        onPress={redirectToOrders}
      />
    </Promotion>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
}));
