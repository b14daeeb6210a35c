/*
 * Shows one of two notes with buttons that lead on: to the survey when answers are required, or to
 * the purchase and the shop's web page when there is nothing to show. The caller chooses by
 * `status`; the only thing read from the store is the gender, which picks the web page. Buttons
 * that open a screen of the app also tell the caller through `onLeave`, the web page doesn't.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { redirectToPurchase, redirectToSurvey } from '@/core/navigation/redirects';
import { settings } from '@/core/settings';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getGender } from '@/features/account/selectors';
import { openAddress } from '@/platform/openAddress';

/**
 * Without a `status` the note asks for the questionnaire, so a caller with nothing to show has to
 * say "empty".
 */
type Props = {
  status?: 'required' | 'empty';
  /** Another screen of the app opens. */
  onLeave?: () => void;
};

/** Stands where a filled-in questionnaire would: it has to be filled in yet, or nothing was bought. */
export function QuestionnaireStatus({ status = 'required', onLeave }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const gender = useAppSelector(getGender);

  // Makes the press handler for a redirect. The redirect runs first and `onLeave` after it, so the
  // caller hears of it once the move has been asked for.
  const leaveBy = (redirect: () => void) => () => {
    redirect();
    onLeave?.();
  };
  // Any gender but "male", an unknown one too, leads to "/kobieta". A failure to open the address
  // is swallowed: the note stays, and the button can be pressed again.
  const showLandingPage = () =>
    openAddress(settings.siteOrigin + (gender === 'male' ? '/plany_treningowe' : '/kobieta')).catch(
      () => undefined,
    );

  return (
    <View style={styles.box}>
      {status === 'required' ? (
        <>
          <Icon name="document-text-outline" size={64} color={theme.colorPrimary} />
          <TextSemiBold style={styles.text}>
            Aby nasi specjaliści mogli przygotować dla Ciebie Twoje zamówienie, prosimy o
            uzupełnienie ankiety.
          </TextSemiBold>
          <PillButton
            label="Wypełnij ankietę"
            icon="chevron-forward"
            color={PILL_GREEN}
            onPress={leaveBy(redirectToSurvey)}
          />
        </>
      ) : (
        <>
          <TextSemiBold style={styles.text}>
            Sprawdź nasze indywidualne plany dietetyczne i treningowe.
          </TextSemiBold>
          <PillButton
            label="Kup plan"
            icon="chevron-forward"
            color={PILL_GREEN}
            onPress={leaveBy(redirectToPurchase)}
          />
          <PillButton label="Dowiedz się więcej" icon="chevron-forward" onPress={showLandingPage} />
        </>
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the box fill a higher parent, which is what centres its content there; the
 * padding keeps the content off the edges when there is no room to spare.
 */
const useStyles = makeStyles((theme) => ({
  box: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 32,
    paddingHorizontal: 25,
  },
  text: { fontSize: 18, lineHeight: 25, textAlign: 'center', color: theme.colorPrimary },
}));
