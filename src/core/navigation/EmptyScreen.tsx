import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { goBack } from './navigate';
import { navigationRef } from './navigationRef';

/** Stands for a screen that the app doesn't have yet, and leads back. */
export function EmptyScreen() {
  const styles = useStyles();
  const { name } = useRoute();
  return (
    <View style={styles.screen} testID={`empty-${name}`}>
      <Text style={styles.text}>Ta część aplikacji będzie dostępna wkrótce.</Text>
      {navigationRef.isReady() && navigationRef.canGoBack() && (
        <FormButton label="Wróć" btnAction={goBack} />
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: theme.bg },
  text: { color: theme.colorSecondary, fontSize: 16, textAlign: 'center', padding: 25 },
}));
