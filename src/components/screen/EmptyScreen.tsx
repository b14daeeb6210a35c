import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { goBack } from '@/core/navigation/navigate';

/** Stands for a screen that the app doesn't have yet, and leads back to the one it was opened from. */
export function EmptyScreen() {
  const styles = useStyles();
  const isOpenedFromAnother = (useNavigation().getState()?.index ?? 0) > 0;
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>Ta część aplikacji będzie dostępna wkrótce.</Text>
      {isOpenedFromAnother && <FormButton label="Wróć" btnAction={goBack} />}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: theme.bg },
  text: { color: theme.colorSecondary, fontSize: 16, textAlign: 'center', padding: 25 },
}));
