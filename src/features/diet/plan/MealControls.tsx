/*
 * Holds the two buttons that a card shows for the user's own meals, one to swap the meal and one
 * to log it. Both are stateless: the flags passed in choose their wording and colours, and a press
 * goes straight to the `onPress` of the card. The meal's title is part of the spoken label, so
 * that equal buttons on different cards can be told apart by a screen reader.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** The meal's. */
  title: string;
  /** The user has replaced the plan's meal already. */
  replaced: boolean;
  onPress: () => void;
};

/** The button in a card's corner that offers other meals. */
export function SwapControl({ title, replaced, onPress }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const grey = theme.mode === 'light' ? '#636773' : theme.colorSecondary;
  // One colour for both the label and the icon. White is for the blue face of a replaced meal and
  // would vanish on the light theme's white one.
  const color = replaced ? '#fff' : grey;
  return (
    <PressableOpacity
      accessibilityLabel={`Wymień posiłek, ${title}`}
      accessibilityHint={replaced ? 'Ten posiłek został już wymieniony' : undefined}
      onPress={onPress}
      style={styles.touchArea}
    >
      <View style={[styles.face, replaced && styles.replacedFace]}>
        <Text maxFontSizeMultiplier={1.1} style={[styles.swapLabel, { color }]}>
          Wymień posiłek
        </Text>
        <TintedImage image="navExchangeMeals" size={16} color={color} />
      </View>
    </PressableOpacity>
  );
}

type DiaryControlProps = {
  /** The meal's. */
  title: string;
  inDiary: boolean;
  onPress: () => void;
};

/** Logs a card's meal in the food diary, also a second time. */
export function DiaryControl({ title, inDiary, onPress }: DiaryControlProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Both the visible text and the start of the spoken label, so the two can't drift apart. The
  // button stays enabled when the meal is in the diary.
  const label = inDiary ? 'Dodany' : 'Dodaj do dziennika';
  return (
    <PressableOpacity
      accessibilityLabel={`${label}, ${title}`}
      onPress={onPress}
      style={[styles.control, !inDiary && styles.pill]}
    >
      <TextSemiBold style={[styles.diaryLabel, inDiary && styles.added]}>{label}</TextSemiBold>
      <Icon
        name={inDiary ? 'checkmark-circle' : 'add-circle'}
        size={24}
        color={inDiary ? GREEN : theme.colorPrimary}
      />
    </PressableOpacity>
  );
}

const GREEN = '#67cc0d';

/**
 * `touchArea` is larger than the face it centres: at normal font size the face is 28 high (a line
 * of 18, padding of 8, borders of 2), which leaves 8 to press above and below within the 44. It is
 * positioned absolutely, so it takes no room in the card.
 */
const useStyles = makeStyles((theme) => ({
  touchArea: {
    position: 'absolute',
    top: 4,
    right: 12,
    minHeight: 44,
    justifyContent: 'center',
  },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: theme.mode === 'light' ? '#e7e7e7' : theme.borderColorLight,
    borderRadius: 8,
    backgroundColor: theme.mode === 'light' ? '#fff' : theme.bg,
  },
  replacedFace: { borderColor: '#0057ba', backgroundColor: '#0057ba' },
  swapLabel: { fontSize: 13, lineHeight: 18 },
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 22,
  },
  pill: { backgroundColor: theme.mode === 'light' ? '#f7f8f9' : theme.bgLight },
  diaryLabel: { fontSize: 14, color: theme.colorPrimary },
  added: { color: GREEN },
}));
