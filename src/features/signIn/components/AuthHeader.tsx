import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextBlack } from '@/components/TextBlack';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  title: string;
  navigation: { goBack: () => void; isFocused: () => boolean };
};

/** Back arrow and title in one button; the account stack shows no header of its own. */
export function AuthHeader({ title, navigation }: Props) {
  const styles = useStyles();
  const leave = () => {
    // A second tap, while the screen slides away, must not close the one beneath.
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <PressableOpacity accessibilityLabel={`Wróć, ${title}`} onPress={leave} style={styles.row}>
      <Icon name="arrow-back-outline" size={32} color={styles.title.color} />
      <TextBlack numberOfLines={1} style={styles.title}>
        {title}
      </TextBlack>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', height: 60, paddingHorizontal: 20 },
  title: { flexShrink: 1, marginLeft: 10, fontSize: 24, color: theme.colorPrimary },
}));
