/*
 * Draws one button per tab and reports a press by the tab's position, while the owner keeps the
 * index and passes it back. The buttons either share the width of a fixed bar or stand in a
 * scroller at their own width. The scroller gathers the measured places of its tabs and uses them
 * to bring the shown one to the middle, whenever the index or the layout changes.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View, type LayoutRectangle } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { Icon, type IconName } from '../Icon';
import { PressableOpacity } from '../PressableOpacity';
import { TextSemiBold } from '../TextSemiBold';

export type Tab<Key extends string = string> = { key: Key; label: string; icon?: IconName };

type Props = {
  tabs: readonly Tab[];
  index: number;
  onChange: (index: number) => unknown;
  /** For more tabs than the width holds. */
  scrolling?: boolean;
};

/** The buttons above pages; see `SwipeTabs` and `FoldingTabs`. */
export function TabBar({ tabs, index, onChange, scrolling = false }: Props) {
  const styles = useStyles();
  const buttons = tabs.map(({ key, label, icon }, position) => ({
    key,
    label,
    icon,
    isShown: position === index,
    // Called for the shown tab too; the owner gets its position once more.
    onPress: () => onChange(position),
  }));
  if (scrolling) return <ScrollingBar buttons={buttons} index={index} />;
  return (
    <View role="tablist" style={styles.bar}>
      {buttons.map(({ key, ...button }) => (
        <TabButton {...button} key={key} fills />
      ))}
    </View>
  );
}

type ButtonProps = Omit<Tab<string>, 'key'> & {
  isShown: boolean;
  onPress: () => unknown;
  /** The tabs share the bar's width. */
  fills?: boolean;
};

function TabButton({ label, icon, isShown, onPress, fills = false }: ButtonProps) {
  const styles = useStyles();
  // One colour for icon and label, as an icon takes it as a prop and not from a style.
  const color = isShown ? styles.shown.color : styles.label.color;
  return (
    <PressableOpacity
      role="tab"
      aria-selected={isShown}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.tab, fills && styles.filling, isShown && styles.underlined]}
    >
      {icon && <Icon name={icon} size={18} color={color} />}
      <TextSemiBold
        numberOfLines={2}
        maxFontSizeMultiplier={fills ? 1.2 : undefined} // larger ones break within a word
        style={[styles.label, { color }]}
      >
        {label}
      </TextSemiBold>
    </PressableOpacity>
  );
}

type BarProps = { buttons: readonly (ButtonProps & { key: string })[]; index: number };

/** Keeps the tab that is shown in the middle. */
function ScrollingBar({ buttons, index }: BarProps) {
  const styles = useStyles();
  const scroller = useRef<ScrollView>(null);
  // Refs, because the measurements only serve `scrollTo`; as state they would draw the bar again
  // with each layout.
  const barWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);

  // Puts the tab's middle on the bar's middle: a tab at 300, 100 wide, in a bar of 360 gives 300 +
  // 50 - 180 = 170. Without a measured place it does nothing, and a later layout event tries
  // again.
  const showTab = (position: number, animated: boolean) => {
    const tab = places.current[position];
    if (!tab) return;
    scroller.current?.scrollTo({ x: tab.x + tab.width / 2 - barWidth.current / 2, animated });
  };
  // Only a change of index glides; the layout handlers below jump, so that the bar doesn't travel
  // when it is first measured.
  useEffect(() => showTab(index, true), [index]);

  return (
    <View role="tablist" style={styles.bar}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => {
          // Has to be stored before `showTab`, which computes with it.
          barWidth.current = nativeEvent.layout.width;
          showTab(index, false);
        }}
        onContentSizeChange={() => showTab(index, false)}
      >
        {buttons.map(({ key, ...button }, position) => (
          <View
            key={key}
            onLayout={({ nativeEvent }) => {
              // Kept by position, the same number that `index` uses, and relative to the scrolled
              // content.
              places.current[position] = nativeEvent.layout;
            }}
          >
            <TabButton {...button} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Every tab has the 2 px border, transparent until it is shown, so that labels don't shift when
 * the tab changes. The tab's least height of 48 and the bar's border of 1 make the 49 that
 * `FoldingTabs` reserves as `BAR_HEIGHT`: change them together.
 */
const useStyles = makeStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    paddingHorizontal: 16,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  filling: { flex: 1, paddingHorizontal: 2 },
  underlined: { borderBottomColor: theme.accent },
  label: { flexShrink: 1, fontSize: 14, textAlign: 'center', color: theme.tabBarItem },
  shown: { color: theme.accent },
}));
