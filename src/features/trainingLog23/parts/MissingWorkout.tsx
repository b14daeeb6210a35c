import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/** The route names a workout that the log doesn't have (any more). */
export function MissingWorkout() {
  return (
    <Text accessibilityRole="alert" style={useStyles().text}>
      Nie ma już tego treningu.
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  text: {
    marginTop: 80,
    padding: 24,
    fontSize: 18,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
}));
