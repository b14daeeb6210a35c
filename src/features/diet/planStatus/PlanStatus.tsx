/*
 * Provides the notices for a plan that has ended, waits for a questionnaire, is being prepared or
 * lacks training. Each is a thin wrapper that passes its texts and buttons to Status, the one
 * place that sets the layout. None of them holds state or checks whether it applies; a press goes
 * straight to a redirect.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import {
  redirectToChat,
  redirectToOrders,
  redirectToRenew,
  redirectToSurvey,
} from '@/core/navigation/redirects';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

/**
 * What a screen shows in place of a plan's content: `<PlanStatus.PendingPlan gender="female" />`.
 * The screen decides which one fits, and scrolls.
 */
export const PlanStatus = { RenewPlan, Questionnaire, PendingPlan, ExtendToTraining };

/**
 * These views have to stay function declarations: hoisting lets the PlanStatus object above name
 * them before their place in the module. As arrows in constants they would not be initialised yet
 * when that object is built, and the import would throw.
 */
function RenewPlan() {
  // Both redirects are handed over bare, so an argument given to onPress would reach them. The
  // tests expect calls without any.
  return (
    <Status icon="reload" title="Twój obecny plan się zakończył.">
      <PillButton label="Odnów plan" color={PILL_GREEN} onPress={redirectToRenew} />
      <PillButton label="Historia zamówień" onPress={redirectToOrders} />
    </Status>
  );
}

/**
 * NoMeals shows this for a diet package that is active but not running while shouldQuestionnaire
 * is set. Once that flag is gone, the same package gets PendingPlan.
 */
function Questionnaire() {
  return (
    <Status
      icon="document-text-outline"
      title="Aby nasi specjaliści mogli przygotować dla Ciebie Twoje zamówienie, prosimy o uzupełnienie ankiety."
    >
      <PillButton label="Wypełnij ankietę" color={PILL_GREEN} onPress={redirectToSurvey} />
    </Status>
  );
}

/**
 * Keyed by gender, since the Polish text addresses women and men with different forms. The
 * undefined in the value type reminds readers of the map that another key finds no text.
 */
const PENDING_DESCRIPTIONS: Record<string, string | undefined> = {
  female:
    'Chcemy maksymalnie dokładnie doprecyzować dla Pani zamówienie. Z tego powodu przygotowanie indywidualnego planu może wydłużyć się do 5 dni roboczych od daty otrzymania wypełnionych przez Pani ankiet. Pracujemy nad tym, aby Pani zamówienie zostało zrealizowane w możliwie najkrótszym czasie, ale mamy przede wszystkim na uwadze jakość i efektywność oraz jak największe wykorzystanie Pani potencjału.',
  male: 'Chcemy maksymalnie dokładnie doprecyzować Pana zamówienie. Z tego powodu przygotowanie indywidualnego planu może wydłużyć się do 5 dni roboczych od daty otrzymania wypełnionych przez Pana ankiet. Pracujemy nad tym, aby Pana zamówienie zostało zrealizowane w możliwie najkrótszym czasie, ale mamy przede wszystkim na uwadze jakość i efektywność oraz jak największe wykorzystanie Pana potencjału.',
};

/**
 * The default replaces only undefined. An empty string passes through, finds no description and
 * drops that paragraph, while the title and subtitle stay. NoMeals doesn't send one, as its own
 * fallback turns an empty userGender into 'male'.
 */
function PendingPlan({ gender = 'male' }: { gender?: string }) {
  return (
    <Status
      icon="checkmark-done-circle"
      title={'Nasi eksperci przygotowują\ndla Ciebie plan.'}
      subtitle={'Analizujemy wszystkie informacje,\nktóre otrzymaliśmy.'}
      description={PENDING_DESCRIPTIONS[gender]}
    />
  );
}

/**
 * A draft in which the user fills in the months. The test matches its opening words and "o obsługę
 * treningową", so rewording either breaks it.
 */
const TRAINING_REQUEST =
  'Proszę o rozszerzenie aktualnego pakietu o obsługę treningową na okres ... (podaj liczbę miesięcy, na jaką chcesz wykupić plan treningowy)';

function ExtendToTraining() {
  return (
    <Status
      title="Brak planu treningowego."
      description="Jeśli chcesz rozszerzyć pakiet i uzyskać dostęp do obsługi treningowej, indywidualnego planu treningowego i opieki trenerów, napisz wiadomość do naszych ekspertów. Uzyskasz informację o tym, jak dokonać płatności i jaką kwotę dopłacić."
    >
      <PillButton
        label="Wyślij wiadomość"
        icon="chatbox"
        color={PILL_GREEN}
        onPress={() => redirectToChat(TRAINING_REQUEST, true)}
      />
    </Status>
  );
}

type StatusProps = {
  /**
   * Left out by ExtendToTraining, whose column then starts with the title.
   */
  icon?: IconName;
  title: string;
  subtitle?: string;
  description?: string;
  /** The buttons. */
  children?: ReactNode;
};

/**
 * Stacks the given parts in a fixed order with the buttons last, and skips the icon, subtitle or
 * description when it is missing.
 */
function Status({ icon, title, subtitle, description, children }: StatusProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.column}>
      {icon && <Icon name={icon} size={64} color={theme.colorPrimary} />}
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {description && <Text style={styles.description}>{description}</Text>}
      {children}
    </View>
  );
}

/**
 * With flexGrow the column fills a taller scroll area and centres its parts there, yet can still
 * grow with longer content. The gap applies only between rendered parts, so a missing one leaves
 * no hole.
 */
const useStyles = makeStyles((theme) => ({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 32,
    paddingHorizontal: 25,
  },
  title: { fontSize: 20, lineHeight: 27, textAlign: 'center', color: theme.colorPrimary },
  subtitle: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: theme.colorPrimary },
  description: {
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.inputPlaceholder,
  },
}));
