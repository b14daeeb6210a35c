/*
 * Shows a notice with a button to the survey for as long as the plan service in the store says
 * that a questionnaire is due. It keeps no state of its own, so it disappears when that flag in
 * the store is cleared.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { redirectToSurvey } from '@/core/navigation/redirects';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getPlanService } from '@/features/account/selectors';

/** The experts wait for the questionnaire before they can prepare an ordered plan. */
export function PlanStatusBar() {
  const styles = useStyles();
  const isAwaited = useAppSelector((state) => getPlanService(state).shouldQuestionnaire);
  if (!isAwaited) return null;
  return (
    <View style={styles.card}>
      <View style={styles.sign}>
        <Icon name="information-circle" size={24} color="#2b8dfc" />
      </View>
      <TextSemiBold style={styles.text}>
        Aby nasi specjaliści mogli przygotować dla Ciebie Twoje zamówienie, prosimy o uzupełnienie
        ankiety.
      </TextSemiBold>
      <PillButton
        label="Wypełnij ankietę"
        color="#000"
        height={40}
        fontSize={12}
        onPress={redirectToSurvey}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The card's blue and the text's black are fixed, so they stay legible together in either theme.
 * The sign hangs 10 points above the card's edge, within its top margin of 16, and takes the
 * screen's own background to look cut out of the card.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 14,
    borderRadius: 16,
    backgroundColor: '#dbf4ff',
  },
  sign: {
    position: 'absolute',
    top: -10,
    left: -8,
    borderRadius: 14,
    padding: 2,
    backgroundColor: theme.bg,
  },
  text: { flex: 1, fontSize: 12, color: '#000' },
  button: { paddingHorizontal: 14 },
}));
