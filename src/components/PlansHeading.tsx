import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { TextBlack } from './TextBlack';
import { TextSemiBold } from './TextSemiBold';

/** Heads the offer that an account without a plan sees in its place. */
export function PlansHeading() {
  const styles = useStyles();
  return (
    <View>
      <TextSemiBold style={styles.lead}>Sprawdź nasze indywidualne plany</TextSemiBold>
      <TextBlack style={styles.title}>dietetyczne i treningowe</TextBlack>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  lead: { fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  title: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
}));
