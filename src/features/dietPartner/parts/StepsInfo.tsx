/*
 * Explains the partner diet in four fixed steps, each a picture with a caption, under a common
 * heading. Nothing here depends on the state of the partnership.
 */
import { Image, View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';

/**
 * Steps are drawn in this order. The text is also the key of its list item and must therefore stay
 * unique; the same picture could appear twice without harm.
 */
const STEPS = [
  {
    picture: images.diet_partner_step_1,
    text: 'Aby korzystać z diety partnerskiej, na obu kontach musi znajdować się aktywny plan dietetyczny.',
  },
  {
    picture: images.diet_partner_step_2,
    text: 'Wyślij zaproszenie partnerowi, podaj adres e-mail powiązany z jego kontem (ten, którego użył podczas rejestracji).',
  },
  {
    picture: images.diet_partner_step_3,
    text: 'Partner otrzyma Twoje zaproszenie na swoim koncie w aplikacji. Po akceptacji zaproszenia wasze konta zostaną powiązane.',
  },
  {
    picture: images.diet_partner_step_4,
    text: 'Od teraz możecie generować listy zakupowe zawierające składniki waszych posiłków oraz przeglądać dietę partnera.',
  },
];

/** How two people come to a shared diet. */
export function StepsInfo() {
  const styles = useStyles();
  return (
    <View style={styles.steps}>
      <TextSemiBold accessibilityRole="header" style={styles.title}>
        Jak to działa?
      </TextSemiBold>
      {STEPS.map(({ picture, text }) => (
        <View key={text} style={styles.step}>
          <Image source={picture} style={styles.picture} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Each step is at most 400 wide, and the column centres it, so captions keep a readable length on
 * a tablet. The gap of 28 separates the steps, while the smaller 12 ties a picture to its caption.
 */
const useStyles = makeStyles((theme) => ({
  steps: { alignItems: 'center', gap: 28, paddingVertical: 28, paddingHorizontal: 25 },
  title: { fontSize: 24, lineHeight: 30, color: theme.colorPrimary },
  step: { alignItems: 'center', gap: 12, maxWidth: 400 },
  picture: { width: 120, height: 120 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
