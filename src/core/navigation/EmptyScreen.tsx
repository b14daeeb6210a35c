import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { goBack } from './navigate';

/** Stands for a screen that the app doesn't have yet, and leads back to the one it was opened from. */
export function EmptyScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const isOpenedFromAnother = (navigation.getState()?.index ?? 0) > 0;

  // Some screens are to set their title themselves; then it comes with the route.
  const { title } = (useRoute().params ?? {}) as { title?: string };
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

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
