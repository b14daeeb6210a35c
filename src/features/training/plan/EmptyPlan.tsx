/*
 * Picks one message for a user without a training plan, judging by the state of the account's
 * service and its training package. The conditions are tried in a fixed order and the first match
 * wins, from buying through renewing and waiting to extending. What fits none of them ends at an
 * invitation to write a message. Buying is the one case with a larger page of its own here, made
 * of a picture, a button and numbered benefits.
 */
import { Image, ScrollView, View } from 'react-native';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { PlansHeading } from '@/components/PlansHeading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { redirectToChat, redirectToPurchase } from '@/core/navigation/redirects';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getGender, getPlanService, isKids } from '@/features/account/selectors';
import { PlanStatus } from '@/features/diet/planStatus/PlanStatus';

/** Stands where the training plan will be, and says why there is none. */
export function EmptyPlan() {
  const styles = useStyles();
  const service = useAppSelector(getPlanService);
  const gender = useAppSelector(getGender);
  // An account without a training package counts as neither active nor running.
  const { active = false, running = false } = service.packages?.training ?? {};

  // The order carries meaning: an offer to buy beats everything, and a renewal beats the
  // questionnaire even while the package is active.
  const status = () => {
    if (service.shouldBuy) {
      return (
        <PurchasePlaceholder
          gender={gender}
          showMetamorphosis={() => navigate('MotivationsClips')}
        />
      );
    }
    if (!running && service.shouldRenew) return <PlanStatus.RenewPlan />;
    // The package is there but hasn't started: either the user still owes the questionnaire, or
    // the plan is pending.
    if (active && !running) {
      return service.shouldQuestionnaire ? (
        <PlanStatus.Questionnaire />
      ) : (
        <PlanStatus.PendingPlan gender={gender} />
      );
    }
    // A running package should have a plan, so its absence needs a person to look into it. With
    // neither flag set, the offer to extend appears just when the service allows it; otherwise
    // this is the fallback too.
    if (active || running || !service.possibleExtendPackage) return <Contact />;
    return <PlanStatus.ExtendToTraining />;
  };
  return <ScrollView contentContainerStyle={styles.page}>{status()}</ScrollView>;
}

/** There should be a plan, or nobody knows why there is none. */
function Contact() {
  const styles = useStyles();
  return (
    <View style={styles.contact}>
      <TextSemiBold style={styles.missing}>Brak planu treningowego!</TextSemiBold>
      <Text style={styles.question}>Jeśli to błąd, prosimy o kontakt</Text>
      <PillButton
        label="Wyślij wiadomość"
        icon="chatbox"
        color={PILL_GREEN}
        onPress={() => redirectToChat('', true)}
      />
    </View>
  );
}

/**
 * Numbered 1 to 3 by position. The texts are also the React keys, so they must differ.
 */
const BENEFITS = ['Obsługa treningowa', 'Indywidualny plan treningowy', 'Opieka trenerów'];

type PurchaseProps = {
  gender: string;
  /** Runs when the picture is pressed. */
  showMetamorphosis: () => void;
};

function PurchasePlaceholder({ gender, showMetamorphosis }: PurchaseProps) {
  const styles = useStyles();
  // Children's accounts get neither the picture nor the way to the clips behind it.
  const hasPicture = !useAppSelector(isKids);
  // Any value other than 'male', an unknown one included, leads to the female picture.
  const picture =
    gender === 'male' ? 'promo_training_male_placeholder' : 'promo_training_female_placeholder';
  return (
    <View style={styles.purchase}>
      {hasPicture && (
        <PressableOpacity
          accessibilityLabel="Zobacz metamorfozy"
          onPress={showMetamorphosis}
          style={styles.pictureFrame}
        >
          <Image source={images[picture]} resizeMode="contain" style={styles.picture} />
        </PressableOpacity>
      )}
      <PlansHeading />
      <PillButton
        label="Zobacz więcej"
        icon="chevron-forward"
        color={PILL_GREEN}
        onPress={redirectToPurchase}
      />
      {BENEFITS.map((benefit, index) => (
        <View key={benefit} style={styles.benefit}>
          <View style={styles.circle}>
            <TextBlack style={styles.number}>{index + 1}</TextBlack>
          </View>
          <TextSemiBold style={styles.benefitLabel}>{benefit}</TextSemiBold>
        </View>
      ))}
    </View>
  );
}

/**
 * `page` and `contact` both grow, which lets the contact message stand in the middle of the screen
 * although it lies in a ScrollView.
 */
const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1 },
  contact: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 25 },
  missing: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
  question: { fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
  purchase: { alignItems: 'center', gap: 20, paddingBottom: 32 },
  pictureFrame: { width: '100%', aspectRatio: 1.5, backgroundColor: theme.bg },
  picture: { width: '100%', height: '100%' },
  benefit: { alignItems: 'center', gap: 8 },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#000',
  },
  number: { fontSize: 18, color: '#fff' },
  benefitLabel: { fontSize: 17, textAlign: 'center', color: theme.colorPrimary },
}));
