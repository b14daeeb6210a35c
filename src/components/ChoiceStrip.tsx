import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { TextSemiBold } from './TextSemiBold';

export type Choice<Value> = { value: Value; label: string; icon?: IconName };

type Props<Value> = {
  /** What a screen reader calls the strip. */
  label?: string;
  choices: readonly Choice<Value>[];
  chosen: Value;
  onChoose: (value: Value) => void;
  /** More than fit side by side: the strip scrolls. */
  scrolls?: boolean;
  /** It fills in a form. Otherwise it chooses what the screen shows beneath. */
  inForm?: boolean;
};

/** A few choices side by side, one of them chosen. For pages to swipe there is `tabs/SwipeTabs`. */
export function ChoiceStrip<Value extends string | number | boolean | null>({
  label,
  choices,
  chosen,
  onChoose,
  scrolls = false,
  inForm = false,
}: Props<Value>) {
  const styles = useStyles();
  const scroller = useRef<ScrollView>(null);
  const buttons = choices.map((choice) => {
    const isChosen = choice.value === chosen;
    const color = isChosen ? '#fff' : styles.label.color;
    return (
      <PressableOpacity
        key={String(choice.value)}
        role={inForm ? 'radio' : 'tab'}
        accessibilityLabel={choice.label}
        accessibilityState={inForm ? { checked: isChosen } : { selected: isChosen }}
        onPress={() => onChoose(choice.value)}
        onLayout={({ nativeEvent: { layout } }) => {
          if (isChosen) scroller.current?.scrollTo({ x: layout.x - LEFT_OF_CHOSEN });
        }}
        style={[styles.choice, !scrolls && styles.sharing, isChosen && styles.chosen]}
      >
        {choice.icon && <Icon name={choice.icon} size={18} color={color} />}
        <TextSemiBold
          numberOfLines={2}
          maxFontSizeMultiplier={1.3} // three share a small phone's width
          style={[styles.label, { color }]}
        >
          {choice.label}
        </TextSemiBold>
      </PressableOpacity>
    );
  });
  return (
    <View role={inForm ? 'radiogroup' : 'tablist'} aria-label={label}>
      {scrolls ? (
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.strip, styles.scrolled]}
        >
          {buttons}
        </ScrollView>
      ) : (
        <View style={styles.strip}>{buttons}</View>
      )}
    </View>
  );
}

/** So much of the choice before it shows that one sees there is more. */
const LEFT_OF_CHOSEN = 60;

const useStyles = makeStyles((theme) => ({
  strip: { flexDirection: 'row', gap: 8 },
  scrolled: { paddingHorizontal: 16 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 22,
  },
  sharing: { flex: 1, paddingHorizontal: 6 },
  chosen: { borderColor: theme.actionPrimary, backgroundColor: theme.actionPrimary },
  label: { flexShrink: 1, fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
}));
